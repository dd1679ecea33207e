namespace Engine;

/// <summary>All voices together. The sound device's thread mixes while the game's thread adds and removes.</summary>
static class Mixer
{
    public const int Rate = 44100;

    const float Knee = 0.85f;

    static readonly Lock gate = new();
    static readonly List<Voice> voices = [];

    public static void Add(Voice voice)
    {
        lock (gate) voices.Add(voice);
    }

    /// <summary>Fills a stretch of left and right samples.</summary>
    public static void Mix(Span<Vector2> target)
    {
        target.Clear();
        lock (gate)
        {
            foreach (var voice in voices) voice.Mix(target);
            voices.RemoveAll(static v => v.IsOver);
        }
        foreach (ref var frame in target) frame = new Vector2(Soft(frame.X), Soft(frame.Y));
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
    }

    /// <summary>Bends what is too loud instead of cutting it off.</summary>
    static float Soft(float value)
    {
        var size = MathF.Abs(value);
        return size <= Knee ? value : MathF.CopySign(Knee + (1 - Knee) * MathF.Tanh((size - Knee) / (1 - Knee)), value);
    }
}
