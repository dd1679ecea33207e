using Merge;

/// <summary>The chain across the jar and the fruit that opens it.</summary>
public sealed class ChainData
{
    public bool hasChain;
    public int itemID;
    public FruitType fruitType;
    public LevelPoint position;
}
