using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>
/// Records the player's voice into a ring buffer, from one microphone at a time. A sound file or a function can replace it.
/// Record no longer than needed, as the system shows the player that the microphone is in use.
/// </summary>
public static unsafe class Microphone
{
    public const int Rate = Mixer.Rate;

    const string ReplacementName = "stand-in";

    static readonly float[] buffer = new float[4096];
    static float[] ring = [];
    static long written;
    static Func<double, float>? replacement;
    static SDL_AudioStream* stream;

    static Microphone() => Statics.OnReset(static () =>
    {
        End();
        replacement = null;
    });

    /// <summary>Whether the system's audio is initialised, which it isn't without a window.</summary>
    static bool CanRecord => Audio.IsOpen;

    /// <summary>Names of the recording devices; empty on a computer without a microphone.</summary>
    public static IReadOnlyList<string> Devices => replacement != null ? [ReplacementName] : FindDevices();

    public static bool IsRecording { get; private set; }

    /// <summary>Index in the ring buffer of the next sample.</summary>
    public static int Position => ring.Length == 0 ? 0 : (int)(written % ring.Length);

    /// <summary>
    /// Starts recording into a ring buffer, from the default device unless one is named. Returns false if none can be opened.
    /// </summary>
    public static bool Start(string? device = null, float seconds = 20)
    {
        End();
        ring = new float[(int)(seconds * Rate)];
        written = 0;
        IsRecording = replacement != null || OpenDevice(device);
        return IsRecording;
    }

    public static void End()
    {
        if (!IsRecording) return;
        IsRecording = false;
        CloseDevice();
    }

    /// <summary>Copies samples out of the ring buffer, wrapping around at its end.</summary>
    public static void Read(int from, Span<float> samples)
    {
        if (ring.Length == 0)
        {
            samples.Clear();
            return;
        }
        for (var i = 0; i < samples.Length; i++)
        {
            var index = (int)(((long)from + i) % ring.Length);
            samples[i] = ring[index < 0 ? index + ring.Length : index];
        }
    }

    /// <summary>Returns the mean amplitude of the newest samples, from 0 to 1; 0 until there are enough.</summary>
    public static float Loudness(int samples = 64)
    {
        if (written < samples || samples <= 0 || samples > ring.Length) return 0;
        var sum = 0f;
        for (var i = 1; i <= samples; i++) sum += MathF.Abs(ring[(int)((written - i) % ring.Length)]);
        return sum / samples;
    }

    /// <summary>Replaces the microphone with a function of the seconds since recording started; null restores it.</summary>
    public static void ReplaceWith(Func<double, float>? wave)
    {
        End();
        replacement = wave;
    }

    /// <summary>Replaces the microphone with a sound file that loops; throws when it can't be read.</summary>
    public static void ReplaceWith(string file)
    {
        var samples = ClipSamples.ReadAll(OggFile.Open(file));
        var rate = samples.Rate;
        ReplaceWith(seconds => samples.At((int)((long)(seconds * rate) % samples.Frames)).X);
    }

    /// <summary>Reads the samples recorded since the last frame.</summary>
    internal static void Advance(float seconds)
    {
        if (!IsRecording) return;
        if (replacement == null)
        {
            ReadDevice();
        }
        else
        {
            for (var remaining = (int)MathF.Round(seconds * Rate); remaining > 0; remaining--)
                Append(replacement((double)written / Rate));
        }
    }

    static void Append(float sample)
    {
        ring[Position] = sample;
        written++;
    }

    static IReadOnlyList<string> FindDevices()
    {
        if (!CanRecord) return [];
        using var devices = SDL_GetAudioRecordingDevices();
        if (devices == null) return [];
        var names = new List<string>();
        for (var i = 0; i < devices.Count; i++) names.Add(SDL_GetAudioDeviceName(devices[i]) ?? "");
        return names;
    }

    static bool OpenDevice(string? name)
    {
        if (!CanRecord) return false;
        var device = SDL_AUDIO_DEVICE_DEFAULT_RECORDING;
        using (var devices = SDL_GetAudioRecordingDevices())
        {
            if (devices == null || devices.Count == 0) return false;
            for (var i = 0; i < devices.Count; i++)
            {
                if (!string.IsNullOrEmpty(name) && SDL_GetAudioDeviceName(devices[i]) == name)
                    device = devices[i];
            }
        }
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 1, freq = Rate };
        stream = SDL_OpenAudioDeviceStream(device, &format, null, 0);
        if (stream != null && SDL_ResumeAudioStreamDevice(stream)) return true;
        Log.Info($"no microphone: {SDL_GetError()}");
        CloseDevice();
        return false;
    }

    static void ReadDevice()
    {
        fixed (float* samples = buffer)
        {
            while (true)
            {
                var count = SDL_GetAudioStreamData(stream, (nint)samples, buffer.Length * sizeof(float)) / sizeof(float);
                if (count <= 0) return;
                for (var i = 0; i < count; i++)
                    Append(samples[i]);
            }
        }
    }

    /// <summary>Pauses recording while the game is minimised.</summary>
    internal static void SetPaused(bool paused)
    {
        if (stream == null) return;
        if (paused) SDL_PauseAudioStreamDevice(stream);
        else SDL_ResumeAudioStreamDevice(stream);
    }

    static void CloseDevice()
    {
        if (stream != null) SDL_DestroyAudioStream(stream);
        stream = null;
    }
}
