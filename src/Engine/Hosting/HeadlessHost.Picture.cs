using SkiaSharp;

namespace Engine;

public sealed partial class HeadlessHost
{
    // Shared by all hosts, so that drawings are rasterised only once in a test run.
    static readonly CanvasPainter painter = new(null, isPatient: true);

    /// <summary>Returns the current picture as PNG.</summary>
    public byte[] Picture(int width = 540, int height = 960)
    {
        var before = (Screen.Width, Screen.Height);
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        surface.Canvas.Clear(new SKColor(Screen.Bars.Argb));
        try
        {
            var toTarget = Screen.Fit(width, height);
            painter.Begin(surface.Canvas, Screen.Height / Canvas.Size.Y);
            RenderPass.Draw(painter, toTarget, new Vector2(width, height));
            painter.End();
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
