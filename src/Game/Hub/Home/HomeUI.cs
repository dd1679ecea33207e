namespace PimbrelMain;

/// <summary>The hub's first tab: the chapter with the hero, what can be claimed, and Play.</summary>
public sealed partial class HomeUI : BaseUI
{
    public static HomeUI? Instance { get; private set; }

    public HearTicker listenHear = null!;
    public Button avatarBtn = null!, noadsBtn = null!, settingBtn = null!;
    public Image iconAvatar = null!;
    public Label heartText = null!, ticket = null!, starText = null!;

    /// <summary>The game being played, or the last one.</summary>
    public SceneObject? currentGameObject;

    /// <summary>The chapter scene.</summary>
    public SceneObject chapter = null!;
    public Button btnPlay = null!, dailyBtn = null!, ArchievementBtn = null!, chapBtn = null!, clamDailyBtn = null!, timeRewardBtn = null!;
    public Label txt_TimeRewarInHome = null!;
    public UIManager uIManager = null!;

    /// <summary>The player is back from any game.</summary>
    public Action? OnObjectDestroyed;
    public Action? endHandClickTutotial, exitBuildChapter, exitDailyTutorial;

    /// <summary>The countdown of the timed rewards.</summary>
    public Label timeRewardText => txt_TimeRewarInHome;

    public void Init(UIManager _uIManager) => uIManager = _uIManager;

    /// <summary>Starts a game: 1 is the cake tower.</summary>
    public void OnClickPlayGame(int index, bool isLoading) { }

    public void PlayGame() { }
    public void BackHome() { }

    /// <summary>Writes the boosters of a game that ended back to their file.</summary>
    public void switchTypeMiniGame(BaseID? obj) { }

    /// <summary>Points at what the player should try next.</summary>
    public void HandleTutorial() { }
    public void HandleAchievementNotify() { }
    public void HandleChapterNotify() { }
    public void OpenPopupDaily() { }
    public void exitDaily() { }
    public void CallFunctionTutorial() => endHandClickTutotial?.Invoke();

    protected override void OnCreate() => Instance = this;

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }
}
