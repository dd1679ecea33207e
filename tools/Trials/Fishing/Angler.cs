using Fishing;

/// <summary>Watches the hook swing, picks a target that it will pass, and taps when it points there.</summary>
sealed class Angler(Trial trial, HeadlessHost host)
{
    const float LongestWait = 2.8f, Moment = 0.04f, MineReach = 0.6f;

    static HookController Hook => HookController.Instance!;

    double? tap;
    int minesLeft = -1;

    /// <summary>Number of mines hit.</summary>
    public int Mines { get; private set; }

    bool IsHasty => trial.Player.Haste > 0;

    public void Step()
    {
        CountMines();
        if (Hook.isShooting || Hook.isReturning) tap = null;
        else if (tap == null) tap = Plan();
        if (tap is { } time && Time.Now >= time) host.Tap(new Vector2(0, -500));
        else host.Step();
    }

    /// <summary>Returns the best time to shoot within the next few seconds, or null if nothing is worth it.</summary>
    double? Plan()
    {
        var (best, worth) = ((float?)null, 0f);
        for (var wait = trial.Player.Reaction; wait < LongestWait; wait += Moment)
        {
            var value = WorthAt(wait) / (IsHasty ? 0.3f + wait * wait : 1 + wait);
            if (value > worth) (best, worth) = (wait, value);
        }
        return best is { } chosen ? Time.Now + chosen + trial.MissedSeconds() : null;
    }

    float WorthAt(float wait)
    {
        var way = Hook.WayAt(wait);
        var from = Hook.hookHolder.Position;
        if (!IsHasty)
            foreach (var mine in Scenes.FindAll<SeaMineController>())
                if (Distance(from, way, mine.Owner.Position, out _) < MineReach) return 0;
        var worth = 0f;
        foreach (var item in AquariumControler.Instance!.Swimming)
        {
            var place = item.Root.Position;
            var seconds = wait + Vector2.Distance(from, place) / Hook.hookForce;
            place += item.itemVelocity * seconds;
            if (MathF.Abs(place.X) > 2.6f || Distance(from, way, place, out _) > 0.25f) continue;
            worth += trial.Player.Name switch
            {
                "careful" => item.Owner.Tag == "Gift" ? 250 : item.point / (1 + (Hook.isPowerUp ? 0 : 0.15f) * item.massFish),
                "average" => item.Owner.Tag == "Trash" ? -1 : 1,
                _ => 1,
            };
        }
        return worth;
    }

    static float Distance(Vector2 from, Vector2 way, Vector2 to, out float along)
    {
        along = Vector2.Dot(to - from, way);
        return along < 0 ? float.MaxValue : Vector2.Distance(from + way * along, to);
    }

    void CountMines()
    {
        var left = Scenes.FindAll<SeaMineController>().Count(static m => !m.isExplose);
        if (left < minesLeft) Mines += minesLeft - left;
        minesLeft = left;
    }
}
