using duzero.sdk;

namespace PimbrelMain;

/// <summary>Root of the hub's screen: the tabs, the bars and the popups.</summary>
public sealed partial class UIManager : Component
{
    public static UIManager? Instance { get; private set; }

    public HomeUI homeUI = null!;
    public SceneObject TopHolder = null!;
    public UIMinigameManager? uIMinigameManager;
    public ShopUI shopUI = null!;
    public StotyUI stotyUI = null!;
    public MinigamesUI minigameUI = null!;
    public AvatarPopup avatarPopup = null!;

    /// <summary>The button of the games tab.</summary>
    public Button minigameButton = null!;
    public SceneObject bottomBtn = null!;
    public Pimbrel.ClaimGift claimGift = null!;
    public Loading loading = null!;
    public int currentIDPanel;
    public List<MainButton> mainButtons = [];

    /// <summary>The tabs' panels.</summary>
    public SceneObject conten = null!;

    /// <summary>The games tab is current: a game that ends leads back to it.</summary>
    public bool checkTabMinigames;
    public Pimbrel.UIDaily listenDaily = null!;
    public RewardTime listenRewardTime = null!;
    public ArchievementPopup ArchievementPopup = null!;
    public Pimbrel.NextChapter _NextChapter = null!;
    public UIShopSkin ShopSkin = null!;
    public SceneObject Setting = null!;

    /// <summary>Some puzzle games let the camera follow their hero only while this is set.</summary>
    public bool checkCam;
    public bool oneCheck;

    public HomeUI _homeUI => homeUI;
    public AvatarPopup _avatarPopup => avatarPopup;

    /// <summary>Shows a tab: 0 events, 1 shop, 2 home, 3 games, 4 story.</summary>
    public void SwitchPopup(int _id, bool isSoundFx) { }

    /// <summary>Lets a popup pop up.</summary>
    public static void AnimationOpentPopup(SceneObject objPopup, Action? onCompeleted) { }

    /// <summary>Shows or hides everything of the hub around a game.</summary>
    public void ShowMinigameInGame(bool check) { }

    /// <summary>Puts a game's canvas before the game's world.</summary>
    public void ChangeCamUI(Canvas canvas) => canvas.Order = Math.Max(canvas.Order, 0);

    /// <summary>Offers an audio advertisement its place while a game is played.</summary>
    public void ShowAudioMinigame() { }

    /// <summary>Hands a costume that was won in the jump game to the wardrobe.</summary>
    public void SaveDataInJumGame(string _nameAnimation) => ShopSkin.SaveDataRewardInGame(_nameAnimation);

    protected override void OnCreate()
    {
        if (!Instance.Exists()) Instance = this;
    }

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }
}
