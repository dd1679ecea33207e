/*
 * Answers questions about what a ray, a point or a shape touches. Each public query first calls
 * Synchronize, so objects that code has moved since the last step are found where they are now.
 * Point and shape queries collect candidates by bounds in the shared nearby list, then filter them
 * by layer and test them exactly. Rays pass their state to the solver's callback through static
 * fields, so one query must finish before another starts.
 */
using System.Diagnostics.CodeAnalysis;
using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;
using Vector2 = System.Numerics.Vector2;

namespace Engine;

public static partial class Physics
{
    const uint AllLayers = uint.MaxValue;

    /// <summary>Layers of the current ray cast.</summary>
    static uint rayLayers;

    /// <summary>Length of the current ray cast.</summary>
    static float rayLength;

    /// <summary>The nearest hit of the current ray cast so far.</summary>
    static RayHit? rayHit;

    static readonly RayCastReportFixtureDelegate onRayHit = static (fixture, point, normal, fraction) =>
    {
        // Returning -1 makes the solver ignore this fixture and continue the ray.
        if (!IsOn(rayLayers, fixture, out var collider)) return -1;
        rayHit = new RayHit(collider, point.ToEngine(), normal.ToEngine(), fraction * rayLength);
        // Shortens the ray to this hit, so only nearer ones are reported afterwards and the last
        // one stored is the nearest. With a length of 10, a fraction of 0.4 is a distance of 4.
        return fraction;
    };

    /// <summary>Returns the first collider that a ray hits, triggers included, but not those in which it starts.</summary>
    public static RayHit? Ray(Vector2 from, Vector2 direction, float distance = 1000, uint layers = AllLayers)
    {
        // A zero direction can't be normalized. Otherwise its length doesn't matter; only distance
        // sets how far the ray goes.
        if (direction == Vector2.Zero || distance <= 0) return null;
        Synchronize();
        rayLayers = layers;
        rayLength = distance;
        World.RayCast(onRayHit, from.ToSolver(), (from + Vector2.Normalize(direction) * distance).ToSolver());
        var hit = rayHit;
        // Without this, the next ray that hits nothing would return this hit.
        rayHit = null;
        return hit;
    }

    /// <summary>Returns the topmost collider at a point.</summary>
    public static Collider? At(Vector2 point, uint layers = AllLayers)
    {
        Synchronize();
        var solverPoint = point.ToSolver();
        // The tiny box only gathers candidates; TestPoint below decides.
        FindNearby(new AABB(solverPoint, 0.001f, 0.001f));
        Collider? top = null;
        foreach (var fixture in nearby)
        {
            if (!IsOn(layers, fixture, out var collider) || collider == top) continue;
            if (!fixture.TestPoint(ref solverPoint)) continue;
            if (top == null || DrawOrder.IsAbove(collider.Owner, top.Owner)) top = collider;
        }
        return top;
    }

    /// <summary>Fills the list with the colliders that touch a circle; returns their number.</summary>
    public static int InCircle(Vector2 center, float radius, List<Collider> found, uint layers = AllLayers) =>
        InShape(new CircleShape(MathF.Max(radius, 1e-4f), 1), center, 0, found, layers);

    /// <summary>Fills the list with the colliders that touch a rotated box; returns their number.</summary>
    public static int InBox(Vector2 center, Vector2 size, float degrees, List<Collider> found, uint layers = AllLayers)
    {
        // The solver takes half sizes, so a box of 4 by 2 becomes 2 and 1. The minimum keeps a
        // flat box a valid polygon.
        var box = PolygonTools.CreateRectangle(MathF.Max(size.X / 2, 0.001f), MathF.Max(size.Y / 2, 0.001f));
        return InShape(new PolygonShape(box, 1), center, degrees * (MathF.PI / 180), found, layers);
    }

    static int InShape(Shape shape, Vector2 center, float angle, List<Collider> found, uint layers)
    {
        Synchronize();
        found.Clear();
        var transform = new Transform(center.ToSolver(), angle);
        // Circles and polygons have a single child, so child 0 covers the whole shape.
        shape.ComputeAABB(out var bounds, ref transform, 0);
        FindNearby(bounds);
        foreach (var fixture in nearby)
        {
            // A collider with several fixtures is added once. The exact test comes last, so it is
            // skipped for those already found or on other layers.
            if (IsOn(layers, fixture, out var collider) && !found.Contains(collider) && Overlaps(fixture, shape, ref transform))
                found.Add(collider);
        }
        return found.Count;
    }

    static bool Overlaps(Fixture fixture, Shape shape, ref Transform transform)
    {
        fixture.Body.GetTransform(out var fixtureTransform);
        // Tests each child of the fixture against each child of the shape and stops at the first
        // overlap.
        for (var i = 0; i < fixture.ProxyCount; i++)
        {
            for (var j = 0; j < shape.ChildCount; j++)
            {
                if (Collision.TestOverlap(fixture.Shape, i, shape, j, ref fixtureTransform, ref transform))
                    return true;
            }
        }
        return false;
    }

    static void FindNearby(AABB bounds)
    {
        nearby.Clear();
        World.QueryAABB(gatherNearby, ref bounds);
    }

    static bool IsOn(uint layers, Fixture fixture, [NotNullWhen(true)] out Collider? collider)
    {
        collider = fixture.Tag as Collider;
        // Bit n stands for layer n: a mask of 8 accepts only layer 3.
        return collider != null && (layers >> collider.Owner.Layer & 1) != 0;
    }
}
