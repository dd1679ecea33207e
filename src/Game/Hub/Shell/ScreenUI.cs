namespace PimbrelMain;

/// <summary>A screen with a reference to the hub's manager. Nothing in the game uses this.</summary>
public sealed class ScreenUI : Component
{
    public UIManager? uiManager;

    public void Initialize(UIManager uiManager) => this.uiManager = uiManager;
    public void Active() => Owner.ActiveSelf = true;
    public void Deactive() => Owner.ActiveSelf = false;
}
