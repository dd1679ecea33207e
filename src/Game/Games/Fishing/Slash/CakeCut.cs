namespace Fishing;

/// <summary>Cuts a drawing in two along a line, and shows the cake inside on both pieces.</summary>
static class CakeCut
{
    const int Samples = 80;
    const float Solid = 0.5f, Through = 3, FaceWidth = 0.34f, WidestFace = 0.5f;

    /// <summary>A crossed part that is shorter than this fraction of the longest is a fin, and shows no cake.</summary>
    const float ShortestFace = 0.5f;

    static readonly List<SliceRecord> cuts = [];
    static readonly List<(Vector2 Start, Vector2 End)> crossed = [];

    static int number;

    /// <summary>Analyses a drawing in advance, so that its first cut doesn't cause a stutter.</summary>
    public static void Prepare(SceneObject drawing)
    {
        var picture = drawing.Get<SpriteRenderer>()!.Sprite!;
        if (picture.Outline.Length > 0) picture.AlphaAt(Vector2.Zero);
    }

    /// <summary>Cuts a drawing. Returns its pieces, the one to the left of <paramref name="way"/> first, or null if there was nothing to cut.</summary>
    public static SliceRecord? Along(SceneObject drawing, Vector2 place, Vector2 way, Sprite inside)
    {
        var picture = drawing.Get<SpriteRenderer>()!;
        // Each cut is drawn over the previous one and its inside.
        picture.SortingOrder = number = (number + 2) % 10000;
        var (from, to) = (place - way * Through, place + way * Through);
        FindCrossed(picture, from, to);
        cuts.Clear();
        if (Slicer.Cut(from, to, drawing, cuts) == 0) return null;
        foreach (var piece in (SceneObject[])[cuts[0].First, cuts[0].Second])
        {
            piece.Get<Collider>()!.IsOn = false;
            foreach (var (start, end) in crossed)
                if (piece.Get<PieceRenderer>()!.Reaches((start + end) / 2))
                    AddFace(piece, start, end, inside, picture.SortingLayer);
        }
        return cuts[0];
    }

    /// <summary>Finds the parts of the line that run through the picture; a tyre has two.</summary>
    static void FindCrossed(SpriteRenderer picture, Vector2 from, Vector2 to)
    {
        crossed.Clear();
        var (begin, longest) = (-1, 0f);
        for (var i = 0; i <= Samples; i++)
        {
            var isSolid = i < Samples && IsSolid(picture, At(i));
            if (isSolid && begin < 0) begin = i;
            if (isSolid || begin < 0) continue;
            crossed.Add((At(begin), At(i)));
            longest = MathF.Max(longest, Vector2.Distance(At(begin), At(i)));
            begin = -1;
        }
        crossed.RemoveAll(part => Vector2.Distance(part.Start, part.End) < ShortestFace * longest);

        Vector2 At(int sample) => Vector2.Lerp(from, to, sample / (float)Samples);
    }

    static bool IsSolid(SpriteRenderer picture, Vector2 place)
    {
        var (area, local) = (picture.LocalBounds, picture.Owner.FromWorld(place));
        return area.Contains(local) && picture.Sprite!.AlphaAt(new Vector2((local.X - area.X) / area.Width, (local.Y - area.Y) / area.Height)) > Solid;
    }

    static void AddFace(SceneObject piece, Vector2 start, Vector2 end, Sprite inside, int layer)
    {
        var way = end - start;
        var face = new SceneObject("Inside", piece) { Position = (start + end) / 2, Rotation = Angles.Of(way) - 90 };
        var length = way.Length() / MathF.Abs(piece.WorldScale.Y);
        face.Add<SpriteRenderer>(r => (r.Sprite, r.Size, r.SortingLayer, r.SortingOrder) = (inside, new Vector2(MathF.Min(length * FaceWidth, WidestFace), length), layer, number + 1));
    }
}
