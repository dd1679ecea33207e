using System.Globalization;

namespace duzero.sdk;

/// <summary>Parses settings for taps on native ads. Only the plug-ins interpret their values.</summary>
static class NativeTaps
{
    public delegate void SetNumbers(int v1, int v2, int v3, int v4, int v5, int v6);

    /// <summary>
    /// Parses five or six numbers separated by ','. Invalid ones are replaced by their fallback, which is 1 for the sixth.
    /// </summary>
    public static void Read(string? text, int[] fallbacks, SetNumbers set)
    {
        var parts = text?.Split(',') ?? [];
        if (parts.Length < 5) return;
        set(Of(0), Of(1), Of(2), Of(3), Of(4), Number(parts, 5, 1));

        int Of(int index) => Number(parts, index, fallbacks[index]);
    }

    /// <summary>Parses "rows;columns;area". Invalid numbers are replaced by 4 rows and 5 columns.</summary>
    public static void ReadArea(string? text, Action<int, int, string> set)
    {
        var parts = text?.Split(';') ?? [];
        if (parts.Length >= 3) set(Number(parts, 0, 4), Number(parts, 1, 5), parts[2]);
    }

    public static int Number(string[] parts, int index, int fallback) =>
        index < parts.Length && int.TryParse(parts[index], NumberStyles.Integer, CultureInfo.InvariantCulture, out var number)
            ? number
            : fallback;
}
