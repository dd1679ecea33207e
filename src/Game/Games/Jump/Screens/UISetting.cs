namespace PimbrelJump;

/// <summary>The pause popup: sound switches, continue and home. The run is paused while it is shown.</summary>
public sealed class UISetting : PausePanel
{
    static GameManager Game => GameManager.Instance!;

    protected override void OnCreate()
    {
        switches.Turned += UpdateUI;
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

    /// <summary>The game's own sounds follow the switches.</summary>
    public static void UpdateUI()
    {
        AudioController.Instance?.UpdateSound();
        AudioController.Instance?.UpdateMusic();
    }

    public void Continue() => popupPanel.Leave(Game.Resume);

    /// <summary>Closes as <see cref="Continue"/> does.</summary>
    public void Close() => Continue();

    /// <summary>Leaves for the hub without an ad and without counting the run.</summary>
    public void Home()
    {
        if (popupPanel.IsLeaving) return;
        Game.panelGameOverBonus.BankRest();
        Game.Resume();
        global::Pimbrel.GameManager.Instance?.exit();
        Physics.Gravity = Physics.NormalGravity;
    }
}
