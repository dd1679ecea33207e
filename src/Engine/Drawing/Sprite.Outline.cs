namespace Engine;

public sealed partial class Sprite
{
    const byte Opaque = 100;
    const int MostCorners = 8;

    Vector2[]? outline;

    /// <summary>Convex hull of the visible part, counterclockwise, in fractions of the picture's size from the lower left; for colliders that fit.</summary>
    public Vector2[] Outline => outline ??= FindOutline();

    /// <summary>Returns the same for the picture at its own size, relative to its pivot, in units.</summary>
    public Vector2[] OutlineInUnits(float pixelsPerUnit = 100) => Array.ConvertAll(Outline, share => (share - Pivot) * Size / pixelsPerUnit);

    Vector2[] FindOutline()
    {
        seen ??= Rasterised();
        var (width, height, edge) = (seen.Width, seen.Height, new List<Vector2>());
        var pixels = seen.GetPixelSpan();
        for (var y = 0; y < height; y++)
        {
            var (first, last) = (width, -1);
            for (var x = 0; x < width; x++)
                if (pixels[y * seen.RowBytes + x * 4 + 3] >= Opaque)
                    (first, last) = (Math.Min(first, x), x);
            if (last < 0) continue;
            foreach (var corner in (ReadOnlySpan<Vector2>)[new(first, y), new(first, y + 1), new(last + 1, y), new(last + 1, y + 1)])
                edge.Add(new Vector2(corner.X / width, 1 - corner.Y / height));
        }
        if (edge.Count == 0) return [Vector2.Zero, Vector2.UnitX, Vector2.One, Vector2.UnitY];
        var hull = Outlines.Around(edge);
        Outlines.Simplify(hull, MostCorners);
        return [.. hull];
    }
}
