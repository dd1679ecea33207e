using Games;

namespace Fishing;

/// <summary>The pause popup. The game is paused while it is shown.</summary>
public sealed class UISetting : PausePanel
{
    static GameManager Game => GameManager.Instance!;

    protected override void OnCreate()
    {
        continueBtn.Clicked += OnContinueClick;
        closeBtn.Clicked += OnCloseClick;
        homeBtn.Clicked += OnHomeClick;
    }

    public void Initialize()
    {
        if (Owner.ActiveSelf) return;
        Game.PauseHandler();
        popupPanel.Open();
    }

    public void OnContinueClick()
    {
        Game.UnPauseHandler();
        Owner.ActiveSelf = false;
    }

    public void OnCloseClick() => OnContinueClick();

    public void OnHomeClick() => Game.LeaveFromPause();
}
