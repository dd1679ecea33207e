/// <summary>A cup that waits for a fruit.</summary>
public class CupData
{
    public int itemID;
    public FruitType fruitType;
    public LevelPoint position;
    public bool inIce;
}
