using Fishing;

/// <summary>Watches the hook swing, picks a target that it will pass, and taps when it points there.</summary>
sealed class Angler(Trial trial, HeadlessHost host)
{
    const float LongestWait = 2.8f, TimeStep = 0.04f, MineRadius = 0.6f;

    /// <summary>Largest distance from the centre at which an item is worth a shot; the screen ends at 2.8.</summary>
    const float MaxTargetX = 2.6f;

    /// <summary>Largest distance from the hook's path at which the player expects to catch an item.</summary>
    const float MaxMiss = 0.25f;

    double? tapTime;
    int minesLeft = -1;

    public int MinesHit { get; private set; }

    static HookController Hook => HookController.Instance!;

    bool IsHasty => trial.Player.Haste > 0;

    public void Step()
    {
        CountMines();
        if (Hook.isShooting || Hook.isReturning) tapTime = null;
        else tapTime ??= PlanShot();
        if (tapTime is { } time && Time.Now >= time) host.Tap(new Vector2(0, -500));
        else host.Step();
    }

    /// <summary>Returns the best time to shoot within the next few seconds, or null if nothing is worth it.</summary>
    double? PlanShot()
    {
        float? best = null;
        var worth = 0f;
        for (var wait = trial.Player.Reaction; wait < LongestWait; wait += TimeStep)
        {
            var value = ValueAt(wait) / (IsHasty ? 0.3f + wait * wait : 1 + wait);
            if (value > worth)
            {
                best = wait;
                worth = value;
            }
        }
        return best is { } bestWait ? Time.Now + bestWait + trial.TimingError() : null;
    }

    float ValueAt(float wait)
    {
        var direction = Hook.DirectionAt(wait);
        var from = Hook.hookHolder.Position;
        if (!IsHasty && Scenes.FindAll<SeaMineController>().Exists(IsInTheWay)) return 0;

        var worth = 0f;
        foreach (var item in AquariumControler.Instance!.Swimming)
        {
            var position = item.Root.Position;
            var seconds = wait + Vector2.Distance(from, position) / Hook.hookForce;
            position += item.itemVelocity * seconds;
            if (MathF.Abs(position.X) > MaxTargetX || Distance(from, direction, position) > MaxMiss) continue;
            worth += WorthOf(item);
        }
        return worth;

        bool IsInTheWay(SeaMineController mine) => Distance(from, direction, mine.Owner.Position) < MineRadius;
    }

    /// <summary>Returns what an item is worth to the player. Careful ones also know that heavy items take longer to pull up.</summary>
    float WorthOf(ItemMovingController item)
    {
        switch (trial.Player.Name)
        {
            case "careful":
                if (item.Owner.Tag == Tags.Gift) return 250;
                var slowdown = Hook.isPowerUp ? 0 : 0.15f * item.massFish;
                return item.point / (1 + slowdown);
            case "average":
                return item.Owner.Tag == Tags.Trash ? -1 : 1;
            default:
                return 1;
        }
    }

    /// <summary>Returns how close a line in this direction passes to a point.</summary>
    static float Distance(Vector2 from, Vector2 direction, Vector2 to)
    {
        var along = Vector2.Dot(to - from, direction);
        return along < 0 ? float.MaxValue : Vector2.Distance(from + direction * along, to);
    }

    void CountMines()
    {
        var left = Scenes.FindAll<SeaMineController>().Count(static m => !m.isExplose);
        if (left < minesLeft) MinesHit += minesLeft - left;
        minesLeft = left;
    }
}
