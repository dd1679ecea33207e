namespace Engine;

/// <summary>Clips shapes to the left side of a line.</summary>
static class Clipping
{
    /// <summary>
    /// Calls <paramref name="addCorner"/> for each corner of the clipped outline, with the indices of two old corners
    /// and the fraction of the way from the first to the second.
    /// </summary>
    public static void LeftOf(ReadOnlySpan<Vector2> outline, Vector2 from, Vector2 to, Action<int, int, float> addCorner)
    {
        for (var i = 0; i < outline.Length; i++)
        {
            var next = (i + 1) % outline.Length;
            var side = Side(outline[i], from, to);
            var nextSide = Side(outline[next], from, to);
            if (side >= 0) addCorner(i, i, 0);
            if (side * nextSide < 0) addCorner(i, next, side / (side - nextSide));
        }
    }

    /// <summary>Returns the part of an outline to the left of a line.</summary>
    public static Vector2[] LeftOf(Vector2[] outline, Vector2 from, Vector2 to)
    {
        var clipped = new List<Vector2>();
        LeftOf(outline, from, to, (a, b, t) => clipped.Add(Vector2.Lerp(outline[a], outline[b], t)));
        return [.. clipped];
    }

    /// <summary>Returns the part of a line segment to the left of a line, or null if there is none.</summary>
    public static (Vector2 From, Vector2 To)? LeftOf(Vector2 start, Vector2 end, Vector2 from, Vector2 to)
    {
        var side = Side(start, from, to);
        var nextSide = Side(end, from, to);
        if (side <= 0 && nextSide <= 0) return null;
        var crossing = side * nextSide < 0 ? Vector2.Lerp(start, end, side / (side - nextSide)) : start;
        return (side < 0 ? crossing : start, nextSide < 0 ? crossing : end);
    }

    /// <summary>Returns a positive number if the point is to the left of the line.</summary>
    static float Side(Vector2 point, Vector2 from, Vector2 to) => Outlines.Cross(to - from, point - from);
}
