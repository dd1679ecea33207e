namespace PimbrelJump;

/// <summary>
/// Parameters of a randomly generated pacing list: sets of slices that are due at even intervals and start a random time earlier.
/// </summary>
public sealed class BasicIndex
{
    /// <summary>How often the set is played.</summary>
    public float numberOfSet;

    /// <summary>Slices per set.</summary>
    public int quantity;

    /// <summary>Duration of a set, in seconds.</summary>
    public float totalTime;

    /// <summary>The least time that a slice starts before it is due, in seconds.</summary>
    public float min;

    /// <summary>The most time that a slice starts before it is due, in seconds.</summary>
    public float max;

    /// <summary>Not used.</summary>
    public float reduceTime;
}
