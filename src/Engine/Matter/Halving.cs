namespace Engine;

/// <summary>Clips shapes to the left side of a line.</summary>
static class Halving
{
    /// <summary>Reports the corners of the clipped outline, each as a fraction of the way from one old corner to another.</summary>
    public static void LeftOf(ReadOnlySpan<Vector2> outline, Vector2 from, Vector2 to, Action<int, int, float> corner)
    {
        for (var i = 0; i < outline.Length; i++)
        {
            var next = (i + 1) % outline.Length;
            var (here, there) = (Side(outline[i], from, to), Side(outline[next], from, to));
            if (here >= 0) corner(i, i, 0);
            if (here * there < 0) corner(i, next, here / (here - there));
        }
    }

    public static Vector2[] LeftOf(Vector2[] outline, Vector2 from, Vector2 to)
    {
        var kept = new List<Vector2>();
        LeftOf(outline, from, to, (a, b, share) => kept.Add(Vector2.Lerp(outline[a], outline[b], share)));
        return [.. kept];
    }

    public static (Vector2 From, Vector2 To)? LeftOf(Vector2 start, Vector2 end, Vector2 from, Vector2 to)
    {
        var (here, there) = (Side(start, from, to), Side(end, from, to));
        if (here <= 0 && there <= 0) return null;
        var border = here * there < 0 ? Vector2.Lerp(start, end, here / (here - there)) : start;
        return (here < 0 ? border : start, there < 0 ? border : end);
    }

    /// <summary>Positive to the left of the line.</summary>
    static float Side(Vector2 point, Vector2 from, Vector2 to) => Outlines.Cross(to - from, point - from);
}
