/// <summary>A quadrilateral with one corner in each direction, like a diamond.</summary>
public struct Quadrangle
{
    public Vector2 up, down, left, right;

    public Quadrangle(Vector2 center)
        : this(center + Vector2.UnitY, center - Vector2.UnitY, center - Vector2.UnitX, center + Vector2.UnitX) { }

    public Quadrangle(Vector2 up, Vector2 down, Vector2 left, Vector2 right)
    {
        this.up = up;
        this.down = down;
        this.left = left;
        this.right = right;
    }

    /// <summary>Returns whether rays from a point hit the border in all four directions.</summary>
    public readonly bool IsContains(Vector2 point) =>
        CheckLineIntersectWithShape(point, point with { Y = float.MaxValue })
        && CheckLineIntersectWithShape(point, point with { X = float.MaxValue })
        && CheckLineIntersectWithShape(point, point with { Y = float.MinValue })
        && CheckLineIntersectWithShape(point, point with { X = float.MinValue });

    /// <summary>Always returns false: only points and lines can be tested, not whole areas.</summary>
    public readonly bool IsIntersect(Quadrangle bounds) => false;

    public readonly bool CheckLineIntersectWithShape(Vector2 from, Vector2 to) =>
        LineSegmentsIntersect(from, to, right, up)
        || LineSegmentsIntersect(from, to, up, left)
        || LineSegmentsIntersect(from, to, left, down)
        || LineSegmentsIntersect(from, to, down, right);

    /// <summary>Returns whether two segments cross. A line through a corner crosses only one of the two sides that meet there.</summary>
    public static bool LineSegmentsIntersect(Vector2 a1, Vector2 a2, Vector2 b1, Vector2 b2) =>
        TurnsLeft(a1, b1, b2) != TurnsLeft(a2, b1, b2) && TurnsLeft(a1, a2, b1) != TurnsLeft(a1, a2, b2);

    // Double precision, as rays end at the largest float.
    static bool TurnsLeft(Vector2 a, Vector2 b, Vector2 c) =>
        ((double)b.X - a.X) * ((double)c.Y - a.Y) - ((double)b.Y - a.Y) * ((double)c.X - a.X) > 0;
}
