using Merge;

/// <summary>Catalogue entry of one size of fruit.</summary>
public sealed class FruitItemObjectSO : ItemObjectSO
{
    public FruitType fruitType;
    public Color color = Color.White;

    /// <summary>Colour range of the fruit's juice.</summary>
    public ColorRange bombColor = new();
    public float fxScale = 1;
    public int coin;

    /// <summary>Radius in units.</summary>
    public float scale;

    /// <summary>Scale of the fruit's preview in the dropper.</summary>
    public float nextFruitScale = 1;
    public float scaleOnCup = 1;
    public FruitSkinData[] fruitSkins = [];

    public Fruit? GetObject(SceneObject? parent = null) => GetObject<Fruit>(parent);
}
