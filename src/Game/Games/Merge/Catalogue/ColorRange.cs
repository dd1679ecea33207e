namespace Merge;

/// <summary>A range of colours for particles.</summary>
public readonly record struct ColorRange(Color From, Color To)
{
    public ColorRange(Color color) : this(color, color) { }
}
