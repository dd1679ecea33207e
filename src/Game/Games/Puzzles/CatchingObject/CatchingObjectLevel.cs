namespace Fazzle;

/// <summary>Settings of a level with falling objects.</summary>
sealed class CatchingObjectLevel : DataMiniGame
{
    /// <summary>Number of target objects to catch.</summary>
    public int requirement;

    /// <summary>Sprites of the falling objects, the target kind first.</summary>
    public string[] kinds = [];

    /// <summary>Relative frequency of each kind.</summary>
    public int[] weights = [];
}
