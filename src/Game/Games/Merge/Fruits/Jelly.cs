namespace MergeBoard;

/// <summary>
/// Lets a picture give way like fruit: a blow squeezes it along its own direction, and it swings back.
/// The object turns to the blow, its only child turns back, so that the picture itself stays upright.
/// </summary>
public sealed class Jelly : Component
{
    const float Stiffness = 420, Damping = 15, Strongest = 0.22f, Rest = 0.002f;

    /// <summary>How far it is squeezed, and how fast that changes.</summary>
    float squeeze, speed;

    /// <summary>The share of its full size that is shown; swings to 1.</summary>
    float size = 1, growth;

    bool isMoving;

    /// <summary>From its back to its middle, in units: what gives way stays in touch with what hit it.</summary>
    public float radius;
    public SceneObject picture = null!;

    Vector2 blow;

    /// <summary>A blow from behind, in a direction of the world.</summary>
    public void Hit(Vector2 direction, float strength)
    {
        if (strength <= MathF.Abs(squeeze)) return;
        var angle = Angles.Of(direction) - Owner.Parent!.Rotation;
        Owner.LocalRotation = angle;
        picture.LocalRotation = -angle;
        blow = Angles.Way(angle);
        speed += MathF.Min(strength, Strongest) * 20;
        isMoving = true;
    }

    /// <summary>Shows it small and lets it spring to its size.</summary>
    public void Pop(float from)
    {
        (size, growth) = (from, 0);
        isMoving = true;
        Show();
    }

    protected override void OnFrame()
    {
        if (!isMoving || Time.Delta <= 0) return;
        // Two half steps keep the stiff spring calm at any frame rate.
        for (var i = 0; i < 2; i++)
        {
            var step = MathF.Min(Time.Delta, 1 / 30f) / 2;
            speed += (-Stiffness * squeeze - Damping * speed) * step;
            squeeze = Math.Clamp(squeeze + speed * step, -Strongest, Strongest);
            growth += (Stiffness * (1 - size) - 1.3f * Damping * growth) * step;
            size += growth * step;
        }
        isMoving = MathF.Abs(squeeze) + MathF.Abs(speed) * 0.05f + MathF.Abs(1 - size) + MathF.Abs(growth) * 0.05f > Rest;
        if (!isMoving) (squeeze, speed, size, growth) = (0, 0, 1, 0);
        Show();
    }

    void Show()
    {
        Owner.LocalScale = size * new Vector2(1 - squeeze, 1 + squeeze);
        Owner.LocalPosition = -squeeze * radius * blow;
    }
}
