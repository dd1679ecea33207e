namespace Engine;

/// <summary>A shape that can be touched. Without a <see cref="Body"/> on or above its object it stands still; moving the object moves it.</summary>
public abstract partial class Collider : Component
{
    /// <summary>Reports contacts and stops nothing.</summary>
    public bool IsTrigger { get; set; }
    public Vector2 Offset { get; set; }
    public float Friction { get; set; } = 0.4f;
    public float Bounce { get; set; }

    /// <summary>The body that carries it, if any.</summary>
    public Body? Body => Owner.GetAbove<Body>();
}

public sealed class BoxCollider : Collider { public Vector2 Size { get; set; } = Vector2.One; }

public sealed class CircleCollider : Collider { public float Radius { get; set; } = 0.5f; }

/// <summary>A closed outline; it may have dents.</summary>
public sealed class PolygonCollider : Collider { public Vector2[] Corners { get; set; } = []; }

/// <summary>An open line, such as a floor.</summary>
public sealed class EdgeCollider : Collider { public Vector2[] Points { get; set; } = []; }
