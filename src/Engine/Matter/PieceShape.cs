namespace Engine;

/// <summary>The part of a sprite inside a convex outline, and where it was cut.</summary>
/// <param name="toTexture">Transforms from the shape's space to fractions of the whole sprite's size, from its lower left.</param>
sealed class PieceShape(Sprite? sprite, Vector2[] corners, Matrix3x2 toTexture, (Vector2 From, Vector2 To)[] cuts)
{
    const int CutSamples = 96, DepthSamples = 16;
    const float VisibleAlpha = 0.4f;

    public static readonly PieceShape None = new(null, [], Matrix3x2.Identity, []);

    public Sprite? Sprite => sprite;
    public Vector2[] Corners => corners;

    /// <summary>Positions of the corners in the sprite, as fractions of its size.</summary>
    public Vector2[] TextureCoordinates { get; } = Array.ConvertAll(corners, corner => Vector2.Transform(corner, toTexture));
    public (Vector2 From, Vector2 To)[] Cuts => cuts;
    public ushort[] Indices { get; } = Fan(corners.Length);

    public static PieceShape Of(SpriteRenderer renderer)
    {
        var area = renderer.LocalBounds;
        var toPicture = Matrix3x2.CreateTranslation(-area.X, -area.Y) * Matrix3x2.CreateScale(1 / area.Width, 1 / area.Height)
            * Matrix3x2.CreateScale(renderer.FlipX ? -1 : 1, renderer.FlipY ? -1 : 1, new Vector2(0.5f));
        Vector2[] corners = [new(area.X, area.Y), new(area.Right, area.Y), new(area.Right, area.Top), new(area.X, area.Top)];
        return new(renderer.Sprite, corners, toPicture, []);
    }

    /// <summary>Returns the same shape relative to another origin.</summary>
    public PieceShape RelativeTo(Vector2 origin) =>
        new(sprite, Array.ConvertAll(corners, p => p - origin), Matrix3x2.CreateTranslation(origin) * toTexture,
            Array.ConvertAll(cuts, cut => (cut.From - origin, cut.To - origin)));

    /// <summary>Returns the part to the left of a line.</summary>
    public PieceShape LeftOf(Vector2 from, Vector2 to)
    {
        var points = new List<Vector2>();
        var crossings = new List<Vector2>();
        Clipping.LeftOf(corners, from, to, (a, b, t) =>
        {
            points.Add(Vector2.Lerp(corners[a], corners[b], t));
            if (t > 0) crossings.Add(points[^1]);
        });
        var lines = new List<(Vector2, Vector2)>();
        foreach (var (start, end) in cuts)
        {
            if (Clipping.LeftOf(start, end, from, to) is { } clipped)
                lines.Add(clipped);
        }
        if (crossings.Count == 2) AddCut(crossings[0], crossings[1], lines);
        return new(sprite, [.. points], toTexture, [.. lines]);
    }

    /// <summary>
    /// Removes splinters where the cut only grazed the sprite, such as the tip of a fin: they would float beside the piece.
    /// </summary>
    public PieceShape WithoutSplinters(Vector2 from, Vector2 to, float thickness)
    {
        var direction = Vector2.Normalize(to - from);
        var inwards = new Vector2(-direction.Y, direction.X);
        return WithoutSplinter(from, direction, inwards, thickness).WithoutSplinter(from, -direction, inwards, thickness);
    }

    /// <summary>
    /// Follows the cut to where the sprite is thicker than a splinter, and removes whatever a gap separates from that part.
    /// </summary>
    PieceShape WithoutSplinter(Vector2 cut, Vector2 direction, Vector2 inwards, float thickness)
    {
        if (corners.Length == 0) return this;
        var begin = corners.Min(Along);
        var end = corners.Max(Along);
        var depth = corners.Max(p => Vector2.Dot(p - cut, inwards));
        var hasSplinter = false;
        Vector2? gap = null;
        for (var i = 0; i < CutSamples; i++)
        {
            var point = cut + direction * float.Lerp(begin, end, (i + 0.5f) / CutSamples);
            if (IsThickAt(point))
                return gap is { } splitPoint ? LeftOf(splitPoint, splitPoint + new Vector2(direction.Y, -direction.X)) : this;
            if (IsVisible(point)) hasSplinter = true;
            else if (hasSplinter) gap = point;
        }
        return this;

        float Along(Vector2 corner) => Vector2.Dot(corner - cut, direction);

        bool IsThickAt(Vector2 point)
        {
            for (var distance = thickness; distance < depth; distance += depth / DepthSamples)
            {
                if (IsVisible(point + inwards * distance))
                    return true;
            }
            return false;
        }
    }

    /// <summary>Adds a cut only where the sprite is visible.</summary>
    void AddCut(Vector2 from, Vector2 to, List<(Vector2, Vector2)> lines)
    {
        int? start = null;
        for (var i = 0; i <= CutSamples; i++)
        {
            var isVisible = i < CutSamples && IsVisible(Vector2.Lerp(from, to, (i + 0.5f) / CutSamples));
            if (isVisible)
            {
                start ??= i;
            }
            else if (start is { } first)
            {
                lines.Add((Vector2.Lerp(from, to, (float)first / CutSamples), Vector2.Lerp(from, to, (float)i / CutSamples)));
                start = null;
            }
        }
    }

    bool IsVisible(Vector2 point) =>
        Outlines.Contains(corners, point) && sprite!.AlphaAt(Vector2.Transform(point, toTexture)) > VisibleAlpha;

    static ushort[] Fan(int corners)
    {
        var indices = new ushort[Math.Max(0, 3 * (corners - 2))];
        for (var i = 0; i < indices.Length / 3; i++)
        {
            indices[3 * i] = 0;
            indices[3 * i + 1] = (ushort)(i + 1);
            indices[3 * i + 2] = (ushort)(i + 2);
        }
        return indices;
    }
}
