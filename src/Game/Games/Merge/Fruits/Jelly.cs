namespace MergeBoard;

/// <summary>
/// Squashes a sprite like jelly: a hit squeezes the sprite in the direction of the hit, and the sprite springs back.
/// The object rotates towards the hit and its only child rotates back, so that the sprite stays upright.
/// </summary>
public sealed class Jelly : Component
{
    const float Stiffness = 420, Damping = 15, MaxSqueeze = 0.22f, RestThreshold = 0.002f;

    /// <summary>Radius of the sprite in units. A squeezed sprite shifts so that it stays in contact with what hit it.</summary>
    public required float radius;
    public required SceneObject picture;

    Vector2 hitDirection;
    float squeeze, squeezeSpeed;
    float size = 1, growthSpeed;
    bool isMoving;

    /// <summary>Squeezes the sprite as if it were pushed in a world direction.</summary>
    public void Hit(Vector2 direction, float strength)
    {
        if (strength <= MathF.Abs(squeeze)) return;
        var angle = Angles.Of(direction) - Owner.Parent!.Rotation;
        Owner.LocalRotation = angle;
        picture.LocalRotation = -angle;
        hitDirection = Angles.Direction(angle);
        squeezeSpeed += MathF.Min(strength, MaxSqueeze) * 20;
        isMoving = true;
    }

    /// <summary>Shrinks the sprite and lets it spring back to its full size.</summary>
    public void Pop(float startScale)
    {
        size = startScale;
        growthSpeed = 0;
        isMoving = true;
        Show();
    }

    protected override void OnFrame()
    {
        if (!isMoving || Time.Delta <= 0) return;
        // Two half steps keep the stiff spring stable at any frame rate.
        for (var i = 0; i < 2; i++)
        {
            var step = MathF.Min(Time.Delta, 1 / 30f) / 2;
            squeezeSpeed += (-Stiffness * squeeze - Damping * squeezeSpeed) * step;
            squeeze = Math.Clamp(squeeze + squeezeSpeed * step, -MaxSqueeze, MaxSqueeze);
            growthSpeed += (Stiffness * (1 - size) - 1.3f * Damping * growthSpeed) * step;
            size += growthSpeed * step;
        }
        var distance = MathF.Abs(squeeze) + MathF.Abs(1 - size);
        isMoving = distance + 0.05f * (MathF.Abs(squeezeSpeed) + MathF.Abs(growthSpeed)) > RestThreshold;
        if (!isMoving)
        {
            squeeze = 0;
            squeezeSpeed = 0;
            size = 1;
            growthSpeed = 0;
        }
        Show();
    }

    void Show()
    {
        Owner.LocalScale = size * new Vector2(1 - squeeze, 1 + squeeze);
        Owner.LocalPosition = -squeeze * radius * hitDirection;
    }
}
