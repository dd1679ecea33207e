namespace Engine;

/// <summary>Mixes what the audio sources play; without a device, sounds still advance and end on time.</summary>
public static partial class Audio
{
    static bool isHeld;

    static Audio() => Statics.OnReset(Clear);

    /// <summary>Master volume.</summary>
    public static float Volume { get; set; } = 1;

    /// <summary>Volume of looping sounds, such as music.</summary>
    public static float MusicVolume { get; set; } = 1;

    /// <summary>Fades out and pauses all sound, or resumes it.</summary>
    internal static void Hold(bool held)
    {
        isHeld = Mixer.IsHeld = held;
        if (!held) HoldDevice(false);
    }

    /// <summary>Pauses the device once everything has faded out; without a device, advances the sounds by the game's clock.</summary>
    internal static void Advance(float seconds)
    {
        if (Mixer.IsSilent) HoldDevice(true);
        else if (!HasDevice && !isHeld) Mixer.Skip(seconds);
    }

    static void Clear()
    {
        Volume = MusicVolume = 1;
        Hold(false);
        Mixer.Clear();
    }
}
