/*
 * Turns circles and outlines into solver fixtures and collects them in the caller's list. Points
 * are shifted by the offset, then transformed by the matrix into the body's space. Outlines are
 * cleaned of near-duplicate corners, and split into convex parts where a single solver polygon
 * can't hold them.
 */
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Common.ConvexHull;
using nkast.Aether.Physics2D.Common.Decomposition;
using nkast.Aether.Physics2D.Dynamics;
using SolverBody = nkast.Aether.Physics2D.Dynamics.Body;
using SolverVector = nkast.Aether.Physics2D.Common.Vector2;
using Vector2 = System.Numerics.Vector2;

namespace Engine;

/// <summary>
/// Adds the shapes of a collider to a solver body, transformed to the body's space. Shapes that are too small to touch are left out.
/// </summary>
readonly ref struct ShapeBuilder(SolverBody solver, Matrix3x2 matrix, Vector2 offset, List<Fixture> fixtures)
{
    const float MinSize = 0.01f;
    const int MaxCorners = 8;

    public void Circle(float radius, Vector2 center = default)
    {
        // A solver circle can't become an ellipse, so the larger axis scale counts: scales of 2
        // and 3 turn radius 0.5 into 1.5.
        var scale = MathF.Max(new Vector2(matrix.M11, matrix.M12).Length(), new Vector2(matrix.M21, matrix.M22).Length());
        if (radius * scale >= MinSize / 2) Add(new CircleShape(radius * scale, 1) { Position = ToBody(center) });
    }

    public void Polygon(ReadOnlySpan<Vector2> corners)
    {
        var outline = Outline(corners);
        // The solver can't partition an outline that crosses itself.
        if (!outline.IsSimple()) outline = GiftWrap.GetConvexHull(outline);
        if (outline.Count < 3 || MathF.Abs(outline.GetSignedArea()) < MinSize * MinSize) return;
        // The convexity test and the partition below expect counter-clockwise corners.
        outline.ForceCounterClockWise();
        if (outline.Count <= MaxCorners && outline.IsConvex())
        {
            // With a density of 1 the solver's mass equals the area, which RigidBody.UpdateMass
            // relies on.
            Add(new PolygonShape(outline, 1));
        }
        else
        {
            // Convex outlines with more than eight corners also come here, as they exceed the
            // solver's limit for one polygon.
            foreach (var part in Triangulate.ConvexPartition(outline, TriangulationAlgorithm.Bayazit))
            {
                if (part.GetArea() >= MinSize * MinSize / 10)
                    Add(new PolygonShape(part, 1));
            }
        }
    }

    Vertices Outline(ReadOnlySpan<Vector2> points)
    {
        var outline = new Vertices(points.Length);
        foreach (var point in points)
        {
            var next = ToBody(point);
            // Skips a corner within half of MinSize, 0.005, of the last one kept.
            if (outline.Count == 0 || (outline[^1] - next).LengthSquared() > MinSize * MinSize / 4) outline.Add(next);
        }
        return outline;
    }

    SolverVector ToBody(Vector2 point) => Vector2.Transform(point + offset, matrix).ToSolver();

    void Add(Shape shape) => fixtures.Add(solver.CreateFixture(shape));
}
