using Merge;
using MergeBoard;

// What happens when two fruits of the same size touch.
public sealed partial class AdventureMode
{
    const float MergeTime = 0.2f, PointsDelay = 0.3f, PointsTime = 1;
    const int PointsPerSize = 10;

    /// <summary>Pairs that are still merging. The level waits for them before it ends.</summary>
    readonly List<(Fruit Upper, Fruit Lower)> merging = [];

    void CollisionBetweenFruitsCallback(Fruit sender, Fruit otherfruit)
    {
        if (!isFinished && sender.Exists() && otherfruit.Exists()) ProcessMerge(sender, otherfruit);
    }

    void ProcessMerge(Fruit sender, Fruit otherfruit)
    {
        if (sender.hasCollided || otherfruit.hasCollided) return;
        sender.CheckBoxOver(otherfruit);
        RemoveFruit(sender);
        RemoveFruit(otherfruit);
        sender.hasCollided = true;
        otherfruit.hasCollided = true;

        var isLargest = sender.fruitType == FruitType.Size11;
        var result = isLargest ? FruitType.Size11 : sender.fruitType + 1;
        var mergePosition = (sender.position + otherfruit.position) / 2;
        CountMerge(sender.fruitType, result, mergePosition);

        var combo = GetComboSequence(sender) ?? GetComboSequence(otherfruit);
        sounds.Merge(combo?.count ?? 0);
        // The fruits met in time, so the combo must not expire while they merge.
        combo?.timer = ComboSequence.TimeWindow;

        sender.DisablePhysic();
        otherfruit.DisablePhysic();
        var (upper, lower) = sender.position.Y > otherfruit.position.Y ? (sender, otherfruit) : (otherfruit, sender);
        merging.Add((upper, lower));
        upper.face.Laugh(1);
        lower.face.Laugh(1);
        lower.Owner.ScaleTo(0, MergeTime).Ease(Ease.InCubic).Id(lower);
        lower.Owner.MoveTo(mergePosition, MergeTime).Ease(Ease.InCubic).Id(lower);
        upper.Owner.MoveTo(mergePosition, MergeTime).Ease(Ease.InCubic).Id(upper)
            .OnDone(() => FinishMerge(upper, lower, isLargest ? null : result, mergePosition, combo));
        Fruit.ClearDamagedColliders();
    }

    /// <summary>Counts a merge towards missions, goals and the score.</summary>
    void CountMerge(FruitType merged, FruitType result, Vector2 position)
    {
        MergeProgressTracker.Count(result);
        if (hasChain) CheckUnlockFruit(result, position);
        CheckFruitMission((int)result + 1, ItemType.Fruit, 1, position);
        if (!hasScoreCount || score >= levelData!.scoreRemaining) return;
        var points = PointsPerSize * ((int)merged + 1);
        score += points;
        AddPointToScore(points, position, score, result);
    }

    void FinishMerge(Fruit upper, Fruit lower, FruitType? result, Vector2 mergePosition, ComboSequence? combo)
    {
        merging.Remove((upper, lower));
        if (result is { } type)
        {
            var newFruit = SpawnLargerFruit(type, upper.position);
            if (GameManager.GameState == EGameState.PAUSE) newFruit.Pause();
            newFruit.Owner.Rotation = upper.Owner.Rotation;
            if (IsPicking) EnableHighLight(true);
            if (combo == null) CreateCombo(newFruit);
            else combo.IncreaseCombo(newFruit);
        }

        if (lower.underWater) bursts.Play(BurstLayout.Bubbles, mergePosition);
        var burstType = result ?? FruitType.Size11;
        Splash(burstType, mergePosition);
        StartleNearby(mergePosition, burstType);
        upper.Owner.Destroy();
        lower.Owner.Destroy();
    }

    /// <summary>Creates the fruit that replaces one or two smaller ones.</summary>
    Fruit SpawnLargerFruit(FruitType type, Vector2 position)
    {
        var fruit = SpawnFruit(type, position, enablePhysic: true, animationSpawn: true, addList: true);
        fruit.hasContacted = true;
        // Marked as dropped, so that a pause stops this fruit like the others.
        fruit.isDropped = true;
        fruit.face.Laugh(LaughSeconds);
        return fruit;
    }

    /// <summary>Flies the points of a merge to the score, which shows the new total when they arrive.</summary>
    void AddPointToScore(int addpoint, Vector2 position, int total, FruitType fruitType)
    {
        pendingFlights++;
        Tweening.Call(PointsDelay, () =>
        {
            var label = FlyingLayout.Points(FlightLayer, addpoint, GetFruitTypeColor(fruitType));
            label.Position = ToCanvas(position);
            label.ScaleTo(1, PointsTime).Id(this);
            label.MoveTo(levelModeScreen.scoreCountGameObject.Position, PointsTime).Ease(Ease.InOutSine).Id(this).OnDone(() =>
            {
                pendingFlights--;
                levelModeScreen.UpdateScoreCount(total);
                label.Destroy();
                IfMissionComplete();
            });
        }, Owner).Id(this);
    }

    /// <summary>Converts a position in the jar to canvas coordinates.</summary>
    Vector2 ToCanvas(Vector2 world) => Canvas.FromScreen(mainCamera.ToScreen(world));
}
