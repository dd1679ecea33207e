namespace Engine;

/// <summary>A disc.</summary>
public sealed class CircleCollider : Collider
{
    public float Radius { get; set { field = value; Reshape(); } } = 0.5f;

    private protected override void AddShapes(in ShapeBuilder builder) => builder.Circle(Radius);
}
