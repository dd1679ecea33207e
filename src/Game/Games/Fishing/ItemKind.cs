namespace Fishing;

/// <summary>One kind of thing that drifts in the sea: its drawing, how it swims, and what it is worth.</summary>
public sealed record ItemKind(string Picture, string Tag, float Width, float Height)
{
    /// <summary>The name that a mission knows it by; its drawing's name for most.</summary>
    public string Name { get; init; } = Picture;

    /// <summary>What splashes out of it: a "juice-" drawing.</summary>
    public string Juice { get; init; } = "pink";
    public float Mass { get; init; } = 1;
    public int Points { get; init; } = 100;

    /// <summary>Units a second.</summary>
    public float Speed { get; init; } = 1;

    /// <summary>Seconds of rest where it wanted to go.</summary>
    public float Rest { get; init; }

    /// <summary>The highest and the lowest place where it swims.</summary>
    public (float Top, float Bottom) Depth { get; init; }

    /// <summary>How much it keeps to its own kind; 0 swims alone.</summary>
    public float Company { get; init; }

    /// <summary>A figure that swims; else a still picture that drifts.</summary>
    public bool IsAlive => Tag == Tags.Fish;
}
