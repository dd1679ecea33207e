using SkiaSharp;

namespace Engine;

public sealed partial class Sprite
{
    static readonly Vector2 plainSize = new(100);

    readonly Lazy<Artwork> source;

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

    /// <summary>The vector drawing from which the sprite is rasterised.</summary>
    internal Artwork Source => source.Value;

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
