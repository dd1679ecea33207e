using System.Globalization;

namespace Pomzig;

// Levels of the editor are kept in the data folder; those among the assets can be opened, too.
public partial class UIEditMode
{
    string FileName => string.Create(CultureInfo.InvariantCulture, $"Levels/Level_Edit/Level{DataLevelExtractor.ConvertLevel(levelSelect):00000}.json");

    public void SaveLevel()
    {
        SaveItemToLevelData();
        levelData.level = levelSelect;
        savePath.Text = DataFolder.WriteText(FileName, Json.Write(levelData)) ? "Data saved to: " + DataFolder.PathOf(FileName) : "Data could not be saved";
        Log.Info(savePath.Text);
    }

    public void LoadLevel()
    {
        levelData = new LevelData();
        ClearItem(levelItemContainer);
        if ((DataFolder.ReadText(FileName) ?? Assets.Text(FileName)) is { } text && Json.TryRead(text, FileName, out LevelData? read)) levelData = read ?? levelData;
        ShowLimits(levelData);
        adventureMode.InitializeLevelObjects(levelData);
    }

    /// <summary>Records the contents of the jar in the level data.</summary>
    void SaveItemToLevelData()
    {
        levelData.items.Clear();
        (levelData.cups, levelData.fruits, levelData.chainData) = ([], [], null);
        foreach (var thing in levelItemContainer.Children)
            if (!thing.IsDestroyed)
                if (thing.Get<Ice>() is not { } ice) Note(thing, thing.Position, inIce: false);
                else if (ice.inIceObj.Exists()) Note(ice.inIceObj, thing.Position, inIce: true);
    }

    void Note(SceneObject thing, Vector2 position, bool inIce)
    {
        if (thing.Get<Fruit>() is { } fruit) levelData.fruits!.Add(new FruitLVData { fruitType = fruit.fruitType, position = position, inIce = inIce });
        else if (thing.Get<Cup>() is { } cup) levelData.cups!.Add(new CupData { itemID = ObjectIds.Cup, fruitType = cup.fruitType, position = position, inIce = inIce });
        else if (thing.Get<BaseItem>() is { } item) levelData.items.Add(new Items { itemID = item.id, itemType = ItemType.Object, position = position, inIce = inIce });
        if (thing.Get<ChainMission>() is { } chain)
            levelData.chainData = new ChainData { hasChain = true, itemID = ObjectIds.Chain, fruitType = chain.chainUnlockFruitType, position = position };
    }

    void PlaceChain(ChainData chain) => adventureMode.InitializeLevelObjects(new LevelData { chainData = chain });
}
