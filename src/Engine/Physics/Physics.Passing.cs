using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;
using Vector2 = System.Numerics.Vector2;

namespace Engine;

// Finds the contacts of fast bodies that pass another collider within one step, which the solver misses.
public static partial class Physics
{
    static int passedCount;

    static void FindPassedContacts()
    {
        passedCount = 0;
        for (var i = 0; i < Colliders.Count; i++)
        {
            if (Colliders[i].Rigid is { SolverBody.Enabled: true, SweepStart: { } from } body)
            {
                foreach (var fixture in Colliders[i].Fixtures)
                    FindPassed(Colliders[i], body, fixture, from);
            }
        }
    }

    static void FindPassed(Collider collider, RigidBody body, Fixture fixture, (Vector2 Position, float Angle) from)
    {
        var start = new Transform(from.Position.ToSolver(), from.Angle);
        for (var i = 0; i < fixture.ProxyCount; i++)
        {
            var shape = new MovingShape(collider, body, fixture, i);
            fixture.Shape.ComputeAABB(out var bounds, ref start, i);
            var end = BoundsOf(fixture, i);
            bounds.Combine(ref end);
            FindNearby(bounds);
            foreach (var other in nearby)
            {
                if (other.Tag is not Collider otherCollider) continue;
                if (otherCollider.Rigid is not { SolverBody.Enabled: true } otherBody || otherBody == body) continue;
                if (!CanPass(collider, body, otherCollider, otherBody)) continue;
                for (var j = 0; j < other.ProxyCount; j++) DetectPassing(shape, new MovingShape(otherCollider, otherBody, other, j));
            }
        }
    }

    /// <summary>Returns whether a body can pass the other collider; the solver itself stops a dynamic one at anything solid.</summary>
    static bool CanPass(Collider collider, RigidBody body, Collider otherCollider, RigidBody otherBody) =>
        (collider.IsTrigger || otherCollider.IsTrigger || !body.IsDynamic)
        && (body.IsDynamic || body.IsKinematic || otherBody.IsDynamic || otherBody.IsKinematic)
        && LayersCollide(collider.Owner.Layer, otherCollider.Owner.Layer);

    static void DetectPassing(in MovingShape shape, in MovingShape other)
    {
        var input = new TOIInput
        {
            ProxyA = new DistanceProxy(shape.Fixture.Shape, shape.Child),
            ProxyB = new DistanceProxy(other.Fixture.Shape, other.Child),
            SweepA = shape.Body.Sweep,
            SweepB = other.Body.Sweep,
            TMax = 1,
        };
        TimeOfImpact.CalculateTimeOfImpact(out var impact, ref input);
        if (impact.State is not (TOIOutputState.Touching or TOIOutputState.Overlapped)) return;

        var a = shape.Collider;
        var b = other.Collider;
        var pair = PairOf(ref a, ref b, out var isSwapped);
        if (pair.IsNotified || impact.T >= pair.BeganAt) return;
        passedCount++;
        pair.BeganAt = impact.T;
        var first = shape.BoundsAt(impact.T);
        var second = other.BoundsAt(impact.T);
        if (isSwapped) (first, second) = (second, first);
        BeginWithin(pair, a, b, first, second);
        // If they still touch, the solver will notice in the next step.
        MarkDetected(pair);
    }

    /// <summary>Sorts contacts by the time at which they began. Few pairs change in a step, and most are in order already.</summary>
    static void SortPassed()
    {
        for (var i = 1; i < changedPairs.Count; i++)
        {
            for (var j = i; j > 0 && changedPairs[j - 1].BeganAt > changedPairs[j].BeganAt; j--)
                (changedPairs[j - 1], changedPairs[j]) = (changedPairs[j], changedPairs[j - 1]);
        }
    }

    /// <summary>A shape of a collider, and the body that moves it.</summary>
    readonly record struct MovingShape(Collider Collider, RigidBody Body, Fixture Fixture, int Child)
    {
        /// <summary>Returns the bounds at a time during the step, from 0 to 1.</summary>
        public AABB BoundsAt(float time)
        {
            Body.Sweep.GetTransform(out var transform, time);
            Fixture.Shape.ComputeAABB(out var bounds, ref transform, Child);
            return bounds;
        }
    }
}
