namespace Foundation;

/// <summary>Animates a popup's window with a small bounce each time it is shown, even while the game is paused.</summary>
public sealed class PopupRoot : Component
{
    const double MaxTapDelay = 1;

    /// <summary>The frame in which a popup was last hidden, and how dark its backdrop was.</summary>
    static (long Frame, float Alpha) lastHidden;

    public required SceneObject Ground;
    public required SceneObject Window;

    /// <summary>Buttons for the back key. While the popup is on top, the key presses the first one that can be tapped.</summary>
    public List<Button> BackKeyButtons = [];

    public float Duration = 0.35f;

    /// <summary>How long a popup that opened by itself is visible before its buttons can be pressed.</summary>
    public float TapDelay;

    public float StartScale = 0.75f;

    public Ease CloseEase = Ease.InBack;

    /// <summary>Duration of the closing animation, as a fraction of <see cref="Duration"/>.</summary>
    public float CloseFraction = 0.7f;

    /// <summary>
    /// The frame in which the popup was last shown; cleared once it has taken over the backdrop of one hidden in the same frame.
    /// </summary>
    long? shownFrame;

    static PopupRoot() => Statics.OnReset(static () => lastHidden = default);

    public bool IsClosing { get; private set; }

    /// <summary>The topmost open popup, or null.</summary>
    public static PopupRoot? Top =>
        Canvas.InOrder.Select(static c => c.Owner.GetAllBelow<PopupRoot>().LastOrDefault()).LastOrDefault(static p => p != null);

    /// <summary>Handles the back key. Returns false if no popup is open.</summary>
    public static bool GoBack()
    {
        if (Top is not { } top) return false;
        if (top.IsClosing || (top.TapDelay > 0 && top.Window.GetOrNull<Group>() is { TakesPointers: false })) return true;
        top.BackKeyButtons.Find(static e => e is { IsLive: true, Interactable: true })?.Clicked?.Invoke();
        return true;
    }

    protected override void OnEnable() => Enter();

    // If the screen is hidden while the popup closes, finish closing, so that the popup doesn't reappear with the screen.
    protected override void OnDisable()
    {
        if (IsClosing && Owner.ActiveSelf) Tweens.Kill(Window, complete: true);
        lastHidden = (Time.Frame, Ground.GetOrNull<Group>()?.Alpha ?? 0);
    }

    // When a popup replaces another, the backdrop stays dark, even if an ad opens
    // in the same frame. Otherwise the game would show for a moment.
    protected override void OnLateFrame()
    {
        if (shownFrame != lastHidden.Frame) return;
        shownFrame = null;
        Ground.Get<Group>().Alpha = lastHidden.Alpha;
        Fade(1);
    }

    /// <summary>Shows the popup, even while it is closing.</summary>
    public void Open()
    {
        if (Owner.ActiveSelf && IsClosing) Enter();
        Owner.ActiveSelf = true;
    }

    /// <summary>
    /// Shrinks the window and hides the popup. <paramref name="keepBackdrop"/> keeps the backdrop dark for a popup that follows.
    /// </summary>
    public void Close(Action? onClosed = null, bool keepBackdrop = false)
    {
        if (!IsLive || IsClosing) return;
        IsClosing = true;
        // Taps from now on are meant for what is behind the popup.
        Window.Get<Group>().TakesPointers = false;
        if (!keepBackdrop) Fade(0);
        Tweens.Kill(Window);
        Window.ScaleTo(0, Duration * CloseFraction).Ease(CloseEase).Unscaled().OnDone(() =>
        {
            Owner.ActiveSelf = false;
            onClosed?.Invoke();
        });
    }

    void Enter()
    {
        IsClosing = false;
        shownFrame = Time.Frame;
        // A second finger could open another popup, and closing one of them would resume the game behind the other.
        Pointers.CancelClicks();

        Ground.GetOrAdd<Group>().Alpha = 0;
        Fade(1);
        Tweens.Kill(Window);
        Window.LocalScale = new Vector2(StartScale);
        Window.ScaleTo(1, Duration).Ease(Ease.OutBack).Unscaled();

        // Ignore taps that were meant for what was there before.
        var group = Window.GetOrAdd<Group>();
        group.TakesPointers = false;
        var start = Time.RealNow;
        Tweening.Call(MathF.Max(Duration, TapDelay), AcceptTaps, Window).Unscaled();

        void AcceptTaps()
        {
            // A player who is still tapping hasn't noticed the popup yet.
            if (TapDelay > 0 && Pointers.IsTappingSince(start) && Time.RealNow < start + MaxTapDelay)
                Tweening.Call(0.05f, AcceptTaps, Window).Unscaled();
            else group.TakesPointers = true;
        }
    }

    void Fade(float alpha)
    {
        var group = Ground.GetOrAdd<Group>();
        Tweens.Kill(Ground);
        Tweening.Value(group.Alpha, alpha, 0.2f, a => group.Alpha = a, Ground).Unscaled();
    }
}
