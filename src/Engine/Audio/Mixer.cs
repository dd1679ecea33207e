namespace Engine;

/// <summary>All voices together. The sound device's thread mixes while the game's thread adds and removes.</summary>
static class Mixer
{
    public const int Rate = 44100;

    const float Knee = 0.85f, SecondsToFade = 0.2f;

    static readonly Lock gate = new();
    static readonly List<Voice> voices = [];

    /// <summary>Falls to 0 while all is held.</summary>
    static float volume = 1;

    /// <summary>Everything fades out and then waits where it is.</summary>
    public static volatile bool IsHeld;

    public static bool IsSilent => IsHeld && volume == 0;

    public static void Add(Voice voice)
    {
        lock (gate) voices.Add(voice);
    }

    /// <summary>Fills a stretch of left and right samples.</summary>
    public static void Mix(Span<Vector2> target)
    {
        target.Clear();
        if (IsSilent) return;
        lock (gate)
        {
            foreach (var voice in voices) voice.Mix(target);
            voices.RemoveAll(static v => v.IsOver);
        }
        var change = (IsHeld ? -1 : 1) / (SecondsToFade * Rate);
        foreach (ref var frame in target)
        {
            volume = Math.Clamp(volume + change, 0, 1);
            frame = volume * new Vector2(Soft(frame.X), Soft(frame.Y));
        }
    }

    /// <summary>Lets time pass where there is no device.</summary>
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

    /// <summary>Bends what is too loud instead of cutting it off.</summary>
    static float Soft(float value)
    {
        var size = MathF.Abs(value);
        return size <= Knee ? value : MathF.CopySign(Knee + (1 - Knee) * MathF.Tanh((size - Knee) / (1 - Knee)), value);
    }
}
