namespace Engine;

/// <summary>Mixes what the sources play; without a device it keeps time all the same.</summary>
public static partial class Audio
{
    static bool isHeld;

    static Audio() => Statics.OnReset(Clear);

    /// <summary>Volume of everything.</summary>
    public static float Volume { get; set; } = 1;

    /// <summary>Stops or continues all sound where it is.</summary>
    internal static void Hold(bool held)
    {
        isHeld = held;
        HoldDevice(held);
    }

    /// <summary>Lets the game's clock stand in for a device.</summary>
    internal static void Advance(float seconds)
    {
        if (!HasDevice && !isHeld) Mixer.Skip(seconds);
    }

    static void Clear()
    {
        Volume = 1;
        Hold(false);
        Mixer.Clear();
    }
}
