namespace Games;

/// <summary>Freezes a game's world while its player is away, including a round that begins meanwhile, until their next touch.</summary>
public sealed class AutoPause : Component
{
    /// <summary>Returns whether a round is running that the player could lose while away.</summary>
    public required Func<bool> IsPlaying;

    /// <summary>Called when the world freezes.</summary>
    public Action? Paused;

    /// <summary>Called when the touch that resumes the world is released.</summary>
    public Action? Released;

    /// <summary>Whether a tap right after the resuming click counts. Otherwise it is ignored, as it may belong to a double-click.</summary>
    public bool NeedsEveryTap;

    protected override void OnFocus(bool focused) => PauseIfAway();
    protected override void OnFrame() => PauseIfAway();

    void PauseIfAway()
    {
        if (!MainLoop.IsPlayerAway || MainLoop.PausedWorld != null || !IsPlaying()) return;
        Paused?.Invoke();
        TouchToResume.Freeze(Owner, Resume);
    }

    void Resume(bool wasClick)
    {
        Released?.Invoke();
        if (wasClick && !NeedsEveryTap) Pointers.IgnoreLateTap();
    }
}
