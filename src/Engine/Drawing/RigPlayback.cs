namespace Engine;

/// <summary>One animation that plays, or waits to play, on a track of a figure.</summary>
public sealed class RigPlayback
{
    /// <summary>Seconds since it began, over all loops.</summary>
    internal float Age;

    /// <summary>Seconds until it begins; null waits for the end of the animation before it.</summary>
    internal float? Delay;

    public required string Animation { get; init; }
    public bool Loop { get; init; }
    public float Speed { get; set; } = 1;

    /// <summary>Seconds over which it fades in from what played before.</summary>
    public float Mix { get; set; }

    /// <summary>The current position in the animation, in seconds.</summary>
    public float Time { get; internal set; }

    /// <summary>Whether it has reached its end and holds its last frame, or was replaced.</summary>
    public bool IsDone { get; internal set; }

    /// <summary>Called when the animation ends or loops.</summary>
    public Action? OnComplete { get; set; }
}
