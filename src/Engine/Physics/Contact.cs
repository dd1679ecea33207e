namespace Engine;

/// <summary>A touch between two colliders, as seen by the object that hears of it: the normal points to its own collider, the velocity is its own before the touch as seen from the other.</summary>
public readonly record struct Contact(Collider Own, Collider Other, Vector2 Point, Vector2 Normal, Vector2 RelativeVelocity)
{
    /// <summary>The object of the other body, or of the other collider when it has none.</summary>
    public SceneObject OtherObject => Other.Body?.Owner ?? Other.Owner;
}

/// <summary>What a ray met.</summary>
public readonly record struct RayHit(Collider Collider, Vector2 Point, Vector2 Normal, float Distance);
