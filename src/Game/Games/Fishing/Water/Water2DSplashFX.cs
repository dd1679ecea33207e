namespace Fishing;

/// <summary>One splash: drops that spray from the surface, and bubbles. Both grow with the splash's power.</summary>
public sealed class Water2DSplashFX : Component
{
    public required Particles DropParticles, BubbleParticles;
    public int DropCount = 30, BubbleCount = 30;

    /// <summary>Largest fraction by which the lifetime of drops is randomly reduced.</summary>
    public float RandDropLifetime = 1;

    /// <summary>Largest fraction by which the speed of drops is randomly reduced.</summary>
    public float RandDropSpeed = 0.8f;

    /// <summary>Largest fraction by which the lifetime of bubbles is randomly reduced.</summary>
    public float RandBubbleLifetime = 1;

    /// <summary>Gravity of the drops in a splash of power 1.</summary>
    public float gravity = 9;

    /// <summary>Speed of the drops in a splash of power 1.</summary>
    public float speed = 4;
    public float dropSize = 0.16f, bubbleSize = 0.18f;
    public float dropLife = 0.8f, bubbleLife = 1;

    public void Play(float scale, Clip sound, float volume, float pitch)
    {
        PlayDrops(scale);
        PlayBubbles(scale);
        SoundManager.Instance.PlaySFX(sound, volume, pitch);
    }

    public void PlayDrops(float scale)
    {
        DropParticles.Gravity = new Vector2(0, -gravity * scale);
        DropParticles.Life = (dropLife * (1 - RandDropLifetime), dropLife);
        DropParticles.StartSpeed = (speed * (1 - RandDropSpeed) * scale, speed * scale);
        DropParticles.StartSize = SizeRange(dropSize, scale);
        DropParticles.Emit((int)MathF.Round(DropCount * scale));
    }

    public void PlayBubbles(float scale)
    {
        BubbleParticles.Life = (bubbleLife * (1 - RandBubbleLifetime), bubbleLife);
        BubbleParticles.StartSize = SizeRange(bubbleSize, scale);
        BubbleParticles.Emit((int)MathF.Round(BubbleCount * scale));
    }

    static (float, float) SizeRange(float size, float scale) => (size * MathF.Sqrt(scale) * 0.6f, size * MathF.Sqrt(scale));
}
