/// <summary>A popup above the merge game's screens. It runs a callback when it closes.</summary>
public abstract class PopupUI : Component
{
    const float EntryTime = 0.3f, SettleTime = 0.1f, OffScreenX = -2000;

    /// <summary>Whether the popup is kept for reuse instead of being destroyed when it closes.</summary>
    public bool isCache;

    /// <summary>Whether the game is paused while the popup is open.</summary>
    public bool pausesGame;
    public AnimShowPopUp animType;

    /// <summary>The window that is animated when the popup opens.</summary>
    public SceneObject? mainPopUp;

    Action? onClose;

    static PopupUI() => Statics.OnReset(static () =>
    {
        OnHide = null;
        OnShow = null;
        OnDestroyPopup = null;
    });

    public static event Action<PopupUI>? OnDestroyPopup, OnShow;

    protected UIManager uiManager { get; private set; } = null!;
    public bool isShowing { get; private set; }

    /// <summary>Called once, when the next popup closes.</summary>
    public static Action<PopupUI>? OnHide { get; set; }

    /// <summary>Called once when the popup is created, before it is shown.</summary>
    public virtual void Initialize(UIManager manager)
    {
        uiManager = manager;
        Owner.ActiveSelf = false;
        isShowing = false;
    }

    public virtual void Show(Action? onClose)
    {
        this.onClose = onClose;
        isShowing = true;
        if (mainPopUp != null) AnimateIn(mainPopUp);
        Owner.ActiveSelf = true;
        if (pausesGame) GameManager.Instance?.Pause();
        OnShow?.Invoke(this);
    }

    public virtual void Hide()
    {
        Tweens.Kill(this);
        isShowing = false;
        Deactivate();
        if (pausesGame) GameManager.Instance?.Resume();
        var closeCallback = onClose;
        onClose = null;
        closeCallback?.Invoke();
        var hideCallback = OnHide;
        OnHide = null;
        hideCallback?.Invoke(this);
        uiManager.RemovePopupActive(this);
    }

    /// <summary>Closes the popup when its content no longer applies.</summary>
    public virtual void Dismiss() => HideAnimated();

    /// <summary>Override to release resources when the popup is destroyed.</summary>
    public virtual void OnPopupDestroyed() { }

    /// <summary>Closes the popup after its window has shrunk away.</summary>
    protected void HideAnimated(Action? close = null, bool staysDark = false)
    {
        if (Owner.FindBelow<PopupRoot>() is { } root) root.Close(close ?? Hide, staysDark);
        else (close ?? Hide)();
    }

    void AnimateIn(SceneObject window)
    {
        switch (animType)
        {
            case AnimShowPopUp.ScalePunch:
                window.LocalScale = Vector2.Zero;
                window.ScaleTo(1.1f, EntryTime).Id(this).OnDone(() => window.ScaleTo(1, SettleTime).Id(this));
                break;
            case AnimShowPopUp.Movement:
                var position = window.Rect.AnchoredPosition with { X = 0 };
                window.Rect.AnchoredPosition = position with { X = OffScreenX };
                window.AnchorTo(position, EntryTime).Ease(Ease.OutQuart).Id(this);
                break;
        }
    }

    /// <summary>Hides the popup, and destroys it unless it is kept for reuse.</summary>
    void Deactivate()
    {
        try
        {
            Owner.ActiveSelf = false;
            if (isCache) return;
            OnDestroyPopup?.Invoke(this);
            OnPopupDestroyed();
        }
        catch (Exception e)
        {
            // The popup's own callback must run in any case.
            Log.Error($"{this} failed to close", e);
        }
    }
}
