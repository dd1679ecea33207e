using duzero.sdk;

namespace PimbrelMain;

using Pimbrel;

/// <summary>Root of the hub's screen: the tabs, the bars and the popups.</summary>
public sealed partial class UIManager : SceneSingleton<UIManager>
{
    /// <summary>The hub's canvas.</summary>
    public SceneObject rectTransformCanvas = null!;
    public HomeUI homeUI = null!;

    /// <summary>The balances, shown on the home and games tabs.</summary>
    public SceneObject TopHolder = null!;
    public UIMinigameManager? uIMinigameManager => UIMinigameManager.Instance;
    public ShopUI shopUI = null!;
    public StotyUI stotyUI = null!;
    public MinigamesUI minigameUI = null!;
    public AvatarPopup avatarPopup = null!;

    /// <summary>The button of the games tab.</summary>
    public Button minigameButton = null!;
    public SceneObject bottomBtn = null!;
    public ClaimGift claimGift = null!;
    public Loading loading = null!;
    public UIDaily listenDaily = null!;
    public RewardTime listenRewardTime = null!;
    public ArchievementPopup ArchievementPopup = null!;
    public NextChapter _NextChapter = null!;
    public UIShopSkin ShopSkin = null!;
    public SceneObject Setting = null!;

    /// <summary>The popups that the chapter button opens: build, next chapter, more chapters coming soon.</summary>
    public SceneObject _buildScrolView = null!, _nextScrolView = null!, _comingSoonView = null!;

    /// <summary>Shown while an earlier chapter is being viewed.</summary>
    public SceneObject _viewOldChapterScrolView = null!;

    /// <summary>Where an audio ad is shown; set by the current game.</summary>
    public SceneObject rectAudio = null!;

    /// <summary>Whether the games tab is current, so that a game returns to it.</summary>
    public bool checkTabMinigames;

    /// <summary>Whether the camera may follow the chicken in the escape game.</summary>
    public bool checkCam;

    /// <summary>Opens the home tab and starts the timed rewards.</summary>
    public void Setup()
    {
        currentIDPanel = HomeTab;
        SwitchPopup(HomeTab, false);
        listenRewardTime.StartOnEnable();
    }

    /// <summary>Records when the player closed an expanded banner, which delays the next one.</summary>
    public void handerCollapseState(string placement, AD_State state)
    {
        if (state != AD_State.AD_CLOSE) return;
        if (placement == "home_bar") ConfigNewAds.TimeNext = ConfigNewAds.TimeStart;
        else if (placement is "cl_win_lose1" or "cl_win_lose2") ConfigNewAds.TimeNext1 = ConfigNewAds.TimeStart;
    }

    /// <summary>Adds a costume that was won in the jump game to the wardrobe.</summary>
    public void SaveDataInJumGame(string _nameAnimation) => ShopSkin.SaveDataRewardInGame(_nameAnimation);

    protected override void OnStart()
    {
        AdsHelper.CB4BnCl += handerCollapseState;
        ConfigNewAds.TimeNext = ConfigNewAds.TimeNext1 = ConfigNewAds.TimeNext2 = ConfigNewAds.TimeStart;
        homeUI.Init(this);
        sizeWidth = Canvas.Size.X / BarWidthInButtons;
        for (var i = 0; i < mainButtons.Count; i++)
        {
            var tab = i;
            mainButtons[i].button.Clicked = () =>
            {
                if (!IsGameLoading) SwitchPopup(tab, true);
            };
        }
        Setup();
        minigameUI.Init();
        // The program may have been closed in a game, after an achievement was reached.
        homeUI.HandleAchievementNotify();
        // Delayed, because the hint copies the chapter button, which the story sets up first.
        After(0, homeUI.HandleTutorial);
    }

    protected override void OnDestroy()
    {
        AdsHelper.CB4BnCl -= handerCollapseState;
        base.OnDestroy();
    }
}
