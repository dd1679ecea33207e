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
        root.Add<CatchingObject>(game =>
        {
            game.requirement = level.requirement;
            game.key = root.Name;
            game.listObject = [.. level.kinds.Select((kind, i) => new ObjectProportion(Assets.Sprite("art/puzzles/" + Art + kind),
                level.weights[i]))];
            game.objectPrefab = () => NewItem(root);
            game.objectHolder = AddBasket(root, level);
            game.box = new Vector2(0.45f, 0.6f);
            game.offset = new Vector2(0, 0.5f);
            for (var i = 0; i < level.requirement; i++) game.apples.Add(AddSlot(root, level, i));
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
        const int columns = 3;
        var basket = root.Place("Basket", 540, BasketY).AddSprite(Art + "basket-back", Back);
        basket.Part("Front").AddSprite(Art + "basket-front", Front);
        return basket.Add<ObjectHolder>(holder =>
        {
            for (var i = 0; i < level.requirement; i++)
            {
                var item = basket.Part("Caught", 78 * (i % columns - 1), 30 + 22 * (i / columns))
                    .AddSprite(Art + level.kinds[0], Inside, 0.8f);
                item.LocalRotation = 14 * (1 - i % columns);
                item.ActiveSelf = false;
                holder.objectToCatch.Add(item);
            }
        });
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
