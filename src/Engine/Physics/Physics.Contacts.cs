using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Dynamics;

namespace Engine;

public static partial class Physics
{
    static readonly Dictionary<(Collider, Collider), ContactPair> pairs = [];
    static readonly List<ContactPair> changedPairs = [];
    static readonly List<ContactPair> metPairs = [];
    static readonly List<Fixture> nearby = [];
    static readonly QueryReportFixtureDelegate gatherNearby = static fixture => { nearby.Add(fixture); return true; };
    static long stepNumber;

    static bool BeginContact(nkast.Aether.Physics2D.Dynamics.Contacts.Contact contact)
    {
        if (contact.FixtureA.Tag is not Collider a || contact.FixtureB.Tag is not Collider b) return true;
        var pair = PairOf(ref a, ref b, out var isTurned);
        if (contact.Manifold.PointCount > 0)
        {
            contact.GetWorldManifold(out var normal, out var points);
            pair.Begin(points[0].ToEngine(), isTurned ? -normal.ToEngine() : normal.ToEngine(), Approach(a, b));
        }
        else BeginWithoutPoint(pair, a, b);
        pair.SolverTouches++;
        return true;
    }

    static void EndContact(nkast.Aether.Physics2D.Dynamics.Contacts.Contact contact)
    {
        if (contact.FixtureA.Tag is not Collider a || contact.FixtureB.Tag is not Collider b) return;
        PairOf(ref a, ref b, out _).SolverTouches--;
    }

    /// <summary>Finds contacts of kinematic bodies with static ones and each other, which the solver ignores.</summary>
    static void FindStillContacts()
    {
        stepNumber++;
        foreach (var collider in Colliders)
            if (collider.Rigid is { IsKinematic: true, SolverBody.Enabled: true } body)
                foreach (var fixture in collider.Fixtures)
                    FindStillContacts(collider, body, fixture);
        for (var i = metPairs.Count - 1; i >= 0; i--)
        {
            var pair = metPairs[i];
            if (pair.MetInStep == stepNumber) continue;
            pair.IsMet = false;
            MarkChanged(pair);
            metPairs.RemoveAt(i);
        }
    }

    static void FindStillContacts(Collider collider, RigidBody body, Fixture fixture)
    {
        FindNearby(fixture);
        foreach (var other in nearby)
        {
            if (other.Tag is not Collider met || met.Rigid is not { IsDynamic: false } metBody || metBody == body) continue;
            if (!DoMeet(collider.Owner.Layer, met.Owner.Layer)) continue;
            if (metBody.IsKinematic && met.Number < collider.Number || !Overlap(fixture, other)) continue;
            var (a, b) = (collider, met);
            var pair = PairOf(ref a, ref b, out _);
            if (!pair.IsMet) BeginWithoutPoint(pair, a, b);
            NoteMeeting(pair);
        }
    }

    static void NoteMeeting(ContactPair pair)
    {
        if (!pair.IsMet) metPairs.Add(pair);
        pair.IsMet = true;
        pair.MetInStep = stepNumber;
    }

    static void DeliverContacts()
    {
        if (passedCount > 0) PutPassedInOrder();
        for (var i = 0; i < changedPairs.Count; i++)
        {
            var pair = changedPairs[i];
            pair.IsChanged = false;
            pair.Deliver();
            if (pair is { IsOver: true, IsChanged: false }) pairs.Remove(pair.Key);
        }
        changedPairs.Clear();
    }

    /// <summary>Returns the pair of two colliders, ordered by number, and queues it for delivery after the step.</summary>
    static ContactPair PairOf(ref Collider a, ref Collider b, out bool isTurned)
    {
        isTurned = a.Number > b.Number;
        if (isTurned) (a, b) = (b, a);
        if (!pairs.TryGetValue((a, b), out var pair)) pairs[(a, b)] = pair = new ContactPair(a, b);
        MarkChanged(pair);
        return pair;
    }

    static void MarkChanged(ContactPair pair)
    {
        if (pair.IsChanged) return;
        pair.IsChanged = true;
        changedPairs.Add(pair);
    }

    static void BeginWithoutPoint(ContactPair pair, Collider a, Collider b)
    {
        BeginWithin(pair, a, b, AreaOf(a), AreaOf(b));
    }

    static void BeginWithin(ContactPair pair, Collider a, Collider b, AABB first, AABB second)
    {
        var low = Vector2.Max(first.LowerBound.ToEngine(), second.LowerBound.ToEngine());
        var high = Vector2.Min(first.UpperBound.ToEngine(), second.UpperBound.ToEngine());
        var way = second.Center.ToEngine() - first.Center.ToEngine();
        pair.Begin((low + high) / 2, way == Vector2.Zero ? Vector2.UnitY : Vector2.Normalize(way), Approach(a, b));
    }

    static Vector2 Approach(Collider a, Collider b) => SpeedOf(a) - SpeedOf(b);

    static Vector2 SpeedOf(Collider collider) => collider.Rigid?.SolverBody.LinearVelocity.ToEngine() ?? Vector2.Zero;

    static AABB AreaOf(Collider collider) => AreaOf(collider.Fixtures[0], 0);

    // The solver's own bounds of a shape are out of date after code has moved it.
    static AABB AreaOf(Fixture fixture, int child)
    {
        fixture.Body.GetTransform(out var place);
        fixture.Shape.ComputeAABB(out var area, ref place, child);
        return area;
    }

    static void FindNearby(Fixture fixture)
    {
        nearby.Clear();
        for (var i = 0; i < fixture.ProxyCount; i++)
        {
            var area = AreaOf(fixture, i);
            world.QueryAABB(gatherNearby, ref area);
        }
    }

    static bool Overlap(Fixture a, Fixture b)
    {
        b.Body.GetTransform(out var place);
        return Overlaps(a, b.Shape, ref place);
    }
}
