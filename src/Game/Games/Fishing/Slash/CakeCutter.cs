namespace Fishing;

/// <summary>Cuts a sprite in two along a line, and shows the cake inside on both pieces.</summary>
static class CakeCutter
{
    const int Samples = 80;
    const float MinSolidAlpha = 0.5f, CutHalfLength = 3;

    /// <summary>Width of the cake inside as a fraction of its length.</summary>
    const float FaceWidth = 0.34f;

    /// <summary>Largest width of the cake inside in units.</summary>
    const float MaxFaceWidth = 0.5f;

    /// <summary>A crossed part that is shorter than this fraction of the longest is a fin, and shows no cake.</summary>
    const float MinFaceFraction = 0.5f;

    static readonly List<SliceRecord> cuts = [];
    static readonly List<(Vector2 Start, Vector2 End)> crossings = [];

    static int sortingOrder;

    /// <summary>Analyses a sprite in advance, so that its first cut doesn't cause a stutter.</summary>
    public static void Prepare(SceneObject target)
    {
        var sprite = target.Get<SpriteRenderer>().Sprite!;
        // The sprite keeps what it computes for these.
        if (sprite.Outline.Length > 0) sprite.AlphaAt(Vector2.Zero);
    }

    /// <summary>
    /// Cuts a sprite. Returns its pieces, the one to the left of <paramref name="direction"/> first, or null if nothing was cut.
    /// </summary>
    public static SliceRecord? Cut(SceneObject target, Vector2 position, Vector2 direction, Sprite inside)
    {
        var renderer = target.Get<SpriteRenderer>();
        // Each cut is drawn over the previous one and its inside.
        sortingOrder = (sortingOrder + 2) % 10000;
        renderer.SortingOrder = sortingOrder;
        var from = position - direction * CutHalfLength;
        var to = position + direction * CutHalfLength;
        FindCrossings(renderer, from, to);
        cuts.Clear();
        if (Slicer.Cut(from, to, target, cuts) == 0) return null;
        ShowInside(cuts[0].First, inside, renderer.SortingLayer);
        ShowInside(cuts[0].Second, inside, renderer.SortingLayer);
        return cuts[0];
    }

    static void ShowInside(SceneObject piece, Sprite inside, int layer)
    {
        piece.Get<Collider>().IsOn = false;
        foreach (var (start, end) in crossings)
        {
            if (piece.Get<PieceRenderer>().Covers((start + end) / 2)) AddFace(piece, start, end, inside, layer);
        }
    }

    /// <summary>Finds the parts of the line that run through the sprite; a tyre has two.</summary>
    static void FindCrossings(SpriteRenderer renderer, Vector2 from, Vector2 to)
    {
        crossings.Clear();
        var begin = -1;
        var longest = 0f;
        for (var i = 0; i <= Samples; i++)
        {
            var isSolid = i < Samples && IsSolid(renderer, At(i));
            if (isSolid && begin < 0) begin = i;
            if (isSolid || begin < 0) continue;
            crossings.Add((At(begin), At(i)));
            longest = MathF.Max(longest, Vector2.Distance(At(begin), At(i)));
            begin = -1;
        }
        crossings.RemoveAll(part => Vector2.Distance(part.Start, part.End) < MinFaceFraction * longest);

        Vector2 At(int sample) => Vector2.Lerp(from, to, sample / (float)Samples);
    }

    static bool IsSolid(SpriteRenderer renderer, Vector2 position)
    {
        var area = renderer.LocalBounds;
        var local = renderer.Owner.FromWorld(position);
        return area.Contains(local)
            && renderer.Sprite!.AlphaAt(new Vector2((local.X - area.X) / area.Width, (local.Y - area.Y) / area.Height)) > MinSolidAlpha;
    }

    static void AddFace(SceneObject piece, Vector2 start, Vector2 end, Sprite inside, int layer)
    {
        var edge = end - start;
        var face = new SceneObject("Inside", piece) { Position = (start + end) / 2, Rotation = Angles.Of(edge) - 90 };
        var length = edge.Length() / MathF.Abs(piece.WorldScale.Y);
        face.Add(new SpriteRenderer
        {
            Sprite = inside,
            Size = new Vector2(MathF.Min(length * FaceWidth, MaxFaceWidth), length),
            SortingLayer = layer,
            SortingOrder = sortingOrder + 1,
        });
    }
}
