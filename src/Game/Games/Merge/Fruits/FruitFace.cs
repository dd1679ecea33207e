using System.Numerics;

namespace MergeBoard;

/// <summary>The face of a fruit. It watches the falling fruit, blinks, laughs and looks startled.</summary>
public sealed class FruitFace : Component
{
    const float LookRange = 0.13f, LookSpeed = 10, BlinkSeconds = 0.13f, BlinkInterval = 4.5f;

    public required SpriteRenderer spriteRenderer;
    public required Sprite calm, happy, startled, blink;

    /// <summary>Radius of the fruit in units.</summary>
    public required float radius;

    double moodEndTime, nextBlinkTime;
    Vector2 lookOffset;

    static FruitFace() => Statics.OnReset(static () => LookTarget = null);

    /// <summary>World position that all faces look at.</summary>
    public static Vector2? LookTarget { get; set; }

    public void Laugh(float seconds) => Show(happy, seconds);

    public void Startle(float seconds)
    {
        if (spriteRenderer.Sprite != happy) Show(startled, seconds);
    }

    void Show(Sprite mood, float seconds)
    {
        spriteRenderer.Sprite = mood;
        moodEndTime = Time.Now + seconds;
    }

    protected override void OnStart() => nextBlinkTime = Time.Now + Dice.Shared.NextSingle() * BlinkInterval;

    protected override void OnFrame()
    {
        if (Time.Now >= moodEndTime && spriteRenderer.Sprite != calm) spriteRenderer.Sprite = calm;
        if (Time.Now >= nextBlinkTime)
        {
            nextBlinkTime = Time.Now + BlinkInterval * (0.4f + Dice.Shared.NextSingle());
            if (spriteRenderer.Sprite == calm) Show(blink, BlinkSeconds);
        }
        UpdateLook();
    }

    void UpdateLook()
    {
        var picture = Owner.Parent!;
        var target = Vector2.Zero;
        if (LookTarget is { } position)
        {
            var delta = position - picture.Position;
            var distance = delta.Length();
            if (distance > radius) target = delta / distance * LookRange * radius;
        }
        var next = Vector2.Lerp(lookOffset, target, MathF.Min(1, LookSpeed * Time.Delta));
        // Stop once the movement is invisible, as sprites are only aligned to whole pixels at rest.
        if (Vector2.DistanceSquared(next, target) < 1e-6f) next = target;
        lookOffset = next;
        // The face looks in a world direction, however the fruit has rolled.
        var toLocal = Matrix3x2.CreateRotation(-picture.Rotation * (MathF.PI / 180));
        Owner.LocalPosition = Vector2.Transform(lookOffset, toLocal);
    }
}
