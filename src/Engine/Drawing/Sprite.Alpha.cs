using SkiaSharp;

namespace Engine;

public sealed partial class Sprite
{
    const float LargestSeen = 256;

    SKBitmap? seen;

    /// <summary>Returns the picture's opacity, from 0 to 1, at a position given as a fraction of its size from the lower left.</summary>
    public float AlphaAt(Vector2 share)
    {
        seen ??= Rasterised();
        var x = (int)(Math.Clamp(share.X, 0, 1) * (seen.Width - 1) + 0.5f);
        var y = (int)((1 - Math.Clamp(share.Y, 0, 1)) * (seen.Height - 1) + 0.5f);
        return seen.GetPixel(x, y).Alpha / 255f;
    }

    SKBitmap Rasterised() => Rasterised(MathF.Min(1, LargestSeen / MathF.Max(Size.X, Size.Y)));

    SKBitmap Rasterised(float scale)
    {
        var bitmap = new SKBitmap(Math.Max(1, (int)(Size.X * scale)), Math.Max(1, (int)(Size.Y * scale)));
        using var canvas = new SKCanvas(bitmap);
        canvas.Scale(bitmap.Width / Size.X, bitmap.Height / Size.Y);
        canvas.Translate(-Source.Area.Left, -Source.Area.Top);
        Source.Paint(canvas);
        return bitmap;
    }
}
