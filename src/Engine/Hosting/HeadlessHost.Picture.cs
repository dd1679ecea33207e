using SkiaSharp;

namespace Engine;

public sealed partial class HeadlessHost
{
    /// <summary>The present picture as PNG.</summary>
    public byte[] Picture(int width = 540, int height = 960)
    {
        var before = (Screen.Width, Screen.Height);
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        surface.Canvas.Clear(SKColors.Black);
        var painter = new CanvasPainter();
        painter.Begin(surface.Canvas);
        try
        {
            RenderPass.Draw(painter, Screen.Fit(width, height));
        }
        finally
        {
            (Screen.Width, Screen.Height) = before;
        }
        using var image = surface.Snapshot();
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }
}
