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
    public bool IsDone { get; internal set; }
    public Action? OnComplete { get; set; }
}
