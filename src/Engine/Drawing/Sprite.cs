namespace Engine;

/// <summary>Widths of the edges that keep their shape when a sprite is stretched, in its own pixels.</summary>
public readonly record struct Border(float Left, float Bottom, float Right, float Top)
{
    public static Border All(float width) => new(width, width, width, width);
    public bool IsEmpty => Left == 0 && Bottom == 0 && Right == 0 && Top == 0;
}

/// <summary>An image that can be drawn at any size; get it from <see cref="Assets.Sprite"/>.</summary>
public sealed partial class Sprite
{
    public string Path { get; }

    /// <summary>Size in reference pixels.</summary>
    public Vector2 Size { get; }

    public Border Border { get; init; }

    /// <summary>The point at the object's position, as a fraction of the size.</summary>
    public Vector2 Pivot { get; init; } = new(0.5f);

    public override string ToString() => Path;
}
