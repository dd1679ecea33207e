using Fazzle;

namespace PimbrelMain;

// What follows the end of a level.
public sealed partial class UIMinigameManager
{
    const float SecondsToWin = 1, SecondsToGameOver = 2;

    /// <summary>Rains down at a win.</summary>
    public Particles confetti = null!;

    public void ShowWingameUI()
    {
        if (ShowResult(winGameUI.Owner, SecondsToWin)) confetti.Play();
    }

    /// <summary>Turns the lost level grey, when it can, before the screen comes.</summary>
    public void ShowGameOverUI(EventLose? eventLose)
    {
        if (ShowResult(gameOverUI.Owner, SecondsToGameOver)) eventLose?.Call();
    }

    bool ShowResult(SceneObject screen, float seconds)
    {
        if (!checkShowPopup) return false;
        checkShowPopup = false;
        Tweening.Call(seconds, () =>
        {
            SettingPopup.ActiveSelf = false;
            screen.ActiveSelf = true;
        }, this).Unscaled();
        return true;
    }
}
