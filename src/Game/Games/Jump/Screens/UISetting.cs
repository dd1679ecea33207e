using Games;

namespace PimbrelJump;

/// <summary>The pause popup: sound switches, continue and home. The run is paused while it is shown.</summary>
public sealed class UISetting : PausePanel
{
    static GameManager Game => GameManager.Instance!;

    protected override void OnCreate()
    {
        switches.Toggled += UpdateUI;
        continueBtn.Clicked += Continue;
        closeBtn.Clicked += Close;
        homeBtn.Clicked += Home;
    }

    protected override void OnEnable()
    {
        Game.Pause();
        UpdateUI();
    }

    public void AnimatedUI() => popupPanel.Open();

    /// <summary>Applies the switches to the game's own sounds.</summary>
    public static void UpdateUI()
    {
        AudioController.Instance?.UpdateSound();
        AudioController.Instance?.UpdateMusic();
    }

    public void Continue() => popupPanel.Close(Game.Resume);

    public void Close() => Continue();

    /// <summary>Leaves for the hub without an ad and without counting the run.</summary>
    public void Home()
    {
        if (popupPanel.IsClosing) return;
        Game.panelGameOverBonus.BankUnclaimed();
        Game.Resume();
        global::Pimbrel.GameManager.Instance?.exit();
        Physics.Gravity = Physics.NormalGravity;
    }
}
