/// <summary>A dialog over the merge game's screens. It calls its opener back when it closes.</summary>
public abstract class PopupUI : Component
{
    const float EntryTime = 0.3f, SettleTime = 0.1f, FarLeft = -2000;

    /// <summary>Kept for the next time instead of being destroyed when it closes.</summary>
    public bool isCache;
    public AnimShowPopUp animType;

    /// <summary>The level waits until it closes.</summary>
    public bool pausesGame;

    /// <summary>The window that is animated when the popup opens.</summary>
    public SceneObject? mainPopUp;

    protected UIManager uiManager = null!;
    Action? onClose;

    public bool isShowing { get; private set; }

    public static event Action<PopupUI>? OnDestroyPopup, OnShow;

    /// <summary>Called once, when the next popup closes.</summary>
    public static Action<PopupUI>? OnHide { get; set; }

    static PopupUI() => Statics.OnReset(static () => OnDestroyPopup = OnShow = OnHide = null);

    /// <summary>Runs when the popup is built, before it is shown.</summary>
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
        if (mainPopUp != null) Enter(mainPopUp);
        Owner.ActiveSelf = true;
        if (pausesGame) GameManager.Instance?.Pause();
        OnShow?.Invoke(this);
    }

    public virtual void Hide()
    {
        Tweens.Kill(this);
        isShowing = false;
        TakeDown();
        if (pausesGame) GameManager.Instance?.Resume();
        var closed = onClose;
        onClose = null;
        closed?.Invoke();
        var hidden = OnHide;
        OnHide = null;
        hidden?.Invoke(this);
        uiManager.RemovePopupActive(this);
    }

    /// <summary>Closes the popup when its content no longer applies.</summary>
    public virtual void Withdraw() => Leave();

    /// <summary>Override to release resources when the popup is destroyed.</summary>
    public virtual void OnPopupDestroyed() { }

    /// <summary>Closes the popup after its window has shrunk away.</summary>
    protected void Leave(Action? close = null, bool staysDark = false)
    {
        if (Owner.GetBelow<PopupEntrance>() is { } entrance) entrance.Leave(close ?? Hide, staysDark);
        else (close ?? Hide)();
    }

    void Enter(SceneObject window)
    {
        switch (animType)
        {
            case AnimShowPopUp.ScalePunch:
                window.LocalScale = Vector2.Zero;
                window.ScaleTo(1.1f, EntryTime).Id(this).OnDone(() => window.ScaleTo(1, SettleTime).Id(this));
                break;
            case AnimShowPopUp.Movement:
                var home = window.Rect!.AnchoredPosition with { X = 0 };
                window.Rect.AnchoredPosition = home with { X = FarLeft };
                window.AnchorTo(home, EntryTime).Ease(Ease.OutQuart).Id(this);
                break;
        }
    }

    // A listener that fails must not keep the opener waiting.
    void TakeDown()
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
            Log.Error($"{this} could not be taken down", e);
        }
    }
}
