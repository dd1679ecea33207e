namespace Engine;

/// <summary>A rectangle.</summary>
public sealed class BoxCollider : Collider
{
    public Vector2 Size { get; set { field = value; Reshape(); } } = Vector2.One;

    private protected override void AddShapes(in ShapeBuilder builder)
    {
        var half = Size / 2;
        builder.Polygon([-half, new(half.X, -half.Y), half, new(-half.X, half.Y)]);
    }
}
