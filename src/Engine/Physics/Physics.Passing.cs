using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;

namespace Engine;

/// <summary>Finds the contacts of fast bodies that pass another collider within one step, which the solver misses.</summary>
public static partial class Physics
{
    static int passedCount;

    static void FindPassedContacts()
    {
        passedCount = 0;
        for (var i = 0; i < Colliders.Count; i++)
            if (Colliders[i].Rigid is { SolverBody.Enabled: true, Rush: { } from } body)
                foreach (var fixture in Colliders[i].Fixtures)
                    FindPassed(Colliders[i], body, fixture, from);
    }

    static void FindPassed(Collider collider, RigidBody body, Fixture fixture, (System.Numerics.Vector2 Place, float Angle) from)
    {
        var start = new Transform(from.Place.ToSolver(), from.Angle);
        for (var i = 0; i < fixture.ProxyCount; i++)
        {
            fixture.Shape.ComputeAABB(out var area, ref start, i);
            var end = AreaOf(fixture, i);
            area.Combine(ref end);
            Gather(area);
            foreach (var other in nearby)
                if (other.Tag is Collider met && met.Rigid is { SolverBody.Enabled: true } metBody && metBody != body && MayPass(collider, body, met, metBody))
                    for (var j = 0; j < other.ProxyCount; j++)
                        Pass(collider, fixture, i, body, met, other, j, metBody);
        }
    }

    /// <summary>Returns whether a body can pass the other collider; the solver itself stops a dynamic one at anything solid.</summary>
    static bool MayPass(Collider collider, RigidBody body, Collider met, RigidBody metBody) =>
        (collider.IsTrigger || met.IsTrigger || !body.IsDynamic)
        && (body.IsDynamic || body.IsKinematic || metBody.IsDynamic || metBody.IsKinematic)
        && DoMeet(collider.Owner.Layer, met.Owner.Layer);

    static void Pass(Collider collider, Fixture fixture, int child, RigidBody body, Collider met, Fixture other, int otherChild, RigidBody metBody)
    {
        var input = new TOIInput
        {
            ProxyA = new DistanceProxy(fixture.Shape, child),
            ProxyB = new DistanceProxy(other.Shape, otherChild),
            SweepA = body.Way,
            SweepB = metBody.Way,
            TMax = 1,
        };
        TimeOfImpact.CalculateTimeOfImpact(out var found, ref input);
        if (found.State is not (TOIOutputState.Touching or TOIOutputState.Overlapped)) return;
        var (a, b) = (collider, met);
        var pair = PairOf(ref a, ref b, out var isTurned);
        if (pair.IsTold || found.T >= pair.BeganAt) return;
        passedCount++;
        pair.BeganAt = found.T;
        var (first, second) = (AreaAt(fixture, child, input.SweepA, found.T), AreaAt(other, otherChild, input.SweepB, found.T));
        if (isTurned) (first, second) = (second, first);
        BeginWithin(pair, a, b, first, second);
        // If they still touch, the solver will notice in the next step.
        NoteMeeting(pair);
    }

    static AABB AreaAt(Fixture fixture, int child, Sweep way, float share)
    {
        way.GetTransform(out var place, share);
        fixture.Shape.ComputeAABB(out var area, ref place, child);
        return area;
    }

    /// <summary>Sorts contacts by the time at which they began. Few pairs change in a step, and most are in order already.</summary>
    static void PutPassedInOrder()
    {
        for (var i = 1; i < changedPairs.Count; i++)
            for (var j = i; j > 0 && changedPairs[j - 1].BeganAt > changedPairs[j].BeganAt; j--)
                (changedPairs[j - 1], changedPairs[j]) = (changedPairs[j], changedPairs[j - 1]);
    }
}
