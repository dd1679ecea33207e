namespace duzero.sdk;

// How each kind of ad uses the plug-in.
public sealed partial class AdsAdmobMy
{
    readonly FullScreenAds fullRwInter, fullRwRw;
    readonly BannerAds<AdPlacementBanner> collapsible, rectangle;
    readonly BannerAds<AdPlacementNative> bannerNative, rectangleNative, nativeCollapse;

    public AdsAdmobMy()
    {
        openAd = new(this, "openad", dicPLOpenAd, AdsAdmobMyBridge.EventsOf("onOpenAd"))
        {
            Find = (placement, _) => getPlOpenAd(placement),
            Request = (placement, id) => Bridge.loadOpenAd(placement, id),
            Open = placement => Bridge.showOpenAd(placement),
            IsId = IsAdMobId,
            Count = (_, report) => Count(report, isOpenAd2 ? [] : ["show_ads_total_imp", "show_ads_full_imp", "show_ads_full_imp_0_oad"]),
            Closed = onFullClose,
        };
        nativeFull = new(this, "native_full", dicPLNtFull, AdsAdmobMyBridge.EventsOf("onNativeFull"))
        {
            Find = getPlNtFull,
            Request = (placement, id) => Bridge.loadNativeFull(placement, id, (int)advhelper.bnOrien),
            IsId = IsAdMobId,
            Count = (placement, report) => CountNativeFull("nt", placement, report),
            Clicked = CountNativeFullClick,
            Closed = onFullClose,
        };
        nativeIcFull = new(this, "native_full", dicPLNtIcFull, AdsAdmobMyBridge.EventsOf("onNativeIcFull"))
        {
            Find = getPlNtIcFull,
            Request = (placement, id) => Bridge.loadNativeIcFull(placement, id, (int)advhelper.bnOrien),
            IsId = IsAdMobId,
            Count = (placement, report) => CountNativeFull("ntic", placement, report),
            Clicked = CountNativeFullClick,
            Closed = onFullClose,
        };
        full = new(this, "interstitial", dicPLFull, AdsAdmobMyBridge.EventsOf("onInterstitial"))
        {
            Find = getPlFull,
            Request = (placement, id) => Bridge.loadFull(placement, id),
            Open = placement => Bridge.showFull(placement),
            Discard = placement => Bridge.clearCurrFull(placement),
            IsId = IsAdMobId,
            Count = (_, report) => Count(report, isFull2 ? [] : ["show_ads_total_imp", "show_ads_full_imp", "show_ads_full_imp_0"]),
            Closed = onFullClose,
        };
        fullRwInter = new(this, "rewarded_interstitial", dicPLFullRwInter, AdsAdmobMyBridge.EventsOf("onInterRwInter"))
        {
            Find = getPlFullRwInter,
            Request = (placement, id) => Bridge.loadFullRwInter(placement, id),
            Open = placement => Bridge.showFullRwInter(placement),
            IsId = IsAdMobId,
            Count = (_, report) => Count(report, "show_ads_total_imp", "show_ads_full_rwin_imp_0"),
            PaysReward = true,
            Closed = onFullClose,
        };
        fullRwRw = new(this, "rewarded", dicPLFullRwRw, AdsAdmobMyBridge.EventsOf("onInterRwRw"))
        {
            Find = getPlFullRwRw,
            Request = (placement, id) => Bridge.loadFullRwRw(placement, id),
            Open = placement => Bridge.showFullRwRw(placement),
            IsId = IsAdMobId,
            Count = (_, report) => Count(report, "show_ads_total_imp", "show_ads_full_rwrw_imp_0"),
            PaysReward = true,
            Closed = onFullClose,
        };
        gift = new(this, "rewarded", dicPLGift, AdsAdmobMyBridge.EventsOf("onReward"))
        {
            Find = (placement, _) => getPlGift(placement),
            Request = (placement, id) => Bridge.loadGift(placement, id),
            Open = placement => Bridge.showGift(placement),
            Discard = placement => Bridge.clearCurrGift(placement),
            Count = (_, report) => Count(report, "show_ads_total_imp", "show_ads_reward_imp", "show_ads_reward_imp_0"),
            PaysReward = true,
            Closed = onGiftClose,
        };

        banner = new(this, "banner", dicPLBanner, AdsAdmobMyBridge.EventsOf("onBN"))
        {
            Find = placement => getPlBanner(placement, type: 0),
            Request = (placement, id) => Bridge.loadBanner(placement, id),
            Hide = () => Bridge.hideBanner(),
            Count = (_, report) => Count(report, "show_ads_bn", "show_ads_bn_nm_0"),
            ReportsScreen = true,
            Appeared = _ => HideOthers(adsType),
            Loaded = _ => advhelper.onBannerLoadOk(adsType),
            Failed = _ => advhelper.onBannerLoadFail(adsType),
        };
        collapsible = new(this, "banner_collapse", dicPLCl, AdsAdmobMyBridge.EventsOf("onBNCl"))
        {
            Find = placement => getPlBanner(placement, type: 1),
            Request = (placement, id) => Bridge.loadBannerCl(placement, id),
            Hide = () => Bridge.hideBannerCl(),
            Count = (_, report) => Count(report, "show_ads_bn", "show_ads_bn_cl_0"),
            Appeared = _ => OnCollapsibleAppeared(),
            Loaded = _ => advhelper.onBannerLoadOk(adsType),
            Failed = ReplaceFailedCollapsible,
            Opened = OnExpanded,
            Closed = OnCollapsed,
            Clicked = () => wasClicked = true,
        };
        rectangle = new(this, "banner_rect", dicPLRect, AdsAdmobMyBridge.EventsOf("onBNRect"))
        {
            Find = placement => getPlBanner(placement, type: 2),
            Request = (placement, id) => Bridge.loadBannerRect(placement, id),
            Hide = () => Bridge.hideBannerRect(),
            Count = (_, report) => Count(report, "show_ads_bn", "show_ads_bn_rect_0"),
        };
        bannerNative = new(this, "native_banner", dicPLBnNt, AdsAdmobMyBridge.EventsOf("onBNNative"))
        {
            Find = getPlBnNt,
            Request = (placement, id) => Bridge.loadBnNt(placement, id),
            Hide = () => Bridge.hideBnNt(),
            Count = (_, report) => Count(report, "show_ads_nt", "show_ads_nt_bn"),
            ReportsScreen = true,
            Appeared = _ => HideOthers(AdCode.AdMobNative),
            Loaded = _ => advhelper.onBannerLoadOk(adsType),
            Failed = _ => advhelper.onBannerLoadFail(adsType),
        };
        rectangleNative = new(this, "native_custome", dicPLRectNt, AdsAdmobMyBridge.EventsOf("onRectNative"))
        {
            Find = getPlRectNt,
            Request = (placement, id) => Bridge.loadRectNt(placement, id),
            Hide = () => Bridge.hideRectNt(),
            Count = (_, report) => Count(report, "show_ads_nt", "show_ads_nt_bn"),
            ReportsScreen = true,
        };
        nativeCollapse = new(this, "native_collapse", dicPLNativeCl, AdsAdmobMyBridge.EventsOf("onNativeCl"))
        {
            Find = getPlNtCl,
            Request = (placement, id) => Bridge.loadNativeCl(placement, id, (int)advhelper.bnOrien),
            Hide = () => Bridge.hideNativeCl(),
            Count = (_, report) => Count(report, "show_ads_nt", "show_ads_nt_cl"),
            Loaded = ad => ad.hasLoaded = true,
            Opened = OnNativeCollapseShowed,
            Closed = OnNativeCollapseDismissed,
            FailedToShow = report => advhelper.onBnClCb(report.Placement, AD_State.AD_SHOW_FAIL),
        };
        tables = Tables();
    }

    protected override IAdKind?[] Kinds =>
        [.. base.Kinds, fullRwInter, fullRwRw, collapsible, rectangle, bannerNative, rectangleNative, nativeCollapse];

    internal static bool IsAdMobId(string id) => id.Contains("ca-app-pub", StringComparison.Ordinal);
}
