using SkiaSharp;

namespace Engine;

public sealed partial class Sprite
{
    /// <summary>Larger pictures from outside would only fill the memory.</summary>
    const int LongestSide = 4096;

    /// <summary>A picture that came as PNG, JPEG or WebP, on any thread; null when it is none, or too large to be one for this game.</summary>
    public static Sprite? FromFile(string name, byte[] bytes)
    {
        using var data = SKData.CreateCopy(bytes);
        using var codec = SKCodec.Create(data);
        if (codec == null || Math.Max(codec.Info.Width, codec.Info.Height) > LongestSide) return null;
        using var pixels = SKBitmap.Decode(codec);
        if (pixels == null) return null;

        var area = new SKRect(0, 0, pixels.Width, pixels.Height);
        using var recorder = new SKPictureRecorder();
        using (var image = SKImage.FromBitmap(pixels)) recorder.BeginRecording(area).DrawImage(image, 0, 0, new SKSamplingOptions(SKCubicResampler.Mitchell));
        var artwork = new Artwork(recorder.EndRecording(), area, area);
        return new Sprite(name, new Vector2(area.Width, area.Height), () => artwork);
    }

    /// <summary>The picture in its own size as a PNG file.</summary>
    public byte[] ToPng()
    {
        using var pixels = Rasterised(1);
        using var png = pixels.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }
}
