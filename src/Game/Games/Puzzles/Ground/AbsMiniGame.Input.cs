using Fazzle;

public abstract partial class AbsMiniGame
{
    bool isPressed;

    /// <summary>World position of the latest finger; kept after it is lifted.</summary>
    protected static Vector2 Pointer => Camera.Main!.ToWorld(TouchController.Position);

    TapController? BlockingHint => Owner.FindBelow<TapController>() is { btn: not null } hint ? hint : null;

    /// <summary>The hand that shows new players what to do, in a game's first levels.</summary>
    protected TutControl? GuidingHand => Owner.FindBelow<TutControl>(withInactive: true);

    /// <summary>Called as soon as a finger goes down, without waiting for its release.</summary>
    protected virtual void OnTap() { }

    /// <summary>For games in which the player holds or drags. OnRelease is called only after OnPress.</summary>
    protected virtual void OnPress() { }
    protected virtual void OnDrag() { }
    protected virtual void OnRelease() { }

    void SubscribeToInput()
    {
        TouchController.OnPointerClickHandle += HandleTap;
        TouchController.OnPointerDownHandle += HandlePress;
        TouchController.OnDragHandle += HandleDrag;
        TouchController.OnPointerUpHandle += HandleRelease;
    }

    void UnsubscribeFromInput()
    {
        TouchController.OnPointerClickHandle -= HandleTap;
        TouchController.OnPointerDownHandle -= HandlePress;
        TouchController.OnDragHandle -= HandleDrag;
        TouchController.OnPointerUpHandle -= HandleRelease;
    }

    void HandleTap()
    {
        // The hint covers the screen and handles the first tap itself. If a tap still arrives here, it counts as the first one.
        if (BlockingHint is { } hint) hint.TapToPlay();
        else if (!IsDecided) OnTap();
    }

    void HandlePress()
    {
        if (IsDecided || BlockingHint != null) return;
        isPressed = true;
        OnPress();
    }

    void HandleDrag()
    {
        if (isPressed && !IsDecided) OnDrag();
    }

    // Ignores a finger left over from the previous attempt, and the release that is forced when the player leaves the window:
    // in that case, the press ends with the touch that resumes the game.
    void HandleRelease()
    {
        if (MainLoop.PausedWorld == Owner) return;
        if (isPressed && !IsDecided) OnRelease();
        isPressed = false;
    }
}
