namespace Engine;

/// <summary>Mixes all voices. The audio device's thread mixes while the game's thread adds and removes voices.</summary>
static class Mixer
{
    public const int Rate = 44100;

    const float Knee = 0.85f, FadeSeconds = 0.2f;

    static readonly Lock gate = new();
    static readonly List<Voice> voices = [];

    /// <summary>Fades to 0 while <see cref="IsPaused"/> is set.</summary>
    static float volume = 1;

    /// <summary>Whether all sound is paused, or fading out before the pause.</summary>
    public static volatile bool IsPaused;

    public static bool IsSilent => IsPaused && volume == 0;

    public static void Add(Voice voice)
    {
        lock (gate) voices.Add(voice);
    }

    /// <summary>Fills a buffer with stereo samples.</summary>
    public static void Mix(Span<Vector2> target)
    {
        target.Clear();
        if (IsSilent) return;
        lock (gate)
        {
            foreach (var voice in voices) voice.Mix(target);
            voices.RemoveAll(static v => v.IsOver);
        }
        var change = (IsPaused ? -1 : 1) / (FadeSeconds * Rate);
        foreach (ref var frame in target)
        {
            volume = Math.Clamp(volume + change, 0, 1);
            frame = volume * new Vector2(SoftClip(frame.X), SoftClip(frame.Y));
        }
    }

    /// <summary>Advances the voices without a device.</summary>
    public static void Skip(float seconds)
    {
        lock (gate)
        {
            foreach (var voice in voices) voice.Skip((double)seconds * Rate);
            voices.RemoveAll(static v => v.IsOver);
        }
    }

    public static void Clear()
    {
        lock (gate) voices.Clear();
        volume = 1;
    }

    /// <summary>Compresses loud samples instead of clipping them.</summary>
    static float SoftClip(float value)
    {
        var magnitude = MathF.Abs(value);
        return magnitude <= Knee ? value : MathF.CopySign(Knee + (1 - Knee) * MathF.Tanh((magnitude - Knee) / (1 - Knee)), value);
    }
}
