namespace Engine;

/// <summary>
/// Records what the player says into a ring of samples, one microphone at a time. A sound file or a function can stand in for it.
/// Ask for as little as needed: while it records, the system shows the player that somebody listens.
/// </summary>
public static partial class Microphone
{
    public const int Rate = Mixer.Rate;

    const string StandInName = "stand-in";

    static float[] ring = [];
    static long written;
    static Func<double, float>? standIn;

    static Microphone() => Statics.OnReset(static () =>
    {
        End();
        standIn = null;
    });

    /// <summary>What can be recorded from, the standard one first; none on a computer without a microphone.</summary>
    public static IReadOnlyList<string> Devices => standIn != null ? [StandInName] : FindDevices();

    public static bool IsRecording { get; private set; }

    /// <summary>Where in the ring the next sample will stand.</summary>
    public static int Position => ring.Length == 0 ? 0 : (int)(written % ring.Length);

    /// <summary>Starts to record into a ring of some seconds; the first device unless one is named. False when there is none or it can't be opened.</summary>
    public static bool Start(string? device = null, float seconds = 20)
    {
        End();
        ring = new float[(int)(seconds * Rate)];
        written = 0;
        return IsRecording = standIn != null || OpenDevice(device);
    }

    public static void End()
    {
        if (!IsRecording) return;
        IsRecording = false;
        CloseDevice();
    }

    /// <summary>Copies samples out of the ring from a position on, across its end.</summary>
    public static void Read(int from, Span<float> samples)
    {
        for (var i = 0; i < samples.Length; i++) samples[i] = ring.Length == 0 ? 0 : ring[(int)(((long)from + i) % ring.Length + ring.Length) % ring.Length];
    }

    /// <summary>The mean strength of the newest samples, from 0 to 1; 0 as long as there are not as many.</summary>
    public static float Loudness(int samples = 64)
    {
        if (written < samples || samples <= 0 || samples > ring.Length) return 0;
        var sum = 0f;
        for (var i = 1; i <= samples; i++) sum += MathF.Abs(ring[(int)((written - i) % ring.Length)]);
        return sum / samples;
    }

    /// <summary>Lets a function of the time in seconds since the start of the recording stand in for the microphone; null ends that.</summary>
    public static void StandIn(Func<double, float>? wave)
    {
        End();
        standIn = wave;
    }

    /// <summary>Lets a sound file stand in, again and again; throws when it can't be read.</summary>
    public static void StandIn(string file)
    {
        var samples = ClipSamples.ReadAll(OggFile.Open(file));
        var rate = samples.Rate;
        StandIn(seconds => samples.At((int)((long)(seconds * rate) % samples.Frames)).X);
    }

    /// <summary>Takes in what was said since the last frame.</summary>
    internal static void Advance(float seconds)
    {
        if (!IsRecording) return;
        if (standIn == null) ReadDevice();
        else
            for (var left = (int)MathF.Round(seconds * Rate); left > 0; left--)
                Keep(standIn((double)written / Rate));
    }

    static void Keep(float sample) => ring[(int)(written++ % ring.Length)] = sample;
}
