using Fazzle;

namespace PimbrelMain;

// What follows the end of a level.
public sealed partial class UIMinigameManager
{
    const float SecondsBeforeWinScreen = 1, SecondsBeforeGameOver = 2;

    /// <summary>Played on a win.</summary>
    public Particles[] confetti = [];

    public void ShowWingameUI()
    {
        if (!ShowResult(winGameUI.Owner, SecondsBeforeWinScreen)) return;
        SoundManager.Instance.PlaySFX("Confetti");
        foreach (var burst in confetti) burst.Play();
        textLevel.Owner.Parent!.PunchScale(0.16f, 0.5f, 3);
    }

    /// <summary>Shows the game over screen after a delay, during which <paramref name="eventLose"/> turns the level grey.</summary>
    public void ShowGameOverUI(EventLose? eventLose)
    {
        if (ShowResult(gameOverUI.Owner, SecondsBeforeGameOver)) eventLose?.Call();
    }

    bool ShowResult(SceneObject screen, float seconds)
    {
        if (!checkShowPopup) return false;
        checkShowPopup = false;
        TouchController.CallLater(seconds, () =>
        {
            SettingPopup.ActiveSelf = false;
            screen.ActiveSelf = true;
        }, this);
        return true;
    }
}
