namespace PimbrelJump;

/// <summary>A pool of slices that reuses the oldest one. Nothing in the game uses this; runs use <see cref="SpawnCarpet"/>.</summary>
public sealed class InstantiateGameObject : SceneSingleton<InstantiateGameObject>
{
    /// <summary>How much less likely a stick is while <see cref="ScoreController.isMagic"/> is set.</summary>
    const float MagicStickReduction = 0.3f;

    public required Func<SceneObject, PimbrelCarpet> sliceTemplate;
    public int count = 15;
    public float carpetHeight = PimbrelCarpet.CarpetHeight;
    public Queue<PimbrelCarpet> carpetList = [];

    static GameManager Game => GameManager.Instance!;

    /// <summary>Returns a slice for a spawn point; always a new one while a gift is pending, to carry the gift.</summary>
    public PimbrelCarpet GetObject(int index, SceneObject trans)
    {
        var isGift = Game.hasRocket || Game.hasShield || Game.hasSkin;
        var canReuse = !isGift && carpetList.Count >= count && !carpetList.Peek().isMoving && Game.listCarpetPerfect.Count == 0;
        var slice = canReuse ? carpetList.Dequeue() : sliceTemplate(Owner);
        carpetList.Enqueue(slice);
        if (isGift) SpawnCarpet.Instance!.PlaceGift(slice);
        slice.Mirror(fromRight: trans == SpawnCarpet.Instance!.spawnPosList[1]);
        SpawnCarpet.Instance!.ChangeCarpet(slice);
        var mayLackStick = !isGift && ScoreController.Instance!.isMagic && !Game.isBoost;
        slice.rod.ActiveSelf = !mayLackStick || Dice.Shared.NextSingle() < Game.percentNormal - MagicStickReduction;
        return slice;
    }
}
