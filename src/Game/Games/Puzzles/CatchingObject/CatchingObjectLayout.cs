namespace Fazzle;

/// <summary>Layout of the pantry with its basket, and a row of slots that shows what to catch.</summary>
static class CatchingObjectLayout
{
    const string Art = "catching-object/";
    const int Slot = -5, Back = 0, Inside = 1, Front = 10, Falling = 20;
    const float SlotY = 330, SlotGap = 108, BasketY = 1570;

    public static void Build(SceneObject root, CatchingObjectLevel level)
    {
        root.Background(Art + "background");
        var sprites = level.kinds.Select(static kind => Assets.Sprite("art/puzzles/" + Art + kind));
        root.Add(new CatchingObject
        {
            requirement = level.requirement,
            key = root.Name,
            listObject = [.. sprites.Zip(level.weights, static (sprite, weight) => new ObjectProportion(sprite, weight))],
            objectPrefab = () => NewItem(root),
            objectHolder = AddBasket(root, level),
            box = new Vector2(0.45f, 0.6f),
            offset = new Vector2(0, 0.5f),
            apples = [.. Enumerable.Range(0, level.requirement).Select(i => AddSlot(root, level, i))],
        });
    }

    static ObjectCatching NewItem(SceneObject root)
    {
        var item = root.Place("Item", 540, -140);
        var renderer = item.Add(new SpriteRenderer { SortingOrder = Falling, PixelsPerUnit = LevelBuilding.PixelsPerUnit });
        return item.Add(new ObjectCatching { spriteRenderer = renderer });
    }

    static ObjectHolder AddBasket(SceneObject root, CatchingObjectLevel level)
    {
        var basket = root.Place("Basket", 540, BasketY).AddSprite(Art + "basket-back", Back);
        basket.Part("Front").AddSprite(Art + "basket-front", Front);
        return basket.Add(new ObjectHolder
        {
            objectToCatch = [.. Enumerable.Range(0, level.requirement).Select(i => AddCaught(basket, i, level.kinds[0]))],
        });
    }

    /// <summary>Adds an object to the basket, hidden until it is caught. The objects are arranged in rows.</summary>
    static SceneObject AddCaught(SceneObject basket, int index, string kind)
    {
        const int columns = 3;
        var column = index % columns;
        var caught = basket.Part("Caught", 78 * (column - 1), 30 + 22 * (index / columns)).AddSprite(Art + kind, Inside, 0.8f);
        caught.LocalRotation = 14 * (1 - column);
        caught.ActiveSelf = false;
        return caught;
    }

    /// <summary>
    /// Adds a slot with a pale sprite of the target object, and returns the full one that covers it once a point is scored.
    /// </summary>
    static SceneObject AddSlot(SceneObject root, CatchingObjectLevel level, int index)
    {
        const float scale = 0.42f;
        var x = 540 + SlotGap * (index - (level.requirement - 1) / 2f);
        var slot = root.Place("Slot", x, SlotY).AddSprite(Art + "progress-slot", Slot);
        slot.Part("Target").AddSprite(Art + level.kinds[0], Slot + 1, scale).Get<SpriteRenderer>().Tint = Color.White with { A = 0.65f };
        var filled = slot.Part("Filled").AddSprite(Art + level.kinds[0], Slot + 2, scale);
        filled.ActiveSelf = false;
        filled.Add<PopIn>();
        return filled;
    }
}
