namespace Engine;

/// <summary>Arithmetic on closed outlines whose corners run counter-clockwise.</summary>
static class Outlines
{
    /// <summary>Returns the convex hull of some points; their list is reordered.</summary>
    public static List<Vector2> ConvexHull(List<Vector2> points)
    {
        points.Sort(static (a, b) => a.X != b.X ? a.X.CompareTo(b.X) : a.Y.CompareTo(b.Y));
        var hull = new List<Vector2>();
        AddHalf();
        points.Reverse();
        AddHalf();
        return hull;

        void AddHalf()
        {
            var start = hull.Count;
            foreach (var point in points)
            {
                while (hull.Count >= start + 2 && Turn(hull[^2], hull[^1], point) <= 0) hull.RemoveAt(hull.Count - 1);
                hull.Add(point);
            }
            hull.RemoveAt(hull.Count - 1);
        }
    }

    /// <summary>Reduces the number of corners by repeatedly removing the one that changes the area least.</summary>
    public static void Simplify(List<Vector2> outline, int maxCorners)
    {
        while (outline.Count > maxCorners)
        {
            var leastImportant = 0;
            var smallestLoss = float.MaxValue;
            for (var i = 0; i < outline.Count; i++)
            {
                var previous = outline[(i + outline.Count - 1) % outline.Count];
                var next = outline[(i + 1) % outline.Count];
                var lostArea = MathF.Abs(Turn(previous, outline[i], next));
                if (lostArea < smallestLoss)
                {
                    leastImportant = i;
                    smallestLoss = lostArea;
                }
            }
            outline.RemoveAt(leastImportant);
        }
    }

    public static float Area(ReadOnlySpan<Vector2> outline)
    {
        var area = 0f;
        for (var i = 0; i < outline.Length; i++) area += Cross(outline[i], outline[(i + 1) % outline.Length]);
        return area / 2;
    }

    /// <summary>Returns whether a point lies inside a convex outline, or on its edge.</summary>
    public static bool Contains(ReadOnlySpan<Vector2> outline, Vector2 point)
    {
        const float tolerance = 1e-4f;
        for (var i = 0; i < outline.Length; i++)
        {
            if (Turn(outline[i], outline[(i + 1) % outline.Length], point) < -tolerance)
                return false;
        }
        return true;
    }

    /// <summary>Returns the centre of mass.</summary>
    public static Vector2 Centroid(ReadOnlySpan<Vector2> outline)
    {
        var sum = Vector2.Zero;
        var area = 0f;
        // Relative to the first corner, or small outlines far from the origin would lose precision.
        var first = outline[0];
        for (var i = 1; i < outline.Length - 1; i++)
        {
            var a = outline[i] - first;
            var b = outline[i + 1] - first;
            var part = Cross(a, b);
            sum += (a + b) / 3 * part;
            area += part;
        }
        return area == 0 ? first : first + sum / area;
    }

    /// <summary>Returns a positive number if the path from a through b to c turns left.</summary>
    static float Turn(Vector2 a, Vector2 b, Vector2 c) => Cross(b - a, c - a);

    public static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
