using Merge;

// Fills the jar when a level begins.
public sealed partial class AdventureMode
{
    const float MediumIceScale = 1.46f, LargeIceScale = 2.25f;

    public void InitializeLevelObjects(LevelData data)
    {
        foreach (var item in data.items)
        {
            // The chain has data of its own, from which it is created below.
            if (item.itemID == ObjectIds.Chain) continue;
            var obj = SpawnObject(item.itemID, item.position);
            if (obj == null) continue;
            obj.GetOrNull<BaseItem>()?.Initialize(this);
            if (item.inIce) PutInIce(obj, item.position);
        }
        foreach (var cup in data.cups ?? [])
        {
            var obj = SpawnObject(cup.itemID, cup.position);
            if (obj == null) continue;
            obj.GetOrNull<Cup>()?.SetTargetFruit(this, cup.fruitType);
            if (cup.inIce) PutInIce(obj, cup.position);
        }
        foreach (var entry in data.fruits ?? [])
        {
            var fruit = SpawnFruit(entry.fruitType, entry.position, enablePhysic: true, animationSpawn: false, addList: true);
            fruit.isDropped = true;
            if (entry.inIce) PutInIce(fruit.Owner, entry.position);
        }
        if (data.chainData is { hasChain: true } chainData) SpawnChain(chainData);
        if (data.hasWater) Templates.Create(WaterController.Path, itemContainer);
    }

    void SpawnChain(ChainData data)
    {
        hasChain = true;
        chain = SpawnObject(ObjectIds.Chain, data.position)!.Get<ChainMission>();
        chain.Initialize(this);
        chain.SetUnlockFruit(GetFruitItem(data.fruitType)!);
    }

    /// <summary>Creates an object, or returns null if the catalogue has none with this id.</summary>
    SceneObject? SpawnObject(int id, Vector2 position)
    {
        var path = GetPrefabByItemID(id);
        if (path == null) return null;
        var obj = Templates.Create(path, itemContainer);
        obj?.Position = position;
        return obj;
    }

    /// <summary>Encloses an object in ice: it neither moves nor collides until the ice breaks.</summary>
    public void PutInIce(SceneObject obj, Vector2 position)
    {
        if (obj.GetOrNull<Collider>() is { } collider) collider.IsOn = false;
        if (obj.GetOrNull<Body>() is { } body)
        {
            body.Kind = BodyKind.Kinematic;
            body.Simulated = false;
        }
        var ice = SpawnObject(ObjectIds.Ice, position)!.Get<Ice>();
        if (obj.GetOrNull<Fruit>() is { } fruit)
        {
            fruit.inIce = true;
            ice.Owner.LocalScale = new Vector2(IceScaleFor(fruit.fruitType));
        }
        else if (obj.GetOrNull<BaseItem>() is { } item)
        {
            item.inIce = true;
            var isBox = item.id == ObjectIds.Box;
            if (isBox) ice.Get<Body>().Kind = BodyKind.Kinematic;
            // When their ice breaks, square boxes and bugs stay in place. Everything else falls.
            if (!isBox && item is not BugItems) item.isStatic = false;
        }
        ice.Initialize(this);
        ice.Enclose(obj);
    }

    static float IceScaleFor(FruitType fruitType) => fruitType switch
    {
        >= FruitType.Size9 => LargeIceScale,
        >= FruitType.Size7 => MediumIceScale,
        _ => 1,
    };
}
