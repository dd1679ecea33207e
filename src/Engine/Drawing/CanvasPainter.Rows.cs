using SkiaSharp;

namespace Engine;

// Without a graphics card, Skia takes many times as long for pictures that aren't copied as they are.
sealed partial class CanvasPainter
{
    /// <summary>Lays an area of a sheet over one of the space.</summary>
    void DrawInRows(AtlasSheet sheet, Vector2 first, Vector2 last, Vector2 from, Vector2 to, in Matrix3x2 toTarget, Color tint)
    {
        Place(Matrix3x2.Identity);
        var covered = Box.Around([from, to]).Transform(toTarget);
        var area = SKRectI.Ceiling(SKRect.Intersect(canvas.DeviceClipBounds, new SKRect(covered.X, covered.Y, covered.Right, covered.Top)), outwards: true);
        if (area.Width <= 0 || area.Height <= 0 || !Matrix3x2.Invert(toTarget, out var toSheet)) return;
        toSheet *= Matrix3x2.CreateTranslation(-from) * Matrix3x2.CreateScale((last - first) / (to - from)) * Matrix3x2.CreateTranslation(first);
        var part = SKRect.Intersect(new SKRect(first.X, first.Y, last.X, last.Y).Standardized, new SKRect(0, 0, sheet.Width, sheet.Height));
        canvas.DrawPixels(bands!.Views.Add(new SheetView(sheet.Pixmap, part, toSheet, area, tint, Grey)), area.Left, area.Top);
        DrawCalls++;
    }
}
