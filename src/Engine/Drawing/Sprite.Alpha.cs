using SkiaSharp;

namespace Engine;

public sealed partial class Sprite
{
    const float MaxThumbnailSize = 256;

    SKBitmap? thumbnail;

    /// <summary>Returns the sprite's opacity, from 0 to 1, at a position given as a fraction of its size from the lower left.</summary>
    public float AlphaAt(Vector2 position)
    {
        thumbnail ??= Rasterize();
        var x = (int)(Math.Clamp(position.X, 0, 1) * (thumbnail.Width - 1) + 0.5f);
        var y = (int)((1 - Math.Clamp(position.Y, 0, 1)) * (thumbnail.Height - 1) + 0.5f);
        return thumbnail.GetPixel(x, y).Alpha / 255f;
    }

    SKBitmap Rasterize() => Rasterize(MathF.Min(1, MaxThumbnailSize / MathF.Max(Size.X, Size.Y)));

    SKBitmap Rasterize(float scale)
    {
        var bitmap = new SKBitmap(Math.Max(1, (int)(Size.X * scale)), Math.Max(1, (int)(Size.Y * scale)));
        using var canvas = new SKCanvas(bitmap);
        canvas.Scale(bitmap.Width / Size.X, bitmap.Height / Size.Y);
        canvas.Translate(-Source.Area.Left, -Source.Area.Top);
        Source.Paint(canvas);
        return bitmap;
    }
}
