namespace Engine;

/// <summary>A shape that can be touched. Without a <see cref="Body"/> on or above its object it stands still; moving the object moves it.</summary>
public abstract partial class Collider : Component
{
    /// <summary>Reports contacts and stops nothing.</summary>
    public bool IsTrigger { get; set { field = value; Reshape(); } }
    public Vector2 Offset { get; set { field = value; Reshape(); } }
    public float Friction { get; set { field = value; Reshape(); } } = 0.4f;
    public float Bounce { get; set { field = value; Reshape(); } }

    /// <summary>The body that carries it, if any.</summary>
    public Body? Body => rigid?.Body ?? Owner.GetAbove<Body>();
}

public sealed class BoxCollider : Collider
{
    public Vector2 Size { get; set { field = value; Reshape(); } } = Vector2.One;

    private protected override void AddShapes(in ShapeMaker maker)
    {
        var half = Size / 2;
        maker.Polygon([-half, new(half.X, -half.Y), half, new(-half.X, half.Y)]);
    }
}

public sealed class CircleCollider : Collider
{
    public float Radius { get; set { field = value; Reshape(); } } = 0.5f;

    private protected override void AddShapes(in ShapeMaker maker) => maker.Circle(Radius);
}

/// <summary>A closed outline; it may have dents.</summary>
public sealed class PolygonCollider : Collider
{
    public Vector2[] Corners { get; set { field = value; Reshape(); } } = [];

    private protected override void AddShapes(in ShapeMaker maker) => maker.Polygon(Corners);
}

/// <summary>An open line, such as a floor.</summary>
public sealed class EdgeCollider : Collider
{
    public Vector2[] Points { get; set { field = value; Reshape(); } } = [];

    private protected override void AddShapes(in ShapeMaker maker) => maker.Line(Points);
}
