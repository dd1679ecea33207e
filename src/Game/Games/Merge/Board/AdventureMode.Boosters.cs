using System.Collections;
using Merge;
using MergeBoard;

// What the boosters do in the jar. Their buttons start them and are notified when they finish.
public sealed partial class AdventureMode
{
    const float ClearInterval = 0.1f;

    public bool isUsingBooster;
    public EBoosterType boosterUsing;

    /// <summary>Whether a booster is waiting for the player to pick a fruit.</summary>
    bool IsPicking => isUsingBooster && boosterUsing is not (EBoosterType.CLEAR or EBoosterType.SHAKE) && !dragFruit;

    void OnStartUseBooster(object? data)
    {
        if (isFinished)
        {
            // The level was won while the player was being asked to confirm the booster.
            Observer.Notify(UIBoosterPanel.CancelUseBoosterKey, data);
            return;
        }
        EnsureStarted();
        Select((EBoosterType)data!);
    }

    void OnFinishUseBooster(object? data)
    {
        isUsingBooster = false;
        // The fruits that the booster moved may still win the level, so wait for them to settle.
        settleTimer = 0;
    }

    void OnCancelUseBooster(object? data)
    {
        isUsingBooster = false;
        EnableHighLight(false);
        if (dragFruit) PutBack();
    }

    void CancelBooster()
    {
        if (isUsingBooster) Observer.Notify(UIBoosterPanel.CancelUseBoosterKey, boosterUsing);
    }

    public void SelectRemove() => Select(EBoosterType.BOMB);
    public void ClearFruits() => Select(EBoosterType.CLEAR);
    public void EvolveFruit() => Select(EBoosterType.EVOLUTION);
    public void Shake() => Select(EBoosterType.SHAKE);
    public void Drag() => Select(EBoosterType.DRAG);

    void Select(EBoosterType type)
    {
        isUsingBooster = true;
        boosterUsing = type;
        if (type is EBoosterType.BOMB or EBoosterType.EVOLUTION or EBoosterType.DRAG) EnableHighLight(true);
        if (type == EBoosterType.CLEAR) Run(ClearSmallFruits());
    }

    public void EnableHighLight(bool status)
    {
        foreach (var fruit in ListFruit)
        {
            if (!fruit.inIce) fruit.highlightObj.ActiveSelf = status;
        }
    }

    void BoosterHandleSelectFruit()
    {
        if (!IsPicking) return;
        if (Finger is not { Phase: TouchPhase.Began } finger || Pointers.IsOverUi(finger.Screen)) return;
        if (FruitAt(mainCamera.ToWorld(finger.Screen)) is not { } fruit) return;
        // The second click of a double-click would drop the hanging fruit.
        if (boosterUsing != EBoosterType.DRAG) Pointers.IgnoreLateTap();
        switch (boosterUsing)
        {
            case EBoosterType.BOMB: Bomb(fruit); break;
            case EBoosterType.EVOLUTION: Evolve(fruit); break;
            case EBoosterType.DRAG: PickUp(fruit); break;
        }
    }

    /// <summary>Returns the fruit at a position, with some tolerance so that small ones are easy to hit.</summary>
    Fruit? FruitAt(Vector2 position)
    {
        const float tolerance = 0.15f;
        var nearest = ListFruit.Where(static fruit => !fruit.inIce && !fruit.hasCollided).MinBy(DistanceTo);
        return nearest != null && DistanceTo(nearest) < tolerance ? nearest : null;

        float DistanceTo(Fruit fruit) => Vector2.Distance(fruit.position, position) - fruit.Radius();
    }

    void Bomb(Fruit fruit)
    {
        RemoveFruit(fruit);
        EnableHighLight(false);
        // Keeps the fruit from merging before the bomb arrives.
        fruit.hasCollided = true;
        fruit.face.Startle(5);
        levelModeScreen.BombVisual(fruit.position, () =>
        {
            if (!fruit.Exists()) return;
            AudioManager.Instance?.PlayOneShot("bomb");
            bursts.Play(BurstLayout.Bomb, fruit.position, 0.6f + 0.5f * fruit.Radius(), GetFruitColor(fruit.fruitType));
            StartleNearby(fruit.position, fruit.fruitType);
            ShakeCamera(0.09f);
            fruit.Owner.Destroy();
        });
        Finish(EBoosterType.BOMB);
    }

    void Evolve(Fruit fruit)
    {
        EnableHighLight(false);
        if (fruit.fruitType == FruitType.Size11)
        {
            BoosterStock.Change(EBoosterType.EVOLUTION, 1, "Refund_booster");
            Finish(EBoosterType.EVOLUTION);
            UIManager.Instance!.ShowPopup<UiNotifyPopup>().SetContent("merge_cant_evolve");
            return;
        }
        var next = fruit.fruitType + 1;
        RemoveFruit(fruit);
        SpawnLargerFruit(next, fruit.position);
        AudioManager.Instance?.PlayOneShot("Levelup", 0.8f);
        CheckFruitMission((int)next + 1, ItemType.Fruit, 1, fruit.position);
        WeeklyMissionController.CountFruit(next);
        Splash(next, fruit.position);
        fruit.Owner.DestroyNow();
        Finish(EBoosterType.EVOLUTION);
    }

    IEnumerator ClearSmallFruits()
    {
        var smallFruits = ListFruit
            .Where(static fruit => fruit.fruitType <= FruitType.Size2 && !fruit.inIce && !fruit.hasCollided)
            .OrderBy(static fruit => fruit.position.X)
            .ToList();
        if (smallFruits.Count == 0)
        {
            Observer.Notify(UIBoosterPanel.CancelUseBoosterKey, EBoosterType.CLEAR);
            UIManager.Instance!.ShowPopup<UiNotifyPopup>();
            yield break;
        }
        // Charged before the first fruit pops: from then on, the booster can't be cancelled.
        Finish(EBoosterType.CLEAR);
        isUsingBooster = true;
        foreach (var fruit in smallFruits)
        {
            if (!fruit.Exists() || fruit.hasCollided) continue;
            Pop(fruit);
            yield return Wait.Seconds(ClearInterval);
        }
        if (boosterUsing == EBoosterType.CLEAR) isUsingBooster = false;
    }

    static void Finish(EBoosterType type) => Observer.Notify(UIBoosterPanel.FinishBoosterKey, type);

    /// <summary>Cancels a bomb that is still waiting for its target.</summary>
    void FinishBooster()
    {
        if (isUsingBooster && boosterUsing == EBoosterType.BOMB) Observer.Notify(UIBoosterPanel.CancelUseBoosterKey, EBoosterType.BOMB);
    }
}
