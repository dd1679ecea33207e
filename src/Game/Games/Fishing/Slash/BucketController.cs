using System.Collections;

namespace Fishing;

/// <summary>Holds the catch as its children, and throws it into the air to be sliced.</summary>
public sealed class BucketController : SceneSingleton<BucketController>
{
    const int MinBatchSize = 2, MaxBatchSize = 6;
    const float SecondsToSky = 2.5f, SecondsBetweenThrows = 0.07f;
    const float ThrownScale = 1.2f, ThrownGravity = 0.7f, MaxSpin = 70;
    const float ScaleInside = 0.35f, SecondsToGrow = 0.2f;
    const float SecondsToBigFish = 2, SecondsForBigFish = 3, SecondsToEnd = 3;

    /// <summary>The area from which items are thrown.</summary>
    public required BoxCollider spawnArea;
    public required BucketAnimator animator;

    /// <summary>Creates the big fish below a parent.</summary>
    public required Func<SceneObject, SceneObject> bigFish;

    /// <summary>Time at which the big fish's part of the round ends; the first hit extends it.</summary>
    public double timeEnd;
    public float minSpawnDelay = 0.6f, maxSpawnDelay = 1.1f;
    public float minAngle, maxAngle = 15;

    /// <summary>Smallest impulse of a throw.</summary>
    public float minForce = 8.7f;

    /// <summary>Largest impulse of a throw.</summary>
    public float maxForce = 9.7f;

    /// <summary>The gift's big fish, once it has been thrown.</summary>
    SceneObject? giftTrans;

    /// <summary>Whether the caught gift completed a chapter's goal, which the player is told at the end of the round.</summary>
    bool hasReachedGoal;

    /// <summary>Whether a gift was caught and its big fish is still to come, or in play.</summary>
    public bool haveGift { get; private set; }

    static GameManager Game => GameManager.Instance!;

    /// <summary>Position of the bucket's opening.</summary>
    public Vector2 Mouth => spawnArea.Owner.ToWorld(spawnArea.Offset);

    protected override void OnStart()
    {
        Game.slashEvent += FireFishes;
        Game.fishingEvent += ClearBucket;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (GameManager.Instance is not { } game) return;
        game.slashEvent -= FireFishes;
        game.fishingEvent -= ClearBucket;
    }

    /// <summary>Puts an item into the bucket, hidden until it is thrown.</summary>
    public void AddItem(SceneObject item)
    {
        item.SetParent(Owner);
        item.LocalRotation = 0;
        item.ActiveSelf = false;
        var slash = item.FindBelow<SlashItemController>(withInactive: true)!;
        if (slash.sliced != null) CakeCutter.Prepare(slash.sliced);
        else if (UINewItemPopup.IsGiftNeeded) ReachGoal();
        animator.Fill(Owner.Children.Count);
    }

    public void ClearBucket()
    {
        foreach (var item in Owner.Children) item.Destroy();
        animator.Fill(0);
        hasReachedGoal = false;
    }

    /// <summary>Reports the chapter's goal as reached, at once, since the player may leave before the round ends.</summary>
    void ReachGoal()
    {
        hasReachedGoal = true;
        Pimbrel.DataBuildManager.Instance!.IsCompleted((int)Pimbrel.TaskChapter.TaskType.Fishing);
    }

    public void FireFishes()
    {
        animator.SlashMode();
        haveGift = false;
        giftTrans = null;
        Run(ThrowCatch());
    }

    IEnumerator ThrowCatch()
    {
        yield return Wait.Seconds(SecondsToSky);
        if (Game.gameState != GameState.SlashFish) yield break;
        var thrown = 0;
        var batchSize = GetRandomBatchSize();
        foreach (var item in Owner.Children.ToArray())
        {
            if (item.FindBelow<SlashItemController>(withInactive: true)!.fishtype == FishType.Special)
            {
                haveGift = true;
                continue;
            }

            if (thrown == batchSize)
            {
                thrown = 0;
                batchSize = GetRandomBatchSize();
                // A small batch follows sooner.
                var lead = 0.5f / batchSize;
                yield return Wait.Seconds(Dice.Between(minSpawnDelay - lead, maxSpawnDelay) - lead);
            }
            // Played once per batch, since the blade needs the other audio sources.
            if (thrown == 0) SoundManager.Instance.PlaySFX("Throw");
            thrown++;
            FireFish(item);
            yield return Wait.Seconds(SecondsBetweenThrows);
        }
        animator.Fill(0);
        yield return End();
    }

    static int GetRandomBatchSize() => Dice.Shared.Next(MinBatchSize, MaxBatchSize + 1);

    public void FireFish(SceneObject item)
    {
        var size = spawnArea.Size;
        var offsetX = (Dice.Shared.NextSingle() - 0.5f) * size.X;
        item.ActiveSelf = true;
        item.Position = Mouth + new Vector2(offsetX, (Dice.Shared.NextSingle() - 0.5f) * size.Y);
        // Tilts the item towards the centre, so that it flies that way.
        item.LocalRotation = Dice.Between(minAngle, maxAngle) * (offsetX > 0 ? 1 : -1);
        Throw(item, Dice.Between(minForce, maxForce)).Spin = Dice.Between(-MaxSpin, MaxSpin);
    }

    public void FireBigFish(SceneObject item)
    {
        item.Position = Mouth;
        Throw(item, (minForce + maxForce) / 2);
        SoundManager.Instance.PlaySFX("Throw");
    }

    Body Throw(SceneObject item, float force)
    {
        item.WorldScale = new Vector2(ThrownScale);
        // The item starts small, as a large one would stick out of the bucket.
        var whole = item.FindBelow<SlashItemController>()!.whole;
        var size = whole.LocalScale;
        whole.LocalScale = ScaleInside * size;
        whole.ScaleTo(size, SecondsToGrow);
        item.FindBelow<Collider>()!.IsOn = true;
        var body = item.GetOrAdd<Body>();
        body.GravityScale = ThrownGravity;
        body.ApplyImpulse(Angles.Direction(item.Rotation + 90) * force);
        animator.Jolt();
        return body;
    }

    IEnumerator End()
    {
        if (haveGift)
        {
            yield return Wait.Seconds(SecondsToBigFish);
            Game.ChangeTimeTrail(GameManager.LongTrail);
            giftTrans = bigFish(Owner.Parent!);
            FireBigFish(giftTrans);
            timeEnd = Time.Now + SecondsForBigFish;
            while (Time.Now < timeEnd) yield return Wait.Frame;
            haveGift = false;
        }
        yield return Wait.Seconds(SecondsToEnd);
        if (giftTrans.Exists()) giftTrans.Destroy();
        foreach (var item in Owner.Children) item.ActiveSelf = false;

        animator.GoHome();
        var panel = UISlash.Instance!;
        if (hasReachedGoal) panel.uiNewItem.Initialize();
        else panel.EndGame();
    }
}
