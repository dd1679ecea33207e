namespace Engine;

/// <summary>Plays tweens, pauses and callbacks, one after another or in parallel, as one tween.</summary>
public sealed class Sequence : Tween
{
    readonly List<Step> steps = [];
    float lastStepStart;

    /// <summary>Time in the sequence that was shown last; negative before the first.</summary>
    float shownTime = -1;

    /// <summary>Creates an empty sequence. If it has a target, it ends when the target is destroyed.</summary>
    public Sequence(object? target = null)
    {
        Target = target;
        Begin();
    }

    public Sequence Append(Tween tween) => Insert(Duration, tween);

    /// <summary>Adds a tween that starts together with the step added last.</summary>
    public Sequence Join(Tween tween) => Insert(lastStepStart, tween);

    /// <summary>
    /// Adds a tween that starts at a given time in the sequence. An endless one counts as one loop, and stops with the sequence.
    /// </summary>
    public Sequence Insert(float at, Tween tween)
    {
        tween.IsInSequence = true;
        var isEndless = tween.LoopCount < 0;
        var length = isEndless ? tween.DelayValue + tween.Duration : tween.TotalTime;
        return Add(new Step(at, tween, null), length);
    }

    public Sequence Gap(float seconds)
    {
        lastStepStart = Duration;
        Duration += seconds;
        return this;
    }

    public Sequence Call(Action action) => CallAt(Duration, action);
    public Sequence CallAt(float at, Action action) => Add(new Step(at, null, action), 0);

    Sequence Add(Step step, float length)
    {
        lastStepStart = step.At;
        Duration = Math.Max(Duration, step.At + length);
        var index = steps.Count;
        while (index > 0 && steps[index - 1].At > step.At) index--;
        steps.Insert(index, step);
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
        var isReversed = LoopKind == LoopKind.Yoyo && CurrentLoop % 2 == 1;
        Show(isReversed ? 0 : 1, 0);
        // A step may have killed the sequence, which then stays where it is.
        if (!IsActive) return;
        if (LoopKind != LoopKind.Yoyo) ShowStart();
        base.NextLoop(loop);
    }

    private protected override void Show(float progress, int loopsAdded)
    {
        var previous = shownTime;
        var current = progress * Duration;
        shownTime = current;
        if (current >= previous)
        {
            for (var i = 0; i < steps.Count && steps[i].At <= current; i++)
            {
                // A step may have ended the sequence.
                if (!IsActive) return;
                steps[i].Forward(previous, current);
            }
        }
        else
        {
            for (var i = steps.Count - 1; i >= 0; i--) steps[i].Backward(previous, current);
        }
    }

    /// <summary>A tween or a callback, and when it starts. Times are in seconds from the start of the sequence.</summary>
    readonly record struct Step(float At, Tween? Tween, Action? Action)
    {
        /// <param name="previous">Time shown before; negative if the loop has just begun.</param>
        public void Forward(float previous, float current)
        {
            if (Tween == null)
            {
                if (previous < At || previous < 0) Action!();
                return;
            }
            var end = At + Tween.TotalTime;
            if ((previous >= end && previous >= 0) || !Tween.IsActive || Tween.HasLostTarget) return;
            Tween.GoTo(current >= end ? Tween.TotalTime : current - At);
            if (current >= end) Tween.NotifyCompleted();
        }

        public void Backward(float previous, float current)
        {
            if (Tween is not { IsActive: true, HasLostTarget: false } || previous <= At) return;
            if (current <= At + Tween.DelayValue) Tween.Rewind();
            else Tween.GoTo(Math.Min(current - At, Tween.TotalTime));
        }
    }
}
