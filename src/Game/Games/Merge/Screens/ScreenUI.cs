/// <summary>A screen that fills the merge game's canvas; one is current at a time.</summary>
public abstract class ScreenUI : Component
{
    /// <summary>Whether the screen is kept for reuse instead of being destroyed when another screen replaces it.</summary>
    public bool isCache;

    static ScreenUI() => Statics.OnReset(static () => OnDestroyScreen = null);

    /// <summary>Raised when a screen is no longer needed.</summary>
    public static event Action<ScreenUI>? OnDestroyScreen;

    protected UIManager uiManager { get; private set; } = null!;

    public virtual void Initialize(UIManager uiManager) => this.uiManager = uiManager;

    public virtual void Active() => Owner.ActiveSelf = true;

    public virtual void Deactive()
    {
        Owner.ActiveSelf = false;
        if (isCache) return;
        OnDestroyScreen?.Invoke(this);
        OnScreenDestroyed();
    }

    /// <summary>Override to release tweens and callbacks.</summary>
    public virtual void OnScreenDestroyed() { }
}
