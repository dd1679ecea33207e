using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

// Without a graphics card, Skia takes many times as long for pictures that aren't copied as they are.
sealed partial class CanvasPainter
{
    /// <summary>So many stay in the processor's cache until Skia draws them. It draws nothing as wide.</summary>
    const int PixelsAtOnce = 1 << 15;

    /// <summary>What follows the last pixel is room for a whole vector.</summary>
    const int Room = 3;

    readonly uint[] rows = GC.AllocateArray<uint>(PixelsAtOnce + Room, pinned: true);
    readonly SKPixmap strip = new();

    /// <summary>Lays an area of a sheet over one of the space.</summary>
    void DrawInRows(AtlasSheet sheet, Vector2 first, Vector2 last, Vector2 from, Vector2 to, in Matrix3x2 toTarget, Color tint)
    {
        Place(Matrix3x2.Identity);
        var covered = Box.Around([from, to]).Transform(toTarget);
        var area = SKRectI.Ceiling(SKRect.Intersect(canvas.DeviceClipBounds, new SKRect(covered.X, covered.Y, covered.Right, covered.Top)), outwards: true);
        if (area.Width is <= 0 or > PixelsAtOnce || area.Height <= 0 || !Matrix3x2.Invert(toTarget, out var toSheet)) return;
        toSheet *= Matrix3x2.CreateTranslation(-from) * Matrix3x2.CreateScale((last - first) / (to - from)) * Matrix3x2.CreateTranslation(first);
        var part = SKRect.Intersect(new SKRect(first.X, first.Y, last.X, last.Y).Standardized, new SKRect(0, 0, sheet.Width, sheet.Height));
        var turntable = new Turntable(sheet.Pixmap, part, toSheet);
        for (int top = area.Top, height = PixelsAtOnce / area.Width; top < area.Bottom; top += height)
        {
            height = Math.Min(height, area.Bottom - top);
            for (var y = 0; y < height; y++) turntable.Fill(rows.AsSpan(y * area.Width, area.Width + 1), area.Left, top + y);
            if (Grey > 0 || tint != Color.White) PixelColors.Change(rows.AsSpan(0, area.Width * height + Room), tint, Grey);
            strip.Reset(new SKImageInfo(area.Width, height), Marshal.UnsafeAddrOfPinnedArrayElement(rows, 0), area.Width * sizeof(uint));
            canvas.DrawPixels(strip, area.Left, top);
        }
        DrawCalls++;
    }
}
