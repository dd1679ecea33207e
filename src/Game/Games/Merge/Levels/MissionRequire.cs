/// <summary>A goal and how much of it is still missing. A fruit's id is its size, from 1.</summary>
public sealed class MissionRequire
{
    public int itemID;
    public ItemType itemType;
    public int requireAmount;
}
