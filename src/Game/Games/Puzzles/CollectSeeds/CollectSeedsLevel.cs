namespace Fazzle;

sealed class CollectSeedsLevel : DataMiniGame
{
    public int seedCount;

    /// <summary>The seeds lie between these distances from the melon's middle, in units.</summary>
    public float[] scatter = [0, 2.4f];

    /// <summary>Degrees a second that the melon turns.</summary>
    public float spin;

    /// <summary>Seconds between two visits of the bee, and how long it stays.</summary>
    public float[] pause = [2.5f, 4];
    public float stay = 1.3f;

    /// <summary>How often, of ten times, it turns round before it arrives.</summary>
    public int feints;
}
