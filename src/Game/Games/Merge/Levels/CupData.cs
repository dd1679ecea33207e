using Merge;

/// <summary>A cup and the fruit that fits into it.</summary>
public sealed class CupData
{
    public int itemID;
    public FruitType fruitType;
    public LevelPoint position;
    public bool inIce;
}
