using SkiaSharp;

namespace Engine;

public sealed partial class HeadlessHost
{
    // Shared by all hosts, so that drawings are rasterised only once in a test run.
    static readonly CanvasPainter painter = new(null, isSynchronous: true);

    /// <summary>Returns a screenshot as PNG.</summary>
    public byte[] TakeScreenshot(int width = 540, int height = 960)
    {
        var previousSize = (Screen.Width, Screen.Height);
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        surface.Canvas.Clear(new SKColor(Screen.BarColor.Argb));
        try
        {
            var toTarget = Screen.Fit(width, height);
            painter.Begin(surface.Canvas, Screen.Height / Canvas.Size.Y);
            RenderPass.Draw(painter, toTarget, new Vector2(width, height));
            painter.End();
        }
        finally
        {
            (Screen.Width, Screen.Height) = previousSize;
        }
        using var image = surface.Snapshot();
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }
}
