using duzero.sdk;

/// <summary>The pause: sound switches, on with the level, once more from the start, or home.</summary>
public class UISettingPopup : PopupUI
{
    public Button closeButton = null!, continueButton = null!, restartButton = null!, homeButton = null!;
    public SoundSwitches switches = null!;

    public override void Initialize(UIManager manager)
    {
        base.Initialize(manager);
        closeButton.Clicked += Close;
        continueButton.Clicked += Close;
        restartButton.Clicked += RestartLevel;
        homeButton.Clicked += GoHome;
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
        GameManager.Instance!.PlayAdventureMode();
    }

    void Close() => Leave();
}
