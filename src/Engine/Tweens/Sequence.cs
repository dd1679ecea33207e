namespace Engine;

/// <summary>Plays tweens, pauses and callbacks, one after another or in parallel, as one tween.</summary>
public sealed class Sequence : Tween
{
    readonly List<Step> steps = [];
    float lastAdded, shownTime = -1;

    /// <summary>With a target the sequence ends when the target is destroyed.</summary>
    public Sequence(object? target = null)
    {
        Target = target;
        Begin();
    }

    public Sequence Append(Tween tween) => Insert(Duration, tween);

    /// <summary>Adds a tween that starts together with the step added last.</summary>
    public Sequence Join(Tween tween) => Insert(lastAdded, tween);

    /// <summary>Adds a tween that starts at a time of the sequence. An endless one counts as one loop long, and stops with the sequence.</summary>
    public Sequence Insert(float at, Tween tween)
    {
        tween.IsInSequence = true;
        return Add(new Step(at, tween, null), tween.LoopCount < 0 ? tween.DelayValue + tween.Duration : tween.TotalTime);
    }

    public Sequence Gap(float seconds)
    {
        lastAdded = Duration;
        Duration += seconds;
        return this;
    }

    public Sequence Call(Action action) => CallAt(Duration, action);
    public Sequence CallAt(float at, Action action) => Add(new Step(at, null, action), 0);

    Sequence Add(Step step, float length)
    {
        lastAdded = step.At;
        Duration = Math.Max(Duration, step.At + length);
        var place = steps.Count;
        while (place > 0 && steps[place - 1].At > step.At) place--;
        steps.Insert(place, step);
        return this;
    }

    private protected override void Capture() { }

    private protected override void ShowStart()
    {
        shownTime = -1;
        for (var i = steps.Count - 1; i >= 0; i--) steps[i].Tween?.Rewind();
    }

    /// <summary>Plays the rest of the current loop before the next one begins.</summary>
    private protected override void NextLoop(int loop)
    {
        var isOnWayBack = LoopKind == LoopKind.Yoyo && LoopsSeen % 2 == 1;
        Show(isOnWayBack ? 0 : 1, 0);
        if (LoopKind != LoopKind.Yoyo) ShowStart();
        base.NextLoop(loop);
    }

    private protected override void Show(float share, int waysAdded)
    {
        var (before, now) = (shownTime, share * Duration);
        shownTime = now;
        if (now >= before)
            for (var i = 0; i < steps.Count && steps[i].At <= now && IsActive; i++) steps[i].Forward(before, now);
        else
            for (var i = steps.Count - 1; i >= 0; i--) steps[i].Back(before, now);
    }

    readonly record struct Step(float At, Tween? Tween, Action? Action)
    {
        public void Forward(float before, float now)
        {
            if (Tween == null)
            {
                if (before < At || before < 0) Action!();
                return;
            }
            var end = At + Tween.TotalTime;
            if (before >= end && before >= 0 || !Tween.IsActive || Tween.HasLostTarget) return;
            Tween.GoTo(now >= end ? Tween.TotalTime : now - At);
            if (now >= end) Tween.ReportDone();
        }

        public void Back(float before, float now)
        {
            if (Tween is not { IsActive: true, HasLostTarget: false } || before <= At) return;
            if (now <= At + Tween.DelayValue) Tween.Rewind();
            else Tween.GoTo(Math.Min(now - At, Tween.TotalTime));
        }
    }
}
