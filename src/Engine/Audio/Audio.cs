using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>Mixes what the audio sources play; without a device, sounds still advance and end on time.</summary>
public static unsafe class Audio
{
    static SDL_AudioStream* stream;
    static Vector2[] buffer = [];
    static bool isPaused;

    static Audio() => Statics.OnReset(Clear);

    /// <summary>Whether the system's audio is initialised, for playback and recording.</summary>
    internal static bool IsOpen { get; private set; }

    internal static bool HasDevice => stream != null;

    /// <summary>Master volume.</summary>
    public static float Volume { get; set; } = 1;

    /// <summary>Volume of looping sounds, such as music.</summary>
    public static float MusicVolume { get; set; } = 1;

    /// <summary>Fades out and pauses all sound, or resumes it.</summary>
    internal static void SetPaused(bool paused)
    {
        isPaused = paused;
        Mixer.IsPaused = paused;
        if (!paused) SetDevicePaused(false);
    }

    /// <summary>Pauses the device once everything has faded out; without a device, advances the sounds by the game's clock.</summary>
    internal static void Advance(float seconds)
    {
        if (Mixer.IsSilent) SetDevicePaused(true);
        else if (!HasDevice && !isPaused) Mixer.Skip(seconds);
    }

    static void Clear()
    {
        Volume = 1;
        MusicVolume = 1;
        SetPaused(false);
        Mixer.Clear();
    }

    /// <summary>Opens the default playback device; without one the game runs silently.</summary>
    public static void Open()
    {
        if (IsOpen) return;
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
        {
            Log.Notice($"no audio device: {SDL_GetError()}");
            return;
        }
        IsOpen = true;
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Mixer.Rate };
        stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Fill, 0);
        if (stream == null) Log.Notice($"no audio device: {SDL_GetError()}");
        else if (!isPaused) SDL_ResumeAudioStreamDevice(stream);
    }

    public static void Close()
    {
        if (!IsOpen) return;
        Microphone.End();
        IsOpen = false;
        if (HasDevice) SDL_DestroyAudioStream(stream);
        stream = null;
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    static void SetDevicePaused(bool paused)
    {
        if (!HasDevice) return;
        if (paused) SDL_PauseAudioStreamDevice(stream);
        else SDL_ResumeAudioStreamDevice(stream);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(nint _, SDL_AudioStream* target, int requested, int total)
    {
        var count = requested / sizeof(Vector2);
        if (count == 0) return;
        if (buffer.Length < count) buffer = new Vector2[count];
        Mixer.Mix(buffer.AsSpan(0, count));
        fixed (Vector2* samples = buffer) SDL_PutAudioStreamData(target, (nint)samples, count * sizeof(Vector2));
    }
}
