using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace Engine;

/// <summary>Language and country of the player's system; English and "us" without a window.</summary>
public static unsafe class Locale
{
    static Locale() => Statics.OnReset(static () =>
    {
        Language = "en";
        Country = "us";
    });

    public static string Language { get; private set; } = "en";
    public static string Country { get; private set; } = "us";

    /// <summary>Reads language and country through SDL: in invariant globalization mode, .NET doesn't know them.</summary>
    internal static void Read()
    {
        using var locales = SDL_GetPreferredLocales();
        if (locales is not { Count: > 0 }) return;
        Language = Text(locales[0].language) ?? Language;
        Country = Text(locales[0].country)?.ToLowerInvariant() ?? Country;
    }

    /// <summary>Returns null if the text is missing or empty.</summary>
    static string? Text(byte* utf8)
    {
        var text = Marshal.PtrToStringUTF8((nint)utf8);
        return string.IsNullOrEmpty(text) ? null : text;
    }
}
