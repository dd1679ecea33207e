namespace Engine;

public sealed partial class Sprite
{
    const byte MinAlpha = 100;
    const int MaxCorners = 8;

    Vector2[]? outline;

    /// <summary>
    /// Convex hull of the visible part, counter-clockwise, in fractions of the sprite's size from the lower left; for colliders that fit.
    /// </summary>
    public Vector2[] Outline => outline ??= FindOutline();

    /// <summary>Returns the outline of the sprite at its own size, relative to its pivot, in units.</summary>
    public Vector2[] OutlineInUnits(float pixelsPerUnit = 100) =>
        Array.ConvertAll(Outline, point => (point - Pivot) * Size / pixelsPerUnit);

    Vector2[] FindOutline()
    {
        thumbnail ??= Rasterize();
        var width = thumbnail.Width;
        var height = thumbnail.Height;
        var edge = new List<Vector2>();
        var pixels = thumbnail.GetPixelSpan();
        for (var y = 0; y < height; y++)
        {
            var first = width;
            var last = -1;
            for (var x = 0; x < width; x++)
                if (pixels[y * thumbnail.RowBytes + x * 4 + 3] >= MinAlpha)
                {
                    first = Math.Min(first, x);
                    last = x;
                }
            if (last < 0) continue;
            foreach (var corner in (ReadOnlySpan<Vector2>)[new(first, y), new(first, y + 1), new(last + 1, y), new(last + 1, y + 1)])
                edge.Add(new Vector2(corner.X / width, 1 - corner.Y / height));
        }
        if (edge.Count == 0) return [Vector2.Zero, Vector2.UnitX, Vector2.One, Vector2.UnitY];
        var hull = Outlines.ConvexHull(edge);
        Outlines.Simplify(hull, MaxCorners);
        return [.. hull];
    }
}
