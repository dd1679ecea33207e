namespace Fazzle;

/// <summary>Settings of a level with falling objects.</summary>
sealed class CatchingObjectLevel : DataMiniGame
{
    public int requirement;

    /// <summary>Sprites of the falling objects, the target kind first, and their relative frequencies.</summary>
    public string[] kinds = [];
    public int[] weights = [];
}
