namespace Fazzle;

sealed class CollectSeedsLevel : DataMiniGame
{
    public int seedCount;

    /// <summary>Degrees a second that the melon turns.</summary>
    public float spin;
}
