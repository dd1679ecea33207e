namespace Engine;

/// <summary>A shape that can be touched. Without a <see cref="Body"/> on its object or an ancestor, only code can move it.</summary>
public abstract partial class Collider : Component
{
    /// <summary>Whether the collider reports contacts but stops nothing.</summary>
    public bool IsTrigger { get; set { field = value; Reshape(); } }
    public Vector2 Offset { get; set { field = value; Reshape(); } }
    public float Friction { get; set { field = value; Reshape(); } } = 0.4f;
    public float Bounce { get; set { field = value; Reshape(); } }

    /// <summary>The body that carries it, if any.</summary>
    public Body? Body => rigid?.Body ?? Owner.FindAbove<Body>();
}
