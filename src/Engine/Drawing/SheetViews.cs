using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Pixels of all transformed and tinted sprites of a frame; each row of them is computed only when that part of the target is drawn.
/// </summary>
sealed class SheetViews
{
    readonly SKPixmap pixmap = new();
    readonly List<Entry> entries = [];
    uint[] pixels = [];
    int used;

    /// <summary>Reserves pixels for a sprite. The returned object is reused by the next call.</summary>
    public SKPixmap Add(in SheetView view)
    {
        var size = view.Stride * view.Area.Height;
        // Earlier sprites keep the old array until the frame is drawn.
        if (used + size > pixels.Length)
        {
            pixels = GC.AllocateUninitializedArray<uint>(Math.Max(2 * pixels.Length, size), pinned: true);
            used = 0;
        }
        entries.Add(new Entry(view, pixels, used));
        var address = Marshal.UnsafeAddrOfPinnedArrayElement(pixels, used);
        pixmap.Reset(new SKImageInfo(view.Area.Width, view.Area.Height), address, view.Stride * sizeof(uint));
        used += size;
        return pixmap;
    }

    /// <summary>Computes the pixels in some rows of the target.</summary>
    public void Fill(int top, int bottom)
    {
        foreach (ref readonly var entry in CollectionsMarshal.AsSpan(entries))
        {
            var area = entry.View.Area;
            var stride = entry.View.Stride;
            var first = Math.Max(top - area.Top, 0);
            var end = Math.Min(bottom - area.Top, area.Height);
            if (first < end) entry.View.Fill(entry.Pixels.AsSpan(entry.Start + first * stride, (end - first) * stride), first);
        }
    }

    public void Clear()
    {
        entries.Clear();
        used = 0;
    }

    readonly record struct Entry(SheetView View, uint[] Pixels, int Start);
}
