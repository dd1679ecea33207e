namespace duzero.sdk;

/// <summary>
/// The one scheduler of all advertisements: it decides when and through which network each kind loads and shows,
/// and hears every ad event. Each kind's rules stand in a file of their own.
/// </summary>
public sealed partial class AdsHelper : Component
{
    public static AdsHelper? Instance { get; private set; }

    /// <summary>1 after an interstitial or a second ad was shown, 2 after a rewarded ad.</summary>
    public static event Action<int>? CBShowFullGift;

    /// <summary>Placement and state of the native collapse ad.</summary>
    public static event Action<string, AD_State>? CB4BnCl;

    /// <summary>Kind and rectangle of a banner on the screen.</summary>
    public static event Action<int, Box>? CBGetHighBanner;

    // Set by the scene
    public AdsBase? adsAdmob;
    public AdsBase? adsAdmobMy;
    public AdsBase? adsAdmobLower;
    public AdsBase? adsAdmobMyLower;
    public AdsBase? adsFb;
    public AdsBase? adsIron;
    public AdsBase? adsApplovinMax;
    public AdsBase? adsApplovinMaxMy;
    public AdsBase? adsApplovinMaxLow;
    public AdsBase? adsMyTarget;
    public AdsBase? adsMyYandex;
    public AdsBase? adsToponMe;
    public bool isFullLoadStart;
    public bool isGiftLoadStart;
    public bool isFullLoadWhenClose;
    public bool isGiftLoadWhenClose;
    public SceneObject? obWaitAd;
    public string OpenAdIdAndroid = "";

    public ObjectAdsCf currConfig = new("default", "default");
    public Dictionary<string, ObjectAdsCf>? dicRegionWait4Campain;
    public int isNewlogFirtOpen = 24;
    public int useNativeCollapse = 1;
    public int isNtclCloseWhenClick;
    public int isApplyLogicSkip = 3;
    public bool isQcThu;
    public int islogttttttt;
    public int isNtfullNewId;
    public int FbntFullECPMCurr;
    public float FbntFullECPMdefault = 0.8f;
    public int statusLogicIron { get; set; }
    public int count4AdShowing { get; set; }
    public bool isShowFulled { get; set; }
    public int levelCurr4Full { get; set; }
    public int levelCurr4Gift { get; set; }

    public bool isShowBanner { get; set; }
    public App_Open_ad_Orien bnOrien { get; set; }
    public string memPlacementBn = "";
    public string memPlacementCl = "";
    public string memPlacementRect = "";
    public AD_BANNER_POS bnPos;
    public int bnWidth;
    public int bnMaxH = -2;
    public float bnDxCenter;
    public int bnCurrShow = -1;
    public bool isBannerClExpand;
    public int statusShowBannerAfterCloseNtCl;
    public int ntclCountShowing;

    protected override void OnCreate() => Instance ??= this;

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }
}
