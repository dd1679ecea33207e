using Games;

namespace Merge;

/// <summary>Screen of the endless game: the score, the pause button, and buttons to the other jars while this one is empty.</summary>
public sealed class ClassicScreen : ScreenUI
{
    public required Button pauseButton;
    public required ChapterGoal chapterGoal;
    public required Label points, best;
    public required SceneObject jarButtons;

    public override void Initialize(UIManager uiManager)
    {
        base.Initialize(uiManager);
        pauseButton.Clicked += () => UISettingPopup.Pause(uiManager);
        uiManager.Get<BackKey>().pause = pauseButton;
        chapterGoal.SetUp();
    }

    public void Show(int score)
    {
        points.SetValue(score);
        best.Owner.ActiveSelf = DataManager.HighScoreClassicMode > 0;
        best.SetTextByKey("games_best_x", DataManager.HighScoreClassicMode);
    }
}
