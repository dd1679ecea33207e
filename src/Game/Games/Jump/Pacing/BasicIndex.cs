namespace PimbrelJump;

/// <summary>
/// Parameters of a randomly generated pacing list: sets of slices that are due at even intervals and start a random time earlier.
/// </summary>
public sealed class BasicIndex
{
    public float numberOfSet;
    public int quantity;

    /// <summary>Duration of a set, in seconds.</summary>
    public float totalTime;
    public float min, max;
    public float reduceTime;
}
