using SDL;
using static SDL.SDL3;

namespace Engine;

public static unsafe partial class Microphone
{
    static readonly float[] buffer = new float[4096];
    static SDL_AudioStream* stream;

    /// <summary>Whether the system's audio is initialised, which it isn't without a window.</summary>
    static bool CanRecord => Audio.IsOpen;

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
                if (!string.IsNullOrEmpty(name) && SDL_GetAudioDeviceName(devices[i]) == name)
                    device = devices[i];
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
            for (int count; (count = SDL_GetAudioStreamData(stream, (nint)samples, buffer.Length * sizeof(float)) / sizeof(float)) > 0;)
                for (var i = 0; i < count; i++)
                    Append(samples[i]);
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
