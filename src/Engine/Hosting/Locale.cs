using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace Engine;

/// <summary>What the player's system speaks, and where; in a window only, else English and "us".</summary>
public static unsafe class Locale
{
    static Locale() => Statics.OnReset(static () => (Language, Country) = ("en", "us"));

    public static string Language { get; private set; } = "en";
    public static string Country { get; private set; } = "us";

    // Asked of SDL, since .NET knows no languages on a machine without their library.
    internal static void Read()
    {
        using var wanted = SDL_GetPreferredLocales();
        if (wanted is not { Count: > 0 }) return;
        Language = Text(wanted[0].language) ?? Language;
        Country = Text(wanted[0].country)?.ToLowerInvariant() ?? Country;
    }

    static string? Text(byte* text) => Marshal.PtrToStringUTF8((nint)text) is { Length: > 0 } read ? read : null;
}
