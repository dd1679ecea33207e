namespace PimbrelJump;

/// <summary>One drawn pacing list: sets of slices that are due at even times and start a random time before.</summary>
public sealed class BasicIndex
{
    public float numberOfSet;
    public int quantity;

    /// <summary>Seconds a set.</summary>
    public float totalTime;
    public float min, max;
    public float reduceTime;
}
