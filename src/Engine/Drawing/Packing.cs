using SkiaSharp;

namespace Engine;

/// <summary>Packs rectangles onto a sheet: each goes to the lowest position on top of those already there (a skyline packer).</summary>
sealed class Packing(int width, int height)
{
    /// <summary>The skyline from left to right: where each level part begins, and how high it is.</summary>
    readonly List<(int X, int Y)> skyline = [(0, 0)];

    /// <summary>Adds a rectangle and returns its corner nearest to the origin, or null if there is no room left.</summary>
    public SKPointI? Add(int itemWidth, int itemHeight)
    {
        SKPointI? best = null;
        for (var i = 0; i < skyline.Count && skyline[i].X + itemWidth <= width; i++)
        {
            var y = HighestUnder(i, itemWidth);
            if (y + itemHeight <= height && (best == null || y < best.Value.Y)) best = new SKPointI(skyline[i].X, y);
        }
        if (best is { } corner) Cover(corner.X, itemWidth, corner.Y + itemHeight);
        return best;
    }

    /// <summary>Returns how high the skyline is below an item that begins with the given level.</summary>
    int HighestUnder(int first, int itemWidth)
    {
        var highest = 0;
        var end = skyline[first].X + itemWidth;
        for (var i = first; i < skyline.Count && skyline[i].X < end; i++) highest = Math.Max(highest, skyline[i].Y);
        return highest;
    }

    /// <summary>Raises the skyline to the top of an item.</summary>
    void Cover(int x, int itemWidth, int top)
    {
        var first = skyline.FindIndex(t => t.X == x);
        var next = first;
        while (next < skyline.Count && skyline[next].X < x + itemWidth) next++;
        var lastY = skyline[next - 1].Y;
        var endsLevel = next < skyline.Count ? skyline[next].X == x + itemWidth : x + itemWidth == width;
        skyline.RemoveRange(first, next - first);
        // The rest of a level that is only partly covered stays.
        if (!endsLevel) skyline.Insert(first, (x + itemWidth, lastY));
        skyline.Insert(first, (x, top));
    }
}
