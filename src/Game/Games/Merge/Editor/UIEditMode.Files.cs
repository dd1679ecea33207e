/*
 * Turns the jar's contents into a LevelData and back, with one JSON file for each level. SaveLevel
 * first records the objects through SaveItemToLevelData and AddToLevel, then writes the file;
 * LoadLevel empties the jar, reads the file and has the adventure mode create the objects. Both
 * use FileName, which follows levelSelect.
 */
using System.Globalization;

namespace Pomzig;

// Saves levels to the data folder. Loads them from there, or else from the same path among the assets.
public partial class UIEditMode
{
    /// <summary>
    /// The converted number is padded to five digits, so 12 gives Level00012.json.
    /// </summary>
    string FileName =>
        string.Create(CultureInfo.InvariantCulture, $"Levels/Level_Edit/Level{DataLevelExtractor.ConvertLevel(levelSelect):00000}.json");

    public void SaveLevel()
    {
        SaveItemToLevelData();
        levelData.level = levelSelect;
        savePath.Text = DataFolder.WriteText(FileName, Json.Write(levelData))
            ? "Data saved to: " + DataFolder.PathOf(FileName)
            : "Data could not be saved";
        Log.Info(savePath.Text);
    }

    public void LoadLevel()
    {
        levelData = new LevelData();
        ClearItem(levelItemContainer);
        // A missing or unreadable file, or one that holds JSON null, leaves the empty level made
        // above.
        if ((DataFolder.ReadText(FileName) ?? Assets.Text(FileName)) is { } text && Json.TryRead(text, FileName, out LevelData? loaded))
            levelData = loaded ?? levelData;
        ShowLimits(levelData);
        adventureMode.InitializeLevelObjects(levelData);
    }

    /// <summary>Records the contents of the jar in the level data.</summary>
    void SaveItemToLevelData()
    {
        levelData.items.Clear();
        // AddToLevel expects these lists to exist, so they are new and empty rather than null.
        levelData.cups = [];
        levelData.fruits = [];
        levelData.chainData = null;
        // An object in ice is recorded once, with the ice's position and inIce set. Ice with
        // nothing left inside is left out.
        foreach (var obj in levelItemContainer.Children)
            if (!obj.IsDestroyed)
                if (obj.GetOrNull<Ice>() is not { } ice) AddToLevel(obj, obj.Position, inIce: false);
                else if (ice.inIceObj.Exists()) AddToLevel(ice.inIceObj, obj.Position, inIce: true);
    }

    void AddToLevel(SceneObject obj, Vector2 position, bool inIce)
    {
        if (obj.GetOrNull<Fruit>() is { } fruit)
            levelData.fruits!.Add(new FruitLVData { fruitType = fruit.fruitType, position = position, inIce = inIce });
        else if (obj.GetOrNull<Cup>() is { } cup)
            levelData.cups!.Add(new CupData { itemID = ObjectIds.Cup, fruitType = cup.fruitType, position = position, inIce = inIce });
        else if (obj.GetOrNull<BaseItem>() is { } item)
            levelData.items.Add(new Items { itemID = item.id, itemType = ItemType.Object, position = position, inIce = inIce });
        // Not an else: a chain that is also a BaseItem is recorded both among the items and here.
        if (obj.GetOrNull<ChainMission>() is { } chain)
            levelData.chainData = new ChainData
            {
                hasChain = true,
                itemID = ObjectIds.Chain,
                fruitType = chain.chainUnlockFruitType,
                position = position,
            };
    }

    void PlaceChain(ChainData chain) => adventureMode.InitializeLevelObjects(new LevelData { chainData = chain });
}
