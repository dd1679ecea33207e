using SkiaSharp;

namespace Engine;

/// <summary>Changes the colours of pictures.</summary>
static class ColorFilters
{
    const int MostTints = 256;

    static readonly SKColorFilter?[] filters = new SKColorFilter?[33];
    static readonly Dictionary<(SKColorFilter?, uint Argb), SKColorFilter> tints = [];
    static readonly Dictionary<(uint, uint), SKColorFilter> surfaces = [];

    /// <summary>0 leaves the colours, 1 takes them all; steps between are as fine as can be seen.</summary>
    public static SKColorFilter? Of(float grey)
    {
        var step = (int)MathF.Round(Math.Clamp(grey, 0, 1) * (filters.Length - 1));
        return step == 0 ? null : filters[step] ??= Create(step / (filters.Length - 1f));
    }

    /// <summary>The picture multiplied by a colour, whatever its alpha, and then greyed.</summary>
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

    /// <summary>Turns shades of grey into a surface with a smooth edge at a quarter of white.</summary>
    public static SKColorFilter Surface(Color rim, Color inside)
    {
        const int edge = 64, softness = 14, rimWidth = 60;
        if (surfaces.TryGetValue((rim.Argb, inside.Argb), out var known)) return known;
        var (alpha, red, green, blue) = (new byte[256], new byte[256], new byte[256], new byte[256]);
        for (var i = 0; i < 256; i++)
        {
            var color = Color.Lerp(rim, inside, Math.Clamp((i - edge) / (float)rimWidth, 0, 1));
            var isThere = Math.Clamp((i - edge + softness / 2) / (float)softness, 0, 1);
            (alpha[i], red[i], green[i], blue[i]) = ((byte)(255 * color.A * isThere), (byte)(255 * color.R), (byte)(255 * color.G), (byte)(255 * color.B));
        }
        // The grey becomes the alpha, too, so that the table can read it there.
        var grey = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 1, 0, 0, 0, 0]);
        return surfaces[(rim.Argb, inside.Argb)] = SKColorFilter.CreateCompose(SKColorFilter.CreateTable(alpha, red, green, blue), grey);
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
