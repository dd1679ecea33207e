/// <summary>What stands over the endless game: the way to its jars, and the pause.</summary>
public class ClassicScreen : ScreenUI
{
    public Button pauseButton = null!;
    public ChapterGoal chapterGoal = null!;

    public override void Initialize(UIManager uiManager)
    {
        base.Initialize(uiManager);
        pauseButton.Clicked += () => UISettingPopup.Pause(uiManager);
        uiManager.Get<BackKey>()!.pause = pauseButton;
        chapterGoal.SetUp();
    }
}
