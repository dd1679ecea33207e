namespace Engine;

/// <summary>A closed outline, which may be concave. One that crosses itself is replaced by its convex hull.</summary>
public sealed class PolygonCollider : Collider
{
    public Vector2[] Corners { get; set { field = value; Reshape(); } } = [];

    private protected override void AddShapes(in ShapeBuilder builder) => builder.Polygon(Corners);
}
