using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Common.ConvexHull;
using nkast.Aether.Physics2D.Common.Decomposition;
using nkast.Aether.Physics2D.Dynamics;

namespace Engine;

/// <summary>Adds the shapes of a collider to a solver body, transformed to the body's space. Shapes that are too small to touch are left out.</summary>
readonly ref struct ShapeMaker(nkast.Aether.Physics2D.Dynamics.Body solver, Matrix3x2 matrix, System.Numerics.Vector2 offset, List<Fixture> made)
{
    const float Smallest = 0.01f;
    const int MostCorners = 8;

    public void Circle(float radius, System.Numerics.Vector2 middle = default)
    {
        var scale = MathF.Max(new System.Numerics.Vector2(matrix.M11, matrix.M12).Length(), new System.Numerics.Vector2(matrix.M21, matrix.M22).Length());
        if (radius * scale >= Smallest / 2) Add(new CircleShape(radius * scale, 1) { Position = Brought(middle) });
    }

    public void Polygon(ReadOnlySpan<System.Numerics.Vector2> corners)
    {
        var outline = Outline(corners);
        if (!outline.IsSimple()) outline = GiftWrap.GetConvexHull(outline);
        if (outline.Count < 3 || MathF.Abs(outline.GetSignedArea()) < Smallest * Smallest) return;
        outline.ForceCounterClockWise();
        if (outline.Count <= MostCorners && outline.IsConvex()) Add(new PolygonShape(outline, 1));
        else
            foreach (var part in Triangulate.ConvexPartition(outline, TriangulationAlgorithm.Bayazit))
                if (part.GetArea() >= Smallest * Smallest / 10)
                    Add(new PolygonShape(part, 1));
    }

    Vertices Outline(ReadOnlySpan<System.Numerics.Vector2> points)
    {
        var outline = new Vertices(points.Length);
        foreach (var point in points)
        {
            var next = Brought(point);
            if (outline.Count == 0 || (outline[^1] - next).LengthSquared() > Smallest * Smallest / 4) outline.Add(next);
        }
        return outline;
    }

    nkast.Aether.Physics2D.Common.Vector2 Brought(System.Numerics.Vector2 point) => System.Numerics.Vector2.Transform(point + offset, matrix).ToSolver();

    void Add(Shape shape) => made.Add(solver.CreateFixture(shape));
}
