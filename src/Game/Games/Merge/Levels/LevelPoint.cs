namespace Merge;

/// <summary>A position as stored in level files.</summary>
public struct LevelPoint
{
    public float x, y, z;

    public static implicit operator Vector2(LevelPoint point) => new(point.x, point.y);
    public static implicit operator LevelPoint(Vector2 position) => new() { x = position.X, y = position.Y };
}
