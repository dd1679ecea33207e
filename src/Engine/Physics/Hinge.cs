namespace Engine;

/// <summary>Ties this object's body to another, or to the world, at a point around which both turn freely.</summary>
public sealed class Hinge : Component
{
    public Body? Other { get; set; }

    /// <summary>The point on this object.</summary>
    public Vector2 Anchor { get; set; }
}
