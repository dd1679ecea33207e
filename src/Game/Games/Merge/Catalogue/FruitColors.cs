/// <summary>Two colours between which something varies.</summary>
public readonly record struct FruitColors(Color From, Color To)
{
    public FruitColors(Color one) : this(one, one) { }
}
