/// <summary>A level of the merge game as it is played: aiming, dropping and merging.</summary>
public partial class AdventureMode : GameMode
{
    public const string Path = "GameMode/AdventureMode";

    public int score;
    public LevelData? levelData;
    public SceneObject itemContainer = null!;
    public string[] itemPrefabs = [];

    /// <summary>The fruits in play.</summary>
    public List<Fruit> ListFruit => [];

    public override void Initialize() { }
    public override void LoadLevel() { }
    public override void Clear() { }

    /// <summary>Path of the template of an object, or null.</summary>
    public string? GetPrefabByItemID(int itemID) => itemID >= 1 && itemID <= itemPrefabs.Length ? itemPrefabs[itemID - 1] : null;

    public Sprite? GetFruitTypeSprite(FruitType fruitType) => null;
    public Sprite? GetItemSpriteID(int id, ItemType itemType) => null;
}
