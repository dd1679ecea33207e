namespace Fishing;

/// <summary>Cuts a drawing in two along a line, and shows the cake inside on both pieces.</summary>
static class CakeCut
{
    const int Samples = 80;
    const float Solid = 0.5f, Through = 3, FaceWidth = 0.34f, WidestFace = 0.5f;

    /// <summary>Shorter than this share of the longest, a crossed part is a fin.</summary>
    const float ShortestFace = 0.5f;

    static readonly List<SliceRecord> cuts = [];
    static readonly List<(Vector2 Start, Vector2 End)> crossed = [];

    static int number;

    /// <summary>Measures a drawing beforehand, so that its first cut doesn't halt the blade.</summary>
    public static void Prepare(SceneObject drawing)
    {
        var picture = drawing.Get<SpriteRenderer>()!.Sprite!;
        if (picture.Outline.Length > 0) picture.AlphaAt(Vector2.Zero);
    }

    /// <summary>The piece on the left of the way first; none when there was nothing to cut.</summary>
    public static SliceRecord? Along(SceneObject drawing, Vector2 place, Vector2 way, Sprite inside)
    {
        var picture = drawing.Get<SpriteRenderer>()!;
        // Each cut lies over the one before, with its inside.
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

    /// <summary>The parts of the line that run through the picture; a tyre has two.</summary>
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
