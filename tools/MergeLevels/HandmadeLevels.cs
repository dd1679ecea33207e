using Merge;

/// <summary>Hand-made layouts of the first levels, and of most levels that introduce a new element.</summary>
static class HandmadeLevels
{
    public static LevelData? Of(int level) => level switch
    {
        1 => New(1, Fruit(4, 1)),
        // Contains some fruits on which to try the first booster.
        2 => New(2, Fruit(5, 2))
            .With(Loose(FruitType.Size3, -1.6f, -3.1f), Loose(FruitType.Size4, -0.6f, -3.1f), Loose(FruitType.Size2, 0.5f, -3.2f),
                Loose(FruitType.Size3, 1.8f, -3.1f)),
        // One box beside each wall, because the first fruits roll there.
        3 => New(3, Fruit(4, 2), Obstacle(ObjectIds.Box, 2)).With(Item(ObjectIds.Box, -2.25f, -3.15f), Item(ObjectIds.Box, 2.25f, -3.15f)),
        6 => New(6, Fruit(6, 1), Obstacle(ObjectIds.Box, 2)).With(Item(ObjectIds.Box, -0.45f, -3.15f), Item(ObjectIds.Box, 0.45f, -3.15f))
            .With(Loose(FruitType.Size4, -2, -3), Loose(FruitType.Size3, -1.2f, -3.2f), Loose(FruitType.Size5, 1.6f, -3)),
        // Large fruits leave little room: here, beginners come close to the line for the first time.
        9 => New(9, Fruit(5, 4))
            .With(Loose(FruitType.Size10, -1.42f, -2.32f), Loose(FruitType.Size9, 1.6f, -2.5f), Loose(FruitType.Size8, 0.3f, -0.8f),
                Loose(FruitType.Size7, -1.8f, -0.2f), Loose(FruitType.Size6, 2, -0.6f)),
        // There is just enough room above the chain to merge the fruit that unlocks it; the fruits for half of the goal are below it.
        11 => New(11, Fruit(5, 2))
            .WithChain(FruitType.Size3, Loose(FruitType.Size4, -1.4f, -3.1f), Loose(FruitType.Size4, 1.4f, -3.1f),
                Loose(FruitType.Size2, 0, -3.2f)),
        18 => New(18, Fruit(5, 1), Obstacle(ObjectIds.Ice, 2)).With(Frozen(FruitType.Size3, -1.6f), Frozen(FruitType.Size3, 1.6f)),
        25 => New(25, Fruit(5, 1), Obstacle(ObjectIds.Rock, 4)).With(Item(ObjectIds.Rock, 0, -3.15f)),
        32 => New(32, Fruit(5, 1), new MissionRequire { itemID = ObjectIds.Cup, itemType = ItemType.Cup, requireAmount = 2 })
            .With(Cup(FruitType.Size2, -2.25f), Cup(FruitType.Size3, 2.25f)),
        40 => New(40, Fruit(5, 2), Obstacle(ObjectIds.Bee, 2)).With(Item(ObjectIds.Bee, -2.25f, -2.6f), Item(ObjectIds.Bee, 2.25f, -2.6f)),
        46 => New(46, Fruit(5, 2), Obstacle(ObjectIds.RoundBox, 3))
            .With(Item(ObjectIds.RoundBox, -1.4f, -3.15f), Item(ObjectIds.RoundBox, 0, -3.15f), Item(ObjectIds.RoundBox, 1.4f, -3.15f)),
        _ => null,
    };

    static LevelData New(int level, params MissionRequire[] goals) => new() { level = level, missionRequires = goals };

    static MissionRequire Fruit(int size, int amount) => new() { itemID = size, requireAmount = amount };
    static MissionRequire Obstacle(int id, int amount) => new() { itemID = id, itemType = ItemType.Object, requireAmount = amount };

    static Items Item(int id, float x, float y) => new() { itemID = id, itemType = ItemType.Object, position = new Vector2(x, y) };
    static CupData Cup(FruitType type, float x) => new() { itemID = ObjectIds.Cup, fruitType = type, position = new Vector2(x, -3.15f) };
    static FruitLVData Loose(FruitType type, float x, float y) => new() { fruitType = type, position = new Vector2(x, y) };
    static FruitLVData Frozen(FruitType type, float x) => new() { fruitType = type, position = new Vector2(x, -2.9f), inIce = true };

    static LevelData With(this LevelData data, params Items[] items)
    {
        data.items.AddRange(items);
        return data;
    }

    static LevelData With(this LevelData data, params CupData[] cups)
    {
        data.cups!.AddRange(cups);
        return data;
    }

    static LevelData With(this LevelData data, params FruitLVData[] fruits)
    {
        data.fruits!.AddRange(fruits);
        return data;
    }

    static LevelData WithChain(this LevelData data, FruitType key, params FruitLVData[] fruits)
    {
        data.chainData = new ChainData { hasChain = true, itemID = ObjectIds.Chain, fruitType = key, position = new Vector2(0, -1) };
        return data.With(fruits);
    }
}
