/// <summary>How a fruit looks in one theme.</summary>
public struct FruitSkinData
{
    public Sprite? fruitSkin;
    public float spriteScale;
    public Color fxColor;
}
