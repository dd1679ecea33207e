using Merge;
using MergeBoard;

// The level's goals. Progress counts once its icon has flown to the top of the screen.
public sealed partial class AdventureMode
{
    const float FlightTime = 1, BugFlightTime = 2, LandingTime = 0.3f, LandedScale = 0.5f, CurveOffset = 100;

    /// <summary>Number of fruits in flight, by the item id of their goal.</summary>
    readonly Dictionary<int, int> flyingFruit = [];

    /// <summary>Number of other objects in flight, by the item id of their goal.</summary>
    readonly Dictionary<int, int> flyingItems = [];

    SceneObject FlightLayer => levelModeScreen.flights;

    /// <summary>Counts an object towards the goals that ask for it.</summary>
    public void CheckMission(int id, ItemType itemType, int amount, Vector2 position)
    {
        if (GameManager.isOnEditMode || levelData == null) return;
        foreach (var goal in levelData.missionRequires)
        {
            if (!TryReserve(goal, id, itemType, flyingItems)) continue;
            var isBug = id is ObjectIds.Beetle or ObjectIds.Bee;
            var icon = isBug ? FlyingLayout.Bug(FlightLayer, id) : FlyingLayout.Goal(FlightLayer, GetItemSpriteID(id, itemType));
            icon.Position = ToCanvas(position);
            icon.MoveTo(TargetOf(goal), isBug ? BugFlightTime : FlightTime).Ease(Ease.InOutQuad).Id(this)
                .OnDone(() => Land(icon, goal, amount, flyingItems));
        }
        IfMissionComplete();
    }

    /// <summary>Counts a newly made fruit towards the goals that ask for it. A fruit's id is its size, starting at 1.</summary>
    public void CheckFruitMission(int id, ItemType itemType, int amount, Vector2 position)
    {
        if (GameManager.isOnEditMode || levelData == null || itemType != ItemType.Fruit) return;
        foreach (var goal in levelData.missionRequires)
        {
            if (!TryReserve(goal, id, itemType, flyingFruit)) continue;
            var fruit = (FruitType)(id - 1);
            var icon = FlyingLayout.Goal(FlightLayer, GetFruitTypeSprite(fruit), GetFruitColor(fruit));
            var from = ToCanvas(position);
            var to = TargetOf(goal);
            var middle = (from + to) / 2 + new Vector2(CurveOffset, 0);
            icon.Position = from;
            icon.FollowPath([middle, to], FlightTime, smooth: true).Ease(Ease.InOutQuad).Id(this)
                .OnDone(() => Land(icon, goal, amount, flyingFruit));
        }
    }

    /// <summary>Returns whether a goal needs more of an item than is already in flight. If so, counts one more as in flight.</summary>
    static bool TryReserve(MissionRequire goal, int id, ItemType itemType, Dictionary<int, int> flying)
    {
        if (goal.itemType != itemType || goal.itemID != id || goal.requireAmount <= 0) return false;
        var inFlight = flying.GetValueOrDefault(id);
        if (inFlight >= goal.requireAmount) return false;
        flying[id] = inFlight + 1;
        return true;
    }

    Vector2 TargetOf(MissionRequire goal) => (levelModeScreen.DisplayOf(goal)?.Owner ?? levelModeScreen.requireHolder).Position;

    void Land(SceneObject icon, MissionRequire goal, int amount, Dictionary<int, int> flying) =>
        icon.ScaleTo(LandedScale, LandingTime).Id(this).OnDone(() =>
        {
            FlyingLayout.Sparks(FlightLayer, icon.Position);
            icon.Destroy();
            flying[goal.itemID]--;
            goal.requireAmount -= amount;
            levelModeScreen.UpdateMissionDisplay(levelData!.missionRequires);
            IfMissionComplete();
        });

    /// <summary>
    /// Wins the level if all goals are met. Does nothing during a pause, after which <see cref="StartGracePeriod"/> checks again.
    /// </summary>
    public void IfMissionComplete()
    {
        if (GameManager.GameState != EGameState.PAUSE && CheckMissionComplete()) OnMissionComplete();
    }

    public bool CheckMissionComplete() => levelData != null && !IsOver
        && Array.TrueForAll(levelData.missionRequires, static goal => goal.requireAmount <= 0)
        && (!hasScoreCount || score >= levelData.scoreRemaining);

    /// <summary>Returns whether all goals will be met once everything in flight has landed. Such a level can't be lost.</summary>
    bool IsWinCertain()
    {
        if (levelData == null || (hasScoreCount && score + PendingBonus < levelData.scoreRemaining)) return false;
        // Called every frame, where a lambda would allocate.
        foreach (var goal in levelData.missionRequires)
        {
            if (goal.requireAmount > CountInFlight(goal)) return false;
        }
        return true;
    }

    int CountInFlight(MissionRequire goal)
    {
        if (goal.itemType == ItemType.Fruit) return flyingFruit.GetValueOrDefault(goal.itemID);
        var count = flyingItems.GetValueOrDefault(goal.itemID);
        // A cup's icon takes off once the cup has swallowed its fruit.
        return goal.itemType == ItemType.Cup ? count + _listFruit.Count(IsSwallowed) : count;
    }
}
