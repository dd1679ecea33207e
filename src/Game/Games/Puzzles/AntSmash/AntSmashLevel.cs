namespace Fazzle;

/// <summary>Settings of a level with ants. Loads are "diamond", "leaf", "cookie", "cherry" or "button".</summary>
sealed class AntSmashLevel : DataMiniGame
{
    /// <summary>Number of ants with the target load to hit.</summary>
    public int requirement;

    /// <summary>The target load.</summary>
    public string wanted = "diamond";
    public string[] others = [];

    /// <summary>Relative frequency of each load, the target first.</summary>
    public int[] weights = [];
}
