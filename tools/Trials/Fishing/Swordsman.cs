using Fishing;

/// <summary>Swipes from one flying fish to the next, and back and forth over the big one.</summary>
sealed class Swordsman(Trial trial, HeadlessHost host)
{
    const float Speed = 16, Beyond = 0.5f, Lowest = 6.5f, ScribbleHalf = 1.1f;

    readonly Dictionary<SlashItemController, double> seen = [];
    SlashItemController? target;
    Vector2 finger, goal;
    bool isDown;
    int side = 1;

    public List<string> Thrown { get; } = [];
    public int Sliced { get; private set; }
    public int Hits { get; private set; }

    public void Step()
    {
        Watch();
        if (target == null || !target.fishCol.IsLive) Choose();
        if (target == null)
        {
            if (isDown) Lift();
            else host.Step();
            return;
        }
        if (!isDown) finger = goal - Vector2.Normalize(new Vector2(side, 0.3f)) * 1.2f;
        var way = goal - finger;
        var step = Speed / 60;
        finger = way.Length() <= step ? goal : finger + Vector2.Normalize(way) * step;
        host.Hold(Canvas.FromScreen(Camera.Main!.ToScreen(finger)));
        isDown = true;
        if (finger == goal) Arrive();
    }

    void Watch()
    {
        foreach (var item in Scenes.FindAll<SlashItemController>())
        {
            if (item.fishtype == FishType.Special) Hits = Math.Max(Hits, item.slashCount);
            if (item.Owner.Parent!.Get<Body>() == null) continue;
            if (seen.TryAdd(item, Time.Now) && item.fishtype == FishType.Normal) Thrown.Add(item.Owner.Parent.Name);
        }
    }

    void Choose()
    {
        if (target is { fishtype: FishType.Normal, fishCol.IsOn: false }) Sliced++;
        target = seen.Where(s => s.Key.Exists() && s.Key.fishCol.IsLive && Time.Now - s.Value > trial.Player.Reaction && s.Key.Owner.Position.Y > Lowest
                && (trial.Player.Haste > 0 || s.Key.Owner.Tag != "Trash"))
            .Select(static s => s.Key).MinBy(item => Vector2.Distance(item.Owner.Position, finger));
        if (target != null) Aim();
    }

    /// <summary>Through where the thing will be, and a little further.</summary>
    void Aim()
    {
        var body = target!.Owner.Parent!.Get<Body>()!;
        var place = target.Owner.Position + trial.MissedUnits();
        if (target.fishtype == FishType.Special && target.slashCount > 0)
        {
            side = -side;
            goal = place + new Vector2(side * ScribbleHalf, 0.3f);
            return;
        }
        place += body.Velocity * (Vector2.Distance(place, finger) / Speed + trial.MissedSeconds());
        var way = isDown ? place - finger : new Vector2(side, 0.3f);
        goal = place + (way.Length() > 0.01f ? Vector2.Normalize(way) * Beyond : Vector2.Zero);
    }

    void Arrive()
    {
        if (target!.fishCol.IsLive) Aim();
        else Choose();
    }

    void Lift()
    {
        host.Lift();
        isDown = false;
    }
}
