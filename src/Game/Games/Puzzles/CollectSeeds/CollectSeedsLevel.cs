namespace Fazzle;

/// <summary>Settings of a level with a melon full of seeds.</summary>
sealed class CollectSeedsLevel : DataMiniGame
{
    public int seedCount;

    /// <summary>Degrees a second that the melon turns.</summary>
    public float spin;
}
