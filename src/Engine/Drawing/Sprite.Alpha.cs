using SkiaSharp;

namespace Engine;

public sealed partial class Sprite
{
    SKBitmap? seen;

    /// <summary>How opaque the picture is, from 0 to 1, at a place in it, as a share of its size from the lower left.</summary>
    public float AlphaAt(Vector2 share)
    {
        seen ??= Rasterised();
        var x = (int)(Math.Clamp(share.X, 0, 1) * (seen.Width - 1) + 0.5f);
        var y = (int)((1 - Math.Clamp(share.Y, 0, 1)) * (seen.Height - 1) + 0.5f);
        return seen.GetPixel(x, y).Alpha / 255f;
    }

    SKBitmap Rasterised()
    {
        var bitmap = new SKBitmap(Math.Max(1, (int)Size.X), Math.Max(1, (int)Size.Y));
        using var canvas = new SKCanvas(bitmap);
        canvas.Translate(-Source.Area.Left, -Source.Area.Top);
        Source.Paint(canvas);
        return bitmap;
    }
}
