namespace Engine;

/// <summary>A closed outline; it may have dents. One that crosses itself counts with its dents filled.</summary>
public sealed class PolygonCollider : Collider
{
    public Vector2[] Corners { get; set { field = value; Reshape(); } } = [];

    private protected override void AddShapes(in ShapeMaker maker) => maker.Polygon(Corners);
}
