namespace Engine;

/// <summary>Mixes what the audio sources play; without a device, sounds still advance and end on time.</summary>
public static partial class Audio
{
    static bool isPaused;

    static Audio() => Statics.OnReset(Clear);

    /// <summary>Master volume.</summary>
    public static float Volume { get; set; } = 1;

    /// <summary>Volume of looping sounds, such as music.</summary>
    public static float MusicVolume { get; set; } = 1;

    /// <summary>Fades out and pauses all sound, or resumes it.</summary>
    internal static void SetPaused(bool paused)
    {
        isPaused = Mixer.IsPaused = paused;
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
        Volume = MusicVolume = 1;
        SetPaused(false);
        Mixer.Clear();
    }
}
