namespace Fazzle;

/// <summary>Settings of a level with ants. Loads are "diamond", "leaf", "cookie", "cherry" or "button".</summary>
sealed class AntSmashLevel : DataMiniGame
{
    public int requirement;
    public string wanted = "diamond";
    public string[] others = [];

    /// <summary>Relative frequency of each load, the target first.</summary>
    public int[] weights = [];
}
