using SkiaSharp;

namespace Engine;

/// <summary>Takes the colour out of pictures.</summary>
static class GreyFilter
{
    static readonly SKColorFilter?[] filters = new SKColorFilter?[33];

    /// <summary>0 leaves the colours, 1 takes them all; steps between are as fine as can be seen.</summary>
    public static SKColorFilter? Of(float grey)
    {
        var step = (int)MathF.Round(Math.Clamp(grey, 0, 1) * (filters.Length - 1));
        return step == 0 ? null : filters[step] ??= Create(step / (filters.Length - 1f));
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
