using Merge;
using MergeBoard;

// Looks up fruits and objects in the catalogues.
public sealed partial class AdventureMode
{
    public FruitItemObjectSO? GetFruitItem(FruitType fruitType) =>
        fruitContainer.GetItemObject<FruitItemObjectSO>((int)fruitType + 1, ItemType.Fruit);

    public Sprite? GetFruitTypeSprite(FruitType fruitType) => GetFruitItem(fruitType)?.icon;

    public Color GetFruitTypeColor(FruitType fruitType) =>
        GetFruitItem(fruitType)!.fruitSkins[GameManager.Instance?.currentTheme ?? 0].fxColor;

    public float GetFruitTypeScale(FruitType fruitType) => GetFruitItem(fruitType)!.fxScale;
    public int GetFruitCoin(FruitType fruitType) => GetFruitItem(fruitType)!.coin;
    public float GetFruitScaleOnCup(FruitType fruitType) => GetFruitItem(fruitType)!.scaleOnCup;
    public ColorRange GetFruitColor(FruitType fruitType) => GetFruitItem(fruitType)?.bombColor ?? new ColorRange(Color.White);

    public Sprite? GetItemSpriteID(int id, ItemType itemType) =>
        DataManager.Instance?.itemObjectContainer.GetItemObject(id, itemType)?.icon;

    /// <summary>Returns the path of an object's template, or null if there is none.</summary>
    public string? GetPrefabByItemID(int itemID) =>
        MergeBalance.Current.Objects.container.FirstOrDefault(item => item.itemType != ItemType.Fruit && item.itemID == itemID)?.assetPath;

    /// <summary>Plays a splash in the colour and size of a fruit.</summary>
    void Splash(FruitType fruitType, Vector2 position)
    {
        var color = GetFruitTypeColor(fruitType);
        var darkColor = color * new Color(0.9f, 0.9f, 0.9f, 0.9f);
        bursts.Play(BurstLayout.Juice, position, GetFruitTypeScale(fruitType), new ColorRange(color, darkColor));
    }
}
