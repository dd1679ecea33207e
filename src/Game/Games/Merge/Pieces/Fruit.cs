/// <summary>A fruit in the jar or above it.</summary>
public class Fruit : Component
{
    public FruitType fruitType;
    public bool inIce, isDropped;
}
