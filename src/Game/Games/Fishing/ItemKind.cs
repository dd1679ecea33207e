namespace Fishing;

/// <summary>A kind of item in the sea: its artwork, how it swims, and what it is worth.</summary>
public sealed record ItemKind(string Picture, string Tag, float Width, float Height)
{
    /// <summary>The name that missions refer to; for most kinds, the artwork's name.</summary>
    public string Name { get; init; } = Picture;

    /// <summary>Name of the juice sprite shown when the item is cut, without its "juice-" prefix.</summary>
    public string Juice { get; init; } = "pink";
    public float Mass { get; init; } = 1;
    public int Points { get; init; } = 100;

    /// <summary>Units a second.</summary>
    public float Speed { get; init; } = 1;

    /// <summary>Seconds for which it rests at each position that it has reached.</summary>
    public float Rest { get; init; }

    /// <summary>The highest and the lowest Y at which it swims.</summary>
    public (float Top, float Bottom) Depth { get; init; }

    /// <summary>How closely it keeps to its own kind; at 0 it swims alone.</summary>
    public float Schooling { get; init; }

    /// <summary>Whether the item is an animated figure that swims, rather than a still sprite that drifts.</summary>
    public bool IsAlive => Tag == Tags.Fish;
}
