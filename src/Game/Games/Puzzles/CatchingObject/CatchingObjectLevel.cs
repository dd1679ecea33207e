namespace Fazzle;

sealed class CatchingObjectLevel : DataMiniGame
{
    public int requirement;

    /// <summary>Drawings of what falls, the wanted kind first, and how often each comes.</summary>
    public string[] kinds = [];
    public int[] weights = [];
}
