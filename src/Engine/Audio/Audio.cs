namespace Engine;

/// <summary>Mixes what the sources play; without a device it keeps time all the same.</summary>
public static partial class Audio
{
    /// <summary>Volume of everything.</summary>
    public static float Volume { get; set; } = 1;

    /// <summary>Stops or continues all sound where it is.</summary>
    internal static void Hold(bool held) { }

    internal static void Clear() => Volume = 1;
}
