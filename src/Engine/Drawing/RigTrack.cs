namespace Engine;

/// <summary>One animation that plays, or waits to play, on a track of a figure.</summary>
public sealed class RigTrack
{
    public required string Animation { get; init; }
    public bool Loop { get; init; }
    public float Speed { get; set; } = 1;

    /// <summary>Seconds over which it takes over from what played before.</summary>
    public float Mix { get; set; }

    public float Time { get; internal set; }

    /// <summary>Whether it reached its end and holds its last picture, or was replaced.</summary>
    public bool IsDone { get; internal set; }

    /// <summary>Called when a pass ends.</summary>
    public Action? OnComplete { get; set; }

    /// <summary>Seconds since it began, whatever its passes.</summary>
    internal float Age;

    /// <summary>Seconds until it begins; null waits for the end of what plays before it.</summary>
    internal float? Delay;
}
