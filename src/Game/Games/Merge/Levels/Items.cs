using Merge;

/// <summary>An object of a level.</summary>
public sealed class Items
{
    public int itemID;
    public ItemType itemType;
    public LevelPoint position;
    public bool inIce;
}
