using SkiaSharp;

namespace Engine;

/// <summary>Packs rectangles onto a sheet: each goes to the lowest position on top of those already there (a skyline packer).</summary>
sealed class Packing(int width, int height)
{
    /// <summary>The skyline from left to right: where each level part begins, and how high it is.</summary>
    readonly List<(int X, int Y)> tops = [(0, 0)];

    /// <summary>Adds a rectangle and returns its corner nearest to the origin, or null if there is no room left.</summary>
    public SKPointI? Add(int wide, int high)
    {
        SKPointI? best = null;
        for (var i = 0; i < tops.Count && tops[i].X + wide <= width; i++)
        {
            var y = HighestAbove(i, wide);
            if (y + high <= height && (best == null || y < best.Value.Y)) best = new SKPointI(tops[i].X, y);
        }
        if (best is { } corner) Cover(corner.X, wide, corner.Y + high);
        return best;
    }

    int HighestAbove(int first, int wide)
    {
        var (highest, end) = (0, tops[first].X + wide);
        for (var i = first; i < tops.Count && tops[i].X < end; i++) highest = Math.Max(highest, tops[i].Y);
        return highest;
    }

    void Cover(int x, int wide, int top)
    {
        var first = tops.FindIndex(t => t.X == x);
        var next = first;
        while (next < tops.Count && tops[next].X < x + wide) next++;
        var right = tops[next - 1].Y;
        var endsLevel = next < tops.Count ? tops[next].X == x + wide : x + wide == width;
        tops.RemoveRange(first, next - first);
        if (!endsLevel) tops.Insert(first, (x + wide, right));
        tops.Insert(first, (x, top));
    }
}
