/// <summary>
/// All tunable ad rules for one country and campaign. Some gaps are configured in seconds but kept in milliseconds. Settings
/// with a text format are stored next to the lists that they are parsed into. In the names, "full" stands for interstitials,
/// "full2" for second ads, "gift" for rewarded ads, "bn" for banners, "cl" for collapsible ones, and "nt" for native ads.
/// </summary>
public sealed partial class ObjectAdsCf
{
    public string countrycode;
    public string mediaCampain;

    /// <summary>
    /// What players see when they return to the game: 0 the phone's app-open ad, 2 that ad or else an interstitial, 3 the reverse,
    /// others an interstitial. At the first start, 4 stands for the app-open ad, too.
    /// </summary>
    public int OpenAdShowtype = 4;
    public int OpenAdShowat;
    public int OpenAdIsShowFirstOpen;
    public int OpenAdDelTimeOpen;
    public int OpenAdTimeShowStart;
    public int OpenadLvshow;
    public int OpenAdTimeWaitShowFirst;
    public int typeMyopenAd;
    public int OpenAdTimeBg;
    public string adCfPlacementOpen = "";

    public int verShowBanner;
    public int timeReloadBanner;
    public int timeChangeCl2Banner;
    public int timeAutoReloadBanner;
    public int timeAutoReloadBannerCl;
    public int typeAutoReloadBannerCl;
    public string stepShowBanner = "";
    public int bnSessionShow = 1;
    public int bnTimeStartShow;
    public string clIntervalnumover = "";
    public string adCfPlacementBanner = "";
    public string adCfPlacementCollapse = "";
    public string adCfPlacementRect = "";
    public string adCfPlacementBnNt = "";
    public string adCfPlacementNattiveCl = "";
    public string adCfPlacementRectNt = "";
    public List<int> bnStepShowCircle = [];
    public List<int> bnStepShowRe = [];
    public List<int> nativeStepShow = [];
    public string adCfPlacementNative = "";

    public int fullTotalOfday;
    public int fullLevelStart;
    public int fullSessionStart;
    public int full2LevelStart;
    public int fullTimeStart;
    public int fullDeltatime;
    public int full2Deltatime;
    public int full2TypeShow;
    public int fullShowPlaying;
    public int fullDefaultNumover = 2;
    public int full2Numover = 2;
    public int fullImgDeltatime;
    public int full2Starttime;
    public int full2Sessiontime;
    public int full2CountFull;
    public int full2Flag4VN;

    /// <summary>Bit mask: 1 allows second ads after interstitials, 2 after rewarded ads, 4 collapsible banners.</summary>
    public int fullFlagFor2vscl = 7;
    public int fullDeltaLose = 1;
    public int fullDeltaTime4Gift;
    public int fullDayActiveIdx = -1;
    public List<DayActiveCondition> fullDayActiveCon = [];
    public int fullNtIsIc = 1;
    public string full2StepShow = "";
    public string stepShowFull = "";
    public string fullStepLevel = "";
    public string fullIntervalnumover = "";
    public string adCfPlacementNtFull = "";
    public string adCfPlacementNtIcFull = "";
    public string adCfPlacementFull = "";
    public string adCfPlacementFullRwInter = "";
    public string adCfPlacementFullRwRw = "";
    public string adCfPlacementGift = "";
    public string excluseFullrunning = "";
    public List<IntervalLevelShowfull> fullListIntervalShow = [];
    public List<StepLevelShowfull> fullListStepLevelShow = [];
    public List<int> fullStepShowCircle = [];
    public List<int> fullStepShowRe = [];
    public List<int> fullExcluseShowRunning = [];
    public List<int> full2StepShowCircle = [];
    public List<int> full2StepShowRe = [];
    public List<IntervalLevelShowfull> clListIntervalShow = [];
    public int isLoadMaxLow;

    /// <summary>Limits of rewarded ads in place of interstitials, as text, which is parsed into the fields below.</summary>
    public string cfFullRw = "-1,2,5,90,90,240";
    public int fullRwType = 2;
    public int fullRwNumSession = 2;
    public int fullRwNumTotal = 5;
    public int fullRwTimeStart = 90;
    public int fullRwTimeSession = 90;
    public int fullRwDeltatime = 180;

    /// <summary>Bit mask of the enabled kinds: banners, interstitials, rewarded ads, rectangle natives.</summary>
    public int maskAdsStatus = 15;

    public int giftTotalOfday;
    public int giftDeltatime;
    public string stepShowGift = "";
    public List<int> giftStepShowCircle = [];
    public List<int> giftStepShowRe = [];

    public string mytargetStepFloorECPMBanner = "";
    public string mytargetStepFloorECPMFull = "";
    public string mytargetStepFloorECPMGift = "";
    public string yandexStepFloorECPMBanner = "";
    public string yandexStepFloorECPMFull = "";
    public string yandexStepFloorECPMGift = "";

    public int specialType;
    public string specialData = "";
    public List<SpecialConditionShow> listSpecialShow = [];
    public int typeLoadStart = 1;

    public ObjectAdsCf(string code, string media)
    {
        countrycode = code;
        mediaCampain = string.IsNullOrEmpty(media) ? "default" : media.ToLowerInvariant();
    }
}
