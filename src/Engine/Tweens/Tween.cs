namespace Engine;

/// <summary>Whether a tween's loops start over, go back and forth, or each continue from the end of the last.</summary>
public enum LoopKind { Restart, Yoyo, Incremental }

/// <summary>
/// An animation over time. It starts by itself, ends silently when its target is destroyed, and can be paused,
/// restarted and killed; <see cref="Tweens.Kill"/> finds it by its target or id.
/// </summary>
public abstract class Tween
{
    internal bool IsInSequence;

    Action? started, stepped, done;
    bool hasStarted;

    /// <summary>A double, because a float would lose precision in a loop that runs all night.</summary>
    double elapsed;

    /// <summary>Length of one loop in seconds.</summary>
    public float Duration { get; protected set; }

    /// <summary>Seconds since it began to play, including the delay.</summary>
    public float Elapsed => (float)elapsed;

    public bool IsPlaying { get; private set; } = true;

    /// <summary>Seconds by which the tween ended before the frame that reports it; a follow-up can skip them to stay on time.</summary>
    public float Overrun { get; private set; }

    /// <summary>Whether it has neither finished nor been killed.</summary>
    public bool IsActive { get; private set; }

    internal object? Target { get; private protected init; }
    internal object? IdValue { get; private set; }
    internal bool IsUnscaled { get; private set; }
    internal float DelayValue { get; private set; }
    internal int LoopCount { get; private set; } = 1;
    private protected LoopKind LoopKind { get; private set; }
    private protected int CurrentLoop { get; private set; }

    /// <summary>Delay and all loops, in seconds; infinity for an endless loop.</summary>
    internal float TotalTime => LoopCount < 0 ? float.PositiveInfinity : DelayValue + Duration * LoopCount;

    internal bool HasLostTarget =>
        Target is SceneObject { IsDestroyed: true } or Component { IsDestroyed: true } or Component { Owner.IsDestroyed: true };

    private protected void Begin()
    {
        IsActive = true;
        Tweens.Add(this);
    }

    internal void SetLoops(int count, LoopKind kind)
    {
        LoopCount = count;
        LoopKind = kind;
    }

    internal void SetDelay(float seconds) => DelayValue = seconds;
    internal void SetUnscaled(bool unscaled) => IsUnscaled = unscaled;
    internal void SetId(object id) => IdValue = id;
    internal void OnStarted(Action action) => started += action;
    internal void OnStepped(Action action) => stepped += action;
    internal void OnCompleted(Action action) => done += action;
    internal virtual void SetEase(Func<float, float> ease) { }

    public void Pause() => IsPlaying = false;
    public void Play() => IsPlaying = true;

    /// <summary>Plays the tween again from the beginning, with or without its delay, even if it has ended.</summary>
    public void Restart(bool withDelay = true)
    {
        Rewind();
        elapsed = withDelay ? 0 : DelayValue;
        IsPlaying = true;
        if (!IsActive) Begin();
    }

    /// <summary>
    /// Stops the tween where it is. With <paramref name="complete"/>, it first jumps to its end and notifies its listeners.
    /// </summary>
    public void Kill(bool complete = false)
    {
        if (!IsActive) return;
        if (complete && LoopCount >= 0)
        {
            var isInLastStep = hasStarted && elapsed >= TotalTime;
            if (isInLastStep) return;
            Advance(TotalTime - elapsed);
        }
        IsActive = false;
    }

    internal void Advance(double seconds)
    {
        elapsed += seconds;
        if (elapsed >= TotalTime - 1e-5)
        {
            Overrun = (float)Math.Max(0, elapsed - TotalTime);
            elapsed = TotalTime;
        }
        GoTo(elapsed);
        // A listener may have killed or restarted the tween.
        if (!IsActive || elapsed < TotalTime) return;
        IsActive = false;
        done?.Invoke();
    }

    /// <summary>Applies the state at a time since the start.</summary>
    internal void GoTo(double time)
    {
        var local = time - DelayValue;
        if (local < 0) return;
        if (!hasStarted)
        {
            hasStarted = true;
            Capture();
            started?.Invoke();
        }

        var loop = Duration <= 0 ? Math.Max(LoopCount - 1, 0) : (int)(local / Duration + 1e-4);
        if (LoopCount >= 0) loop = Math.Min(loop, LoopCount - 1);
        var progress = Duration <= 0 || time >= TotalTime ? 1 : (float)Math.Clamp((local - loop * (double)Duration) / Duration, 0, 1);
        // A frame may be longer than a loop.
        while (loop > CurrentLoop + 1 && IsActive) NextLoop(CurrentLoop + 1);
        if (loop != CurrentLoop && IsActive) NextLoop(loop);
        if (!IsActive) return;

        var isReversed = LoopKind == LoopKind.Yoyo && loop % 2 == 1;
        Show(isReversed ? 1 - progress : progress, LoopKind == LoopKind.Incremental ? loop : 0);
        stepped?.Invoke();
    }

    /// <summary>Notifies its own listeners that it has ended; called by the sequence that plays it.</summary>
    internal void NotifyCompleted() => done?.Invoke();

    /// <summary>Returns to the start without notifying its listeners.</summary>
    internal void Rewind()
    {
        CurrentLoop = 0;
        if (hasStarted) ShowStart();
    }

    private protected virtual void NextLoop(int loop) => CurrentLoop = loop;

    private protected virtual void ShowStart() => Show(0, 0);

    /// <summary>Reads the start value when the tween really begins, after its delay.</summary>
    private protected abstract void Capture();

    /// <summary>Applies a fraction of one loop. An incremental tween has already added <paramref name="loopsAdded"/> whole loops.</summary>
    private protected abstract void Show(float progress, int loopsAdded);
}
