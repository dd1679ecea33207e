namespace Engine;

/// <summary>
/// A contact as seen by one side. The normal points to its own collider;
/// the velocity is that of its own collider just before the contact, relative to the other.
/// </summary>
public readonly record struct Contact(Collider Own, Collider Other, Vector2 Point, Vector2 Normal, Vector2 RelativeVelocity)
{
    /// <summary>The object of the other body, or of the other collider if that has no body.</summary>
    public SceneObject OtherObject => Other.Body?.Owner ?? Other.Owner;
}

/// <summary>What a ray hit.</summary>
public readonly record struct RayHit(Collider Collider, Vector2 Point, Vector2 Normal, float Distance);
