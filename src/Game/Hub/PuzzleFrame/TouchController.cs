namespace Fazzle;

/// <summary>The surface that receives touches for all puzzle games.</summary>
public sealed class TouchController : Component, IPointerDown, IPointerUp, IDrag
{
    /// <summary>Touches this soon after the end of a level are still part of the game, and don't skip the delay.</summary>
    const float SecondsBeforeSkip = 0.9f;

    /// <summary>Sparks emitted where a finger touches.</summary>
    public required Particles clickParticle;

    int newestFinger;

    static TouchController() => Statics.OnReset(static () =>
    {
        OnDragHandle = null;
        OnPointerUpHandle = null;
        OnPointerDownHandle = null;
        OnPointerClickHandle = null;
    });

    public static event Action? OnPointerClickHandle, OnPointerDownHandle, OnPointerUpHandle, OnDragHandle;

    /// <summary>Current or last screen position of the newest finger.</summary>
    public static Vector2 Position { get; private set; }

    /// <summary>Runs an action after a delay, which the player can cut short by touching the level.</summary>
    public static void CallLater(float seconds, Action action, Component owner)
    {
        var skippableFrom = Time.RealNow + SecondsBeforeSkip;
        var call = Tweening.Call(seconds, action, owner).Unscaled();
        OnPointerDownHandle += Skip;

        void Skip()
        {
            if (!call.IsActive) OnPointerDownHandle -= Skip;
            else if (Time.RealNow >= skippableFrom) call.Kill(complete: true);
        }
    }

    // A tap counts on press, not on release: by then a moving target has moved on.
    void IPointerDown.PointerDown(in PointerEvent e)
    {
        if (PopupRoot.Top != null) return;
        newestFinger = e.Id;
        Position = e.Screen;
        OnPointerDownHandle?.Invoke();
        OnPointerClickHandle?.Invoke();
        clickParticle.Owner.Rect.AnchoredPosition = e.World;
        clickParticle.Play();
    }

    // A player who changes hands puts the second finger down before lifting the first.
    void IPointerUp.PointerUp(in PointerEvent e)
    {
        if (e.Id == newestFinger) OnPointerUpHandle?.Invoke();
    }

    void IDrag.Drag(in PointerEvent e)
    {
        if (e.Id == newestFinger) Position = e.Screen;
        OnDragHandle?.Invoke();
    }

    void IDrag.DragBegin(in PointerEvent e) { }
    void IDrag.DragEnd(in PointerEvent e) { }
}
