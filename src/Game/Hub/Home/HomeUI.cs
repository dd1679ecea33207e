namespace PimbrelMain;

/// <summary>The home tab: the chapter with the hero, what can be claimed, and Play.</summary>
public sealed partial class HomeUI : BaseUI
{
    public static HomeUI? Instance { get; private set; }

    public HearTicker listenHear = null!;
    public Button avatarBtn = null!, noadsBtn = null!, settingBtn = null!;
    public Image iconAvatar = null!;

    /// <summary>The chapter scene.</summary>
    public SceneObject chapter = null!;
    public Button btnPlay = null!, dailyBtn = null!, ArchievementBtn = null!, chapBtn = null!, timeRewardBtn = null!, skinBtn = null!;

    /// <summary>Progress of the chapter's tasks, as a bar and as text ("3/8").</summary>
    public Slider fillProgress = null!;
    public Label txt_FillProgress = null!, txt_TimeRewarInHome = null!;
    public UIManager uIManager = null!;

    /// <summary>Template of the guide for new players.</summary>
    public string _tutorial = GuideScreen.Template;

    /// <summary>Called when the player returns from a game.</summary>
    public Action? OnObjectDestroyed;

    /// <summary>
    /// Callbacks for the guide: the player did what its hand points at, closed the build popup, or closed the daily gift.
    /// </summary>
    public Action? endHandClickTutotial, exitBuildChapter, exitDailyTutorial;

    /// <summary>The countdown of the timed rewards.</summary>
    public Label timeRewardText => txt_TimeRewarInHome;

    public void Init(UIManager _uIManager)
    {
        uIManager = _uIManager;
        dailyBtn.Clicked += DailyOpen;
        timeRewardBtn.Clicked += OpenTimeReward;
        chapBtn.Clicked += buildChapter;
        settingBtn.Clicked += SettingOpen;
        ArchievementBtn.Clicked += ArchievementOpen;
        skinBtn.Clicked += SkinOpen;
        avatarBtn.Clicked += AvatarOpen;
        noadsBtn.Clicked += BuyNoAds;
        btnPlay.Clicked += static () => MinigamesUI.GoTo(EGameGet.Game_Jump);
        if (Manager.Instance.Tutorial) StartGuide();
        iconAvatar.Sprite = uIManager.avatarPopup._avatars[uIManager.avatarPopup.ActiveId];
    }

    public void EditFillChapter(float fill, int indexCurrent, int indexMax)
    {
        fillProgress.Value = fill;
        txt_FillProgress.Text = $"{indexCurrent}/{indexMax}";
    }

    public void CallFunctionTutorial() => endHandClickTutotial?.Invoke();

    protected override void OnCreate() => Instance = this;

    protected override void OnEnable()
    {
        listenHear.ChangeValue();
        Show(achievementNotifyObj, Prefs.GetInt("HaveMissionCompleted") == 1);
        ResetCamera();
        HandleChapterNotify();
        HandleGiftNotify();
    }

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }

    void StartGuide()
    {
        Templates.Create(_tutorial, Owner);
        listenHear._callGameUI += CallFunctionTutorial;
        uIManager.listenDaily._callGameUI += CallFunctionTutorial;
    }

    static void ResetCamera()
    {
        if (Camera.Main is { } camera) camera.Owner.Position = Vector2.Zero;
    }
}
