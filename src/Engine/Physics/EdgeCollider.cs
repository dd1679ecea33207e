namespace Engine;

/// <summary>An open line, such as a floor.</summary>
public sealed class EdgeCollider : Collider
{
    public Vector2[] Points { get; set { field = value; Reshape(); } } = [];

    private protected override void AddShapes(in ShapeMaker maker) => maker.Line(Points);
}
