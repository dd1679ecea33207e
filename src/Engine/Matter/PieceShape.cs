namespace Engine;

/// <summary>The part of a picture that lies within an outline without dents, and where it was cut.</summary>
sealed class PieceShape(Sprite? sprite, Vector2[] corners, Vector2[] textureCoordinates, (Vector2 From, Vector2 To)[] cuts)
{
    const int CutSamples = 96;
    const float Seen = 0.4f;

    public static readonly PieceShape None = new(null, [], [], []);

    public Sprite? Sprite => sprite;
    public Vector2[] Corners => corners;

    /// <summary>Where the corners lie in the picture, in shares of its size from the lower left.</summary>
    public Vector2[] TextureCoordinates => textureCoordinates;
    public (Vector2 From, Vector2 To)[] Cuts => cuts;
    public ushort[] Indices { get; } = Fan(corners.Length);

    public static PieceShape Of(SpriteRenderer renderer)
    {
        var area = renderer.LocalBounds;
        var (left, right) = renderer.FlipX ? (1f, 0f) : (0f, 1f);
        var (bottom, top) = renderer.FlipY ? (1f, 0f) : (0f, 1f);
        return new(renderer.Sprite, [new(area.X, area.Y), new(area.Right, area.Y), new(area.Right, area.Top), new(area.X, area.Top)],
            [new(left, bottom), new(right, bottom), new(right, top), new(left, top)], []);
    }

    /// <summary>What lies to the left of a line, seen from another middle.</summary>
    public PieceShape LeftOf(Vector2 from, Vector2 to, Vector2 middle)
    {
        var (places, inPicture) = (new List<Vector2>(), new List<Vector2>());
        var edge = new List<int>();
        Halving.LeftOf(corners, from, to, (a, b, share) =>
        {
            if (share > 0) edge.Add(places.Count);
            places.Add(Vector2.Lerp(corners[a], corners[b], share));
            inPicture.Add(Vector2.Lerp(textureCoordinates[a], textureCoordinates[b], share));
        });
        var lines = new List<(Vector2, Vector2)>();
        foreach (var (start, end) in cuts)
            if (Halving.LeftOf(start, end, from, to) is { } kept)
                lines.Add((kept.From - middle, kept.To - middle));
        if (edge.Count == 2) AddCut(places[edge[0]] - middle, places[edge[1]] - middle, inPicture[edge[0]], inPicture[edge[1]], lines);
        return new(sprite, [.. places.Select(p => p - middle)], [.. inPicture], [.. lines]);
    }

    /// <summary>A cut is seen only where there is something to see.</summary>
    void AddCut(Vector2 from, Vector2 to, Vector2 shareFrom, Vector2 shareTo, List<(Vector2, Vector2)> lines)
    {
        int? start = null;
        for (var i = 0; i <= CutSamples; i++)
        {
            var isSeen = i < CutSamples && sprite!.AlphaAt(Vector2.Lerp(shareFrom, shareTo, (i + 0.5f) / CutSamples)) > Seen;
            if (isSeen) start ??= i;
            else if (start is { } first)
            {
                lines.Add((Vector2.Lerp(from, to, (float)first / CutSamples), Vector2.Lerp(from, to, (float)i / CutSamples)));
                start = null;
            }
        }
    }

    static ushort[] Fan(int corners)
    {
        var indices = new ushort[Math.Max(0, 3 * (corners - 2))];
        for (var i = 0; i < indices.Length / 3; i++) (indices[3 * i], indices[3 * i + 1], indices[3 * i + 2]) = (0, (ushort)(i + 1), (ushort)(i + 2));
        return indices;
    }
}
