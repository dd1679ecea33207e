namespace Fazzle;

sealed class SliceWayLevel : DataMiniGame
{
    /// <summary>What stands in the way: "cake", "cheese" or "jelly".</summary>
    public string block = "cake";

    /// <summary>Height of the road in pixels.</summary>
    public float road = 1124;
    public KnifeRail knife = new();
}
