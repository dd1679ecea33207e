using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

sealed partial class CanvasPainter
{
    readonly uint[] shades = new uint[256];
    uint[] surface = [];

    // Skia's own filters could colour the surface, but take ten times as long without a graphics card.
    public override void Surface(ReadOnlySpan<byte> thickness, int columns, Box area, Color rim, Color inside)
    {
        if (surface.Length < thickness.Length) surface = new uint[thickness.Length];
        FillShades(rim, inside);
        for (var i = 0; i < thickness.Length; i++) surface[i] = shades[thickness[i]];
        var size = new SKSizeI(columns, thickness.Length / columns);
        var pixels = MemoryMarshal.AsBytes(surface.AsSpan(0, thickness.Length));
        using var image = SKImage.FromPixelCopy(new SKImageInfo(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Premul), pixels);
        PrepareCanvas();
        imagePaint.ColorF = new SKColorF(1, 1, 1, Alpha);
        imagePaint.ColorFilter = ColorFilters.Of(Grey);
        canvas.DrawImage(image, new SKRect(0, 0, size.Width, size.Height), new SKRect(area.X, area.Y, area.Right, area.Top), smooth,
            imagePaint);
        DrawCalls++;
    }

    /// <summary>Computes the colour of each thickness, with premultiplied alpha.</summary>
    void FillShades(Color rim, Color inside)
    {
        const int edge = 64, softness = 24, rimWidth = 40;
        for (var i = 0; i < shades.Length; i++)
        {
            var color = Color.Lerp(rim, inside, Math.Clamp((i - edge) / (float)rimWidth, 0, 1));
            var alpha = color.A * Math.Clamp(0.5f + (i - edge) / (float)softness, 0, 1);
            shades[i] = new Color(color.R * alpha, color.G * alpha, color.B * alpha, alpha).Argb;
        }
    }
}
