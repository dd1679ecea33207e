/*
 * Tracks which colliders touch and tells them after the step. The solver calls BeginContact and
 * EndContact for the contacts it finds; FindKinematicContacts then searches for overlaps that the
 * solver leaves out. Both get a shared ContactPair from PairOf, which also puts it into
 * changedPairs. DeliverContacts empties that queue at the end of the step and forgets pairs that
 * are over.
 */
using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Dynamics;

namespace Engine;

public static partial class Physics
{
    /// <summary>
    /// The key holds the collider with the lower Number first, so a pair has one entry whichever
    /// collider is met first.
    /// </summary>
    static readonly Dictionary<(Collider, Collider), ContactPair> pairs = [];
    static readonly List<ContactPair> changedPairs = [];
    static readonly List<ContactPair> detectedPairs = [];
    static readonly List<Fixture> nearby = [];
    /// <summary>
    /// Returning true lets the solver's query go on to the next fixture.
    /// </summary>
    static readonly QueryReportFixtureDelegate gatherNearby = static fixture =>
    {
        nearby.Add(fixture);
        return true;
    };
    static long stepNumber;

    static bool BeginContact(nkast.Aether.Physics2D.Dynamics.Contacts.Contact contact)
    {
        if (contact.FixtureA.Tag is not Collider a || contact.FixtureB.Tag is not Collider b) return true;
        var pair = PairOf(ref a, ref b, out var isSwapped);
        // Sensors get no manifold points from the solver, so their contact point has to be
        // estimated from bounds.
        if (contact.Manifold.PointCount > 0)
        {
            contact.GetWorldManifold(out var normal, out var points);
            // The solver's normal points from its fixture A to B, so it is turned round when
            // PairOf has swapped the colliders.
            pair.Begin(points[0].ToEngine(), isSwapped ? -normal.ToEngine() : normal.ToEngine(), RelativeVelocity(a, b));
        }
        else
        {
            BeginWithoutPoint(pair, a, b);
        }
        // Colliders can have several fixtures, so touches are counted: if two parts of one touch
        // the other and one part leaves, the count drops from 2 to 1 and the contact lasts.
        pair.SolverTouches++;
        return true;
    }

    static void EndContact(nkast.Aether.Physics2D.Dynamics.Contacts.Contact contact)
    {
        if (contact.FixtureA.Tag is not Collider a || contact.FixtureB.Tag is not Collider b) return;
        PairOf(ref a, ref b, out _).SolverTouches--;
    }

    /// <summary>Finds contacts of kinematic bodies with static ones and each other, which the solver ignores.</summary>
    static void FindKinematicContacts()
    {
        stepNumber++;
        foreach (var collider in Colliders)
        {
            if (collider.Rigid is { IsKinematic: true, SolverBody.Enabled: true } body)
            {
                foreach (var fixture in collider.Fixtures)
                    FindKinematicContacts(collider, body, fixture);
            }
        }
        // Ends contacts that weren't found again: one last marked in step 7 is dropped in step 8.
        // Going backwards keeps the remaining indices valid after RemoveAt.
        for (var i = detectedPairs.Count - 1; i >= 0; i--)
        {
            var pair = detectedPairs[i];
            if (pair.DetectedInStep == stepNumber) continue;
            pair.IsDetected = false;
            MarkChanged(pair);
            detectedPairs.RemoveAt(i);
        }
    }

    static void FindKinematicContacts(Collider collider, RigidBody body, Fixture fixture)
    {
        FindNearby(fixture);
        foreach (var other in nearby)
        {
            if (other.Tag is not Collider otherCollider) continue;
            // Dynamic bodies are left to the solver, and fixtures of the same body don't touch
            // each other.
            if (otherCollider.Rigid is not { IsDynamic: false } otherBody || otherBody == body) continue;
            if (!LayersCollide(collider.Owner.Layer, otherCollider.Owner.Layer)) continue;
            // Two kinematic bodies find each other; only one of them reports the contact.
            if (otherBody.IsKinematic && otherCollider.Number < collider.Number) continue;
            if (!Overlap(fixture, other)) continue;
            // PairOf may swap its arguments, so it gets copies; the loop still needs collider for
            // the next fixture.
            var a = collider;
            var b = otherCollider;
            var pair = PairOf(ref a, ref b, out _);
            if (!pair.IsDetected) BeginWithoutPoint(pair, a, b);
            MarkDetected(pair);
        }
    }

