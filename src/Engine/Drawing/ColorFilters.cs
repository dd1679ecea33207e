using SkiaSharp;

namespace Engine;

/// <summary>Filters that grey and tint images.</summary>
static class ColorFilters
{
    const int MaxTints = 256;

    static readonly SKColorFilter?[] filters = new SKColorFilter?[33];
    static readonly Dictionary<(SKColorFilter?, uint Argb), SKColorFilter> tints = [];

    /// <summary>Returns a filter for a greyness from 0 (full colour) to 1; the steps between are too fine to see.</summary>
    public static SKColorFilter? Of(float grey)
    {
        var step = (int)MathF.Round(Math.Clamp(grey, 0, 1) * (filters.Length - 1));
        if (step == 0) return null;
        return filters[step] ??= Create(step / (filters.Length - 1f));
    }

    /// <summary>Returns a filter that multiplies by a colour, ignoring its alpha, and then greys.</summary>
    public static SKColorFilter? Of(float grey, Color tint)
    {
        var greyFilter = Of(grey);
        if (tint is { R: 1, G: 1, B: 1 }) return greyFilter;
        var key = (greyFilter, (tint with { A = 1 }).Argb);
        if (tints.TryGetValue(key, out var cached)) return cached;
        if (tints.Count >= MaxTints) tints.Clear();
        var tintFilter = SKColorFilter.CreateBlendMode(new SKColor(key.Argb), SKBlendMode.Modulate);
        var filter = greyFilter == null ? tintFilter : SKColorFilter.CreateCompose(greyFilter, tintFilter);
        tints[key] = filter;
        return filter;
    }

    static SKColorFilter Create(float grey)
    {
        float r = 0.299f * grey, g = 0.587f * grey, b = 0.114f * grey, saturation = 1 - grey;
        return SKColorFilter.CreateColorMatrix(
        [
            r + saturation, g, b, 0, 0,
            r, g + saturation, b, 0, 0,
            r, g, b + saturation, 0, 0,
            0, 0, 0, 1, 0,
        ]);
    }
}
