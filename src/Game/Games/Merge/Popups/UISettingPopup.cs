/// <summary>The pause: sound switches, on with the game, once more from the start, to the endless jar and back to the levels, or home.</summary>
public class UISettingPopup : PopupUI
{
    public Button closeButton = null!, continueButton = null!, restartButton = null!, endlessButton = null!, levelsButton = null!, homeButton = null!;
    public SoundSwitches switches = null!;

    /// <summary>Lets the game wait until the popup closes.</summary>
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
        endlessButton.Clicked += () => Change(static game => game.PlayClassicMode(0));
        levelsButton.Clicked += () => Change(static game => game.PlayAdventureMode());
        var isEndless = GameManager.GameMode == EGameMode.CLASSIC;
        (endlessButton.Owner.ActiveSelf, levelsButton.Owner.ActiveSelf) = (!isEndless, isEndless);
        switches.Turned = static () => AudioManager.Instance?.EnableMusic(SoundManager.Instance.onMusic);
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

    /// <summary>Leaves for the levels or the endless jar.</summary>
    void Change(Action<GameManager> play)
    {
        if (!isShowing) return;
        TrackingController.OnBackToMenu();
        Hide();
        play(GameManager.Instance!);
    }

    void Close() => Leave();
}
