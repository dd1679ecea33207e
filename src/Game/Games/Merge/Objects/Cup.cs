/// <summary>A cup that swallows one fruit of a size.</summary>
public class Cup : BaseItem
{
    public FruitType fruitType;
    public SpriteRenderer fruitSprite = null!;

    public override void Clear() { }
}
