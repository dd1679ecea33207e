using Merge;

/// <summary>A fruit that is in the jar from the start.</summary>
public sealed class FruitLVData
{
    public FruitType fruitType;
    public LevelPoint position;
    public bool inIce;
}
