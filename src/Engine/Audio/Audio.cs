namespace Engine;

/// <summary>Mixes what the sources play; without a device it keeps time all the same.</summary>
public static partial class Audio
{
    static bool isHeld;

    static Audio() => Statics.OnReset(Clear);

    /// <summary>Volume of everything.</summary>
    public static float Volume { get; set; } = 1;

    /// <summary>Volume of all that plays in a loop, as music does.</summary>
    public static float MusicVolume { get; set; } = 1;

    /// <summary>Fades all sound out and stops it there, or lets it go on.</summary>
    internal static void Hold(bool held)
    {
        isHeld = Mixer.IsHeld = held;
        if (!held) HoldDevice(false);
    }

    /// <summary>Lets the game's clock stand in for a device, or a device rest that has nothing to play.</summary>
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
