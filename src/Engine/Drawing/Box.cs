namespace Engine;

/// <summary>An axis-aligned rectangle, by its lower left corner and size; y points up.</summary>
public readonly record struct Box(float X, float Y, float Width, float Height)
{
    public float Right => X + Width;
    public float Top => Y + Height;
    public Vector2 Size => new(Width, Height);
    public Vector2 Center => new(X + Width / 2, Y + Height / 2);

    public static Box Around(Vector2 center, Vector2 size) => new(center.X - size.X / 2, center.Y - size.Y / 2, size.X, size.Y);

    /// <summary>Returns the smallest box around some points; empty if there are none.</summary>
    public static Box Around(ReadOnlySpan<Vector2> points)
    {
        if (points.Length == 0) return default;
        var min = points[0];
        var max = points[0];
        foreach (var point in points)
        {
            min = Vector2.Min(min, point);
            max = Vector2.Max(max, point);
        }
        return new Box(min.X, min.Y, max.X - min.X, max.Y - min.Y);
    }

    public bool Contains(Vector2 p) => p.X >= X && p.X <= Right && p.Y >= Y && p.Y <= Top;
    public bool Overlaps(Box o) => X < o.Right && o.X < Right && Y < o.Top && o.Y < Top;

    /// <summary>Returns the intersection; without width or height if the boxes don't overlap.</summary>
    public Box Overlap(Box o)
    {
        var left = MathF.Max(X, o.X);
        var bottom = MathF.Max(Y, o.Y);
        return new Box(left, bottom, MathF.Max(0, MathF.Min(Right, o.Right) - left), MathF.Max(0, MathF.Min(Top, o.Top) - bottom));
    }

    /// <summary>Returns the smallest box around both.</summary>
    public Box Join(Box o)
    {
        var left = MathF.Min(X, o.X);
        var bottom = MathF.Min(Y, o.Y);
        return new Box(left, bottom, MathF.Max(Right, o.Right) - left, MathF.Max(Top, o.Top) - bottom);
    }

    public Box Grow(float by) => new(X - by, Y - by, Width + 2 * by, Height + 2 * by);

    /// <summary>Returns the axis-aligned box around this one after a transformation.</summary>
    public Box Transform(in Matrix3x2 matrix)
    {
        var a = Vector2.Transform(new(X, Y), matrix);
        var b = Vector2.Transform(new(Right, Y), matrix);
        var c = Vector2.Transform(new(X, Top), matrix);
        var d = Vector2.Transform(new(Right, Top), matrix);
        var min = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d));
        var max = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        return new Box(min.X, min.Y, max.X - min.X, max.Y - min.Y);
    }
}
