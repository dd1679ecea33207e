namespace Fazzle;

/// <summary>Settings of a level with a block in the road.</summary>
sealed class SliceWayLevel : DataMiniGame
{
    /// <summary>What stands in the way: "cake", "cheese" or "jelly".</summary>
    public string block = "cake";

    /// <summary>Height of the road in pixels.</summary>
    public float road = 1124;
    public KnifeRail knife = new();
}
