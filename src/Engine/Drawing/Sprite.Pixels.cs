using SkiaSharp;

namespace Engine;

public sealed partial class Sprite
{
    /// <summary>Larger images from outside the game would only waste memory.</summary>
    const int MaxSize = 4096;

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
}
