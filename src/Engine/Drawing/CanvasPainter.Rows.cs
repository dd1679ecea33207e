using SkiaSharp;

namespace Engine;

// Computes the pixels of scaled, rotated or tinted images, which Skia then only copies.
// Without a graphics card, Skia itself takes many times as long for them as for plain copies.
sealed partial class CanvasPainter
{
    /// <summary>Upper limit for the rounding error of a position on a sheet, in the sheet's pixels.</summary>
    const float RoundingError = 0.01f;

    /// <summary>
    /// Draws the area of a sheet between the corners <paramref name="first"/> and <paramref name="last"/> over the area between
    /// <paramref name="from"/> and <paramref name="to"/> in the current space.
    /// </summary>
    void DrawInRows(AtlasSheet sheet, Vector2 first, Vector2 last, Vector2 from, Vector2 to, in Matrix3x2 toTarget, Color tint)
    {
        PrepareCanvas(Matrix3x2.Identity);
        var isAxisAligned = IsAxisAligned(toTarget);
        var covered = isAxisAligned ? PixelCentersBetween(from, to, toTarget) : BoundsOf(from, to, toTarget);
        var area = SKRectI.Ceiling(SKRect.Intersect(canvas.DeviceClipBounds, covered), outwards: !isAxisAligned);
        if (area.Width <= 0 || area.Height <= 0 || !Matrix3x2.Invert(toTarget, out var toSheet)) return;

        toSheet *= Matrix3x2.CreateTranslation(-from)
            * Matrix3x2.CreateScale((last - first) / (to - from))
            * Matrix3x2.CreateTranslation(first);
        var part = SKRect.Intersect(new SKRect(first.X, first.Y, last.X, last.Y).Standardized, new SKRect(0, 0, sheet.Width, sheet.Height));
        // Only the target area decides where neighbours meet: if the part did, too, both might leave out the pixels of their common edge.
        if (isAxisAligned) part.Inflate(RoundingError, RoundingError);

        var view = new SheetView(sheet.Pixmap, part, toSheet, area, tint, Grey);
        canvas.DrawPixels(bands!.Views.Add(view), area.Left, area.Top);
        DrawCalls++;
    }

    static SKRect BoundsOf(Vector2 from, Vector2 to, in Matrix3x2 toTarget)
    {
        var covered = Box.Around([from, to]).Transform(toTarget);
        return new SKRect(covered.X, covered.Y, covered.Right, covered.Top);
    }

    /// <summary>
    /// Returns an area that, rounded up, runs from the first pixel whose centre lies between two corners to the first one after them.
    /// </summary>
    static SKRect PixelCentersBetween(Vector2 from, Vector2 to, in Matrix3x2 toTarget)
    {
        var scale = new Vector2(toTarget.M11, toTarget.M22);
        var toCenter = toTarget.Translation - new Vector2(SheetSampler.PixelCenter);
        from = from * scale + toCenter;
        to = to * scale + toCenter;
        return new SKRect(from.X, from.Y, to.X, to.Y).Standardized;
    }
}
