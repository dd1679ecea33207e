using SkiaSharp;

namespace Engine;

/// <summary>Filters that grey and tint pictures.</summary>
static class ColorFilters
{
    const int MostTints = 256;

    static readonly SKColorFilter?[] filters = new SKColorFilter?[33];
    static readonly Dictionary<(SKColorFilter?, uint Argb), SKColorFilter> tints = [];

    /// <summary>Returns a filter for a greyness from 0 (full colour) to 1; the steps between are too fine to see.</summary>
    public static SKColorFilter? Of(float grey)
    {
        var step = (int)MathF.Round(Math.Clamp(grey, 0, 1) * (filters.Length - 1));
        return step == 0 ? null : filters[step] ??= Create(step / (filters.Length - 1f));
    }

    /// <summary>Returns a filter that multiplies by a colour, ignoring its alpha, and then greys.</summary>
    public static SKColorFilter? Of(float grey, Color tint)
    {
        var after = Of(grey);
        if (tint is { R: 1, G: 1, B: 1 }) return after;
        var key = (after, (tint with { A = 1 }).Argb);
        if (tints.TryGetValue(key, out var known)) return known;
        if (tints.Count >= MostTints) tints.Clear();
        var multiplied = SKColorFilter.CreateBlendMode(new SKColor(key.Argb), SKBlendMode.Modulate);
        return tints[key] = after == null ? multiplied : SKColorFilter.CreateCompose(after, multiplied);
    }

    static SKColorFilter Create(float grey)
    {
        float r = 0.299f * grey, g = 0.587f * grey, b = 0.114f * grey, own = 1 - grey;
        return SKColorFilter.CreateColorMatrix(
        [
            r + own, g, b, 0, 0,
            r, g + own, b, 0, 0,
            r, g, b + own, 0, 0,
            0, 0, 0, 1, 0,
        ]);
    }
}