    static void MarkDetected(ContactPair pair)
    {
        // IsDetected has to be read before it is set, or the pair would never enter the list, or
        // enter it twice.
        if (!pair.IsDetected) detectedPairs.Add(pair);
        pair.IsDetected = true;
        pair.DetectedInStep = stepNumber;
    }

    static void DeliverContacts()
    {
        if (passedCount > 0) SortPassed();
        // Count is read anew in each round, so pairs that are queued during a delivery are
        // delivered too.
        for (var i = 0; i < changedPairs.Count; i++)
        {
            var pair = changedPairs[i];
            // Cleared before Deliver, so that a change made during delivery queues the pair again.
            // Such a pair also stays in the dictionary, as it has another delivery to come.
            pair.IsChanged = false;
            pair.Deliver();
            if (pair is { IsOver: true, IsChanged: false }) pairs.Remove(pair.Key);
        }
        changedPairs.Clear();
    }

    /// <summary>Puts two colliders in the order of their numbers, returns their pair, and queues it for delivery after the step.</summary>
    static ContactPair PairOf(ref Collider a, ref Collider b, out bool isSwapped)
    {
        // Colliders numbered 7 and 3 become the pair (3, 7) with isSwapped true. The caller's
        // variables are swapped as well, so values computed from them afterwards fit the pair's
        // order.
        isSwapped = a.Number > b.Number;
        if (isSwapped) (a, b) = (b, a);
        if (!pairs.TryGetValue((a, b), out var pair))
        {
            pair = new ContactPair(a, b);
            pairs[(a, b)] = pair;
        }
        MarkChanged(pair);
        return pair;
    }

    static void MarkChanged(ContactPair pair)
    {
        if (pair.IsChanged) return;
        pair.IsChanged = true;
        changedPairs.Add(pair);
    }

    static void BeginWithoutPoint(ContactPair pair, Collider a, Collider b) => BeginWithin(pair, a, b, BoundsOf(a), BoundsOf(b));

    /// <summary>Begins a contact in the middle of the area where the bounds of both colliders overlap.</summary>
    static void BeginWithin(ContactPair pair, Collider a, Collider b, AABB first, AABB second)
    {
        // Bounds from (0, 0) to (2, 2) and from (1, 1) to (4, 3) overlap from (1, 1) to (2, 2),
        // which gives the point (1.5, 1.5). The normal points from the first centre to the second;
        // equal centres give no direction, so up is used instead of normalizing zero.
        var min = Vector2.Max(first.LowerBound.ToEngine(), second.LowerBound.ToEngine());
        var max = Vector2.Min(first.UpperBound.ToEngine(), second.UpperBound.ToEngine());
        var direction = second.Center.ToEngine() - first.Center.ToEngine();
        pair.Begin((min + max) / 2, direction == Vector2.Zero ? Vector2.UnitY : Vector2.Normalize(direction), RelativeVelocity(a, b));
    }

    static Vector2 RelativeVelocity(Collider a, Collider b) => VelocityOf(a) - VelocityOf(b);

    static Vector2 VelocityOf(Collider collider) => collider.Rigid?.SolverBody.LinearVelocity.ToEngine() ?? Vector2.Zero;

    static AABB BoundsOf(Collider collider) => BoundsOf(collider.Fixtures[0], 0);

    // The solver's own bounds of a shape are out of date after code has moved it.
    static AABB BoundsOf(Fixture fixture, int child)
    {
        fixture.Body.GetTransform(out var transform);
        fixture.Shape.ComputeAABB(out var bounds, ref transform, child);
        return bounds;
    }

    /// <summary>
    /// Replaces the shared list, so a loop over nearby must not call this. A fixture may be listed
    /// more than once.
    /// </summary>
    static void FindNearby(Fixture fixture)
    {
        nearby.Clear();
        for (var i = 0; i < fixture.ProxyCount; i++)
        {
            var bounds = BoundsOf(fixture, i);
            World.QueryAABB(gatherNearby, ref bounds);
        }
    }

    static bool Overlap(Fixture a, Fixture b)
    {
        b.Body.GetTransform(out var transform);
        return Overlaps(a, b.Shape, ref transform);
    }
}
