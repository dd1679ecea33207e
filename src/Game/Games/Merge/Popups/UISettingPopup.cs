using Games;

/// <summary>The pause menu: sound switches, and buttons for continue, restart, the endless game or the levels, and home.</summary>
public sealed class UISettingPopup : PopupUI
{
    public required SoundSwitches switches;
    public required Button closeButton, continueButton, restartButton, endlessButton, levelsButton, homeButton;

    /// <summary>Pauses the game until the popup closes.</summary>
    public static void Pause(UIManager manager)
    {
        TrackingController.OnPauseGame();
        GameManager.Instance!.Pause();
        manager.ShowPopup<UISettingPopup>(static () =>
        {
            TrackingController.OnResumeGame();
            GameManager.Instance?.Resume();
        });
    }

    public override void Initialize(UIManager manager)
    {
        base.Initialize(manager);
        closeButton.Clicked += Close;
        continueButton.Clicked += Close;
        restartButton.Clicked += RestartLevel;
        homeButton.Clicked += GoHome;
        endlessButton.Clicked += () => SwitchTo(static game => game.PlayClassicMode(0));
        levelsButton.Clicked += () => SwitchTo(static game => game.PlayAdventureMode());
        var isEndless = GameManager.GameMode == EGameMode.CLASSIC;
        endlessButton.Owner.ActiveSelf = !isEndless;
        levelsButton.Owner.ActiveSelf = isEndless;
        switches.Toggled = static () => AudioManager.Instance?.EnableMusic(SoundManager.Instance.onMusic);
    }

    public void GoHome()
    {
        if (!isShowing) return;
        Hide();
        GameManager.Instance!.GoHome();
    }

    public void RestartLevel()
    {
        if (!isShowing) return;
        TrackingController.OnReplay();
        Hide();
        GameManager.Instance!.Restart();
    }

    /// <summary>Switches to the levels or the endless game.</summary>
    void SwitchTo(Action<GameManager> play)
    {
        if (!isShowing) return;
        TrackingController.OnBackToMenu();
        Hide();
        play(GameManager.Instance!);
    }

    void Close() => HideAnimated();
}
