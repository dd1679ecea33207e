using SkiaSharp;

namespace Engine;

/// <summary>Widths of the edges that keep their shape when a sprite is stretched, in its own pixels.</summary>
public readonly record struct Border(float Left, float Bottom, float Right, float Top)
{
    public bool IsEmpty => Left == 0 && Bottom == 0 && Right == 0 && Top == 0;

    public static Border All(float width) => new(width, width, width, width);
}

/// <summary>An image that can be drawn at any size; get it from <see cref="Assets.Sprite"/>.</summary>
public sealed class Sprite
{
    /// <summary>Longer side, in pixels, of the image from which outline and opacity are read.</summary>
    const float MaxThumbnailSize = 256;

    /// <summary>Opacity, out of 255, from which a pixel belongs to the outline.</summary>
    const byte MinAlpha = 100;
    const int MaxCorners = 8;

    /// <summary>Longest side of an image from outside the game; a larger one would only waste memory.</summary>
    const int MaxSize = 4096;

    static readonly Vector2 plainSize = new(100);

    readonly Lazy<Artwork> source;
    SKBitmap? thumbnail;
    Vector2[]? outline;

    internal Sprite(string path, Vector2 size, Func<Artwork> draw)
    {
        Path = path;
        Size = size;
        source = new Lazy<Artwork>(() =>
        {
            try
            {
                return draw();
            }
            catch (Exception e)
            {
                Log.Warn($"can't draw {path}: {e.Message}");
                return Checkerboard(size);
            }
        });
    }

    public string Path { get; }

    /// <summary>Size in reference pixels.</summary>
    public Vector2 Size { get; }

    public Border Border { get; init; }

    /// <summary>The point at the object's position, as a fraction of the size.</summary>
    public Vector2 Pivot { get; init; } = new(0.5f);

    /// <summary>
    /// Convex hull of the visible part, counter-clockwise, in fractions of the sprite's size from the lower left; for colliders that fit.
    /// </summary>
    public Vector2[] Outline => outline ??= FindOutline();

    /// <summary>The vector drawing from which the sprite is rasterised.</summary>
    internal Artwork Source => source.Value;

    public override string ToString() => Path;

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

    /// <summary>Returns the outline of the sprite at its own size, relative to its pivot, in units.</summary>
    public Vector2[] OutlineInUnits(float pixelsPerUnit = 100) =>
        Array.ConvertAll(Outline, point => (point - Pivot) * Size / pixelsPerUnit);

    Vector2[] FindOutline()
    {
        const int bytesPerPixel = 4, alphaOffset = 3;
        thumbnail ??= Rasterize();
        var width = thumbnail.Width;
        var height = thumbnail.Height;
        var edge = new List<Vector2>();
        var pixels = thumbnail.GetPixelSpan();

        for (var y = 0; y < height; y++)
        {
            var first = width;
            var last = -1;
            for (var x = 0; x < width; x++)
            {
                if (pixels[y * thumbnail.RowBytes + x * bytesPerPixel + alphaOffset] >= MinAlpha)
                {
                    first = Math.Min(first, x);
                    last = x;
                }
            }
            if (last < 0) continue;
            Add(first, y);
            Add(first, y + 1);
            Add(last + 1, y);
            Add(last + 1, y + 1);
        }

        if (edge.Count == 0) return [Vector2.Zero, Vector2.UnitX, Vector2.One, Vector2.UnitY];
        var hull = Outlines.ConvexHull(edge);
        Outlines.Simplify(hull, MaxCorners);
        return [.. hull];

        void Add(float x, float y) => edge.Add(new Vector2(x / width, 1 - y / height));
    }

    /// <summary>Decodes a PNG, JPEG or WebP image, on any thread; returns null if it is damaged or too large for this game.</summary>
    public static Sprite? FromFile(string name, byte[] bytes)
    {
        using var data = SKData.CreateCopy(bytes);
        using var codec = SKCodec.Create(data);
        if (codec == null || Math.Max(codec.Info.Width, codec.Info.Height) > MaxSize) return null;
        using var pixels = SKBitmap.Decode(codec);
        if (pixels == null) return null;

        var area = new SKRect(0, 0, pixels.Width, pixels.Height);
        using var recorder = new SKPictureRecorder();
        using (var image = SKImage.FromBitmap(pixels))
            recorder.BeginRecording(area).DrawImage(image, 0, 0, new SKSamplingOptions(SKCubicResampler.Mitchell));
        var artwork = new Artwork(recorder.EndRecording(), area, area);
        return new Sprite(name, new Vector2(area.Width, area.Height), () => artwork);
    }

    /// <summary>Returns the sprite at its own size as PNG.</summary>
    public byte[] ToPng()
    {
        using var pixels = Rasterize(1);
        using var png = pixels.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }

    /// <summary>Creates a checkerboard to replace a missing drawing, so that it can't be overlooked.</summary>
    internal static Sprite Placeholder(string path) => new(path, plainSize, () => Checkerboard(plainSize));

    /// <summary>Creates a white square or disc.</summary>
    internal static Sprite Plain(bool round) => new("white", plainSize, () =>
    {
        using var recorder = new SKPictureRecorder();
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        var area = new SKRect(0, 0, plainSize.X, plainSize.Y);
        var canvas = recorder.BeginRecording(area);
        if (round) canvas.DrawOval(area, paint);
        else canvas.DrawRect(area, paint);
        return new Artwork(recorder.EndRecording(), area, area);
    });

    static Artwork Checkerboard(Vector2 size)
    {
        using var recorder = new SKPictureRecorder();
        var area = new SKRect(0, 0, size.X, size.Y);
        var canvas = recorder.BeginRecording(area);
        using var paint = new SKPaint { Color = new SKColor(0xFFFF00FF) };
        canvas.DrawRect(area, paint);
        paint.Color = SKColors.Black;
        canvas.DrawRect(0, 0, size.X / 2, size.Y / 2, paint);
        canvas.DrawRect(size.X / 2, size.Y / 2, size.X / 2, size.Y / 2, paint);
        return new Artwork(recorder.EndRecording(), area, area);
    }
}
