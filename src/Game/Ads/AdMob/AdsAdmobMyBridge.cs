/*
 * Gives the game one typed entry to the AdMob plug-in and one place to listen for its answers.
 * Requests go down through the AdsAdmobMyIF view of PlugIn, with some arguments, such as the iPad
 * flag and a zero delay, filled in on the way. Answers come back separately: the plug-in reports a
 * kind code, EventsOf turns it into a name prefix, and AdEvents raises the static events with that
 * prefix. A load therefore returns nothing and its outcome arrives as an event, while a show
 * returns a bool. AdsAdmobMy sends log and targeting settings before it builds its placement
 * tables.
 */
using duzero.plugin.Android;

namespace duzero.sdk;

/// <summary>Connects the game to the AdMob plug-in.</summary>
public sealed class AdsAdmobMyBridge : AdBridge<AdsAdmobMyBridge, AdsAdmobMyAndroid>
{
#pragma warning disable CS0067 // AdEvents raises them by name.
    /// <summary>
    /// AdEvents finds these by name, so the prefix onOpenAd plus Loaded has to remain spelled
    /// onOpenAdLoaded. Being static, they outlive an object that subscribes, which must unsubscribe
    /// when it goes.
    /// </summary>
    public static event Action<AdReport>? onOpenAdLoaded, onOpenAdLoadFail, onOpenAdFailedToShow, onOpenAdShowed, onOpenAdClick,
        onOpenAdImpresstion, onOpenAdDismissed, onOpenAdPaid;
    /// <summary>
    /// This prefix is also the start of the onBNCl, onBNRect and onBNNative names, so only the
    /// whole name tells the kinds apart. These four kinds use Open, Close and Impression where
    /// onInterstitial uses Showed, Dismissed and Impresstion.
    /// </summary>
    public static event Action<AdReport>? onBNLoaded, onBNLoadFail, onBNOpen, onBNClick, onBNImpression, onBNClose, onBNPaid;
    public static event Action<AdReport>? onBNClLoaded, onBNClLoadFail, onBNClOpen, onBNClClick, onBNClImpression, onBNClClose, onBNClPaid;
    public static event Action<AdReport>? onBNRectLoaded, onBNRectLoadFail, onBNRectOpen, onBNRectClick, onBNRectImpression, onBNRectClose,
        onBNRectPaid;
    public static event Action<AdReport>? onBNNativeLoaded, onBNNativeLoadFail, onBNNativeOpen, onBNNativeClick, onBNNativeImpression,
        onBNNativeClose, onBNNativePaid;
    public static event Action<AdReport>? onNativeClLoaded, onNativeClLoadFail, onNativeClFailedToShow, onNativeClShowed, onNativeClClick,
        onNativeClImpresstion, onNativeClDismissed, onNativeClPaid;
    /// <summary>
    /// Has no event for opening, closing or a failed show, so the bool from showRectNt is the sign
    /// of whether the ad appears.
    /// </summary>
    public static event Action<AdReport>? onRectNativeLoaded, onRectNativeLoadFail, onRectNativeClick, onRectNativeImpression,
        onRectNativePaid;
    /// <summary>
    /// FinishShow is a separate event from Dismissed, so a handler has to pick the one it means;
    /// onOpenAd and onNativeCl have only Dismissed.
    /// </summary>
    public static event Action<AdReport>? onNativeFullLoaded, onNativeFullLoadFail, onNativeFullFailedToShow, onNativeFullShowed,
        onNativeFullClick, onNativeFullImpresstion, onNativeFullDismissed, onNativeFullFinishShow, onNativeFullPaid;
    public static event Action<AdReport>? onNativeIcFullLoaded, onNativeIcFullLoadFail, onNativeIcFullFailedToShow, onNativeIcFullShowed,
        onNativeIcFullClick, onNativeIcFullImpresstion, onNativeIcFullDismissed, onNativeIcFullFinishShow, onNativeIcFullPaid;
    public static event Action<AdReport>? onInterstitialLoaded, onInterstitialLoadFail, onInterstitialFailedToShow, onInterstitialShowed,
        onInterstitialClick, onInterstitialImpresstion, onInterstitialDismissed, onInterstitialFinishShow, onInterstitialPaid;
    /// <summary>
    /// Reward is an event apart from Dismissed and FinishShow, so the closing of the ad is not in
    /// itself a sign that a reward is due. The Reward suffix also exists for onInterRwRw and
    /// onReward.
    /// </summary>
    public static event Action<AdReport>? onInterRwInterLoaded, onInterRwInterLoadFail, onInterRwInterFailedToShow,
        onInterRwInterImpresstion, onInterRwInterShowed, onInterRwInterClick, onInterRwInterDismissed, onInterRwInterFinishShow,
        onInterRwInterReward, onInterRwInterPaid;
    public static event Action<AdReport>? onInterRwRwLoaded, onInterRwRwLoadFail, onInterRwRwFailedToShow, onInterRwRwImpresstion,
        onInterRwRwShowed, onInterRwRwClick, onInterRwRwDismissed, onInterRwRwFinishShow, onInterRwRwReward, onInterRwRwPaid;
    /// <summary>
    /// The prefix here is onReward, so the suffix Reward gives the doubled name onRewardReward.
    /// </summary>
    public static event Action<AdReport>? onRewardLoaded, onRewardLoadFail, onRewardFailedToShow, onRewardShowed, onRewardClick,
        onRewardImpresstion, onRewardDismissed, onRewardFinishShow, onRewardReward, onRewardPaid;
#pragma warning restore CS0067

    static AdsAdmobMyIF adsAdmobIF => PlugIn;

    public void Initialize() => adsAdmobIF.Initialize();
    /// <summary>
    /// Runs at set-up and again whenever AdPrivacy.Changed fires, since AdsAdmobMy then sends the
    /// targeting anew, so the plug-in can receive it more than once.
    /// </summary>
    public void targetingAdContent(bool isChild, bool isUnderAgeConsent, int rating) =>
        adsAdmobIF.targetingAdContent(isChild, isUnderAgeConsent, rating);
    public void setLog(bool isLog) => adsAdmobIF.setLog(isLog);
    /// <summary>
    /// Goes through PlugIn itself because AdsAdmobMyIF does not declare setTestDevices.
    /// </summary>
    public void setTestDevices(string testDevices) => PlugIn.setTestDevices(testDevices);

    /// <summary>
    /// The Android side sends v6 as the flag v6 &gt; 0, so 10 and 1 have the same effect there; the
    /// other five stay numbers.
    /// </summary>
    public void setCfNtFull(int v1, int v2, int v3, int v4, int v5, int v6) => adsAdmobIF.setCfNtFull(v1, v2, v3, v4, v5, v6);
    public void setCfNtdayClick(string cfdayclick) => adsAdmobIF.setCfNtdayClick(cfdayclick);
    public void setCfNtFullFbExcluse(int rows, int columns, string areaExcluse) =>
        adsAdmobIF.setCfNtFullFbExcluse(rows, columns, areaExcluse);
    public void setCfNtCl(int v1, int v2, int v3, int v4) => adsAdmobIF.setCfNtCl(v1, v2, v3, v4);
    /// <summary>
    /// areaExcluse is passed on as unparsed text: from "6;5;a,b;2" AdsAdmobMy sends 6 rows, 5
    /// columns, "a,b" and level 2.
    /// </summary>
    public void setCfNtClFbExcluse(int rows, int columns, string areaExcluse, int levelFlick) =>
        adsAdmobIF.setCfNtClFbExcluse(rows, columns, areaExcluse, levelFlick);
    public void setTypeBnnt(bool isShowMedia) => adsAdmobIF.setTypeBnnt(isShowMedia);

    public void loadOpenAd(string placement, string adsId) => adsAdmobIF.loadOpenAd(placement, adsId);
    /// <summary>
    /// Fills in 0 for timeDelay, which callers can't change; showFull, showFullRwInter and
    /// showFullRwRw do the same.
    /// </summary>
    public bool showOpenAd(string placement) => adsAdmobIF.showOpenAd(placement, 0);

    /// <summary>
    /// The iPad flag is read here on load and again in showBanner, so callers don't have to keep
    /// the two calls in agreement.
    /// </summary>
    public void loadBanner(string placement, string adsId) => adsAdmobIF.loadBanner(placement, adsId, SdkUtil.isiPad());
    public bool showBanner(string placement, int pos, int width, int maxH, int orien, float dxCenter) =>
        adsAdmobIF.showBanner(placement, pos, width, maxH, orien, SdkUtil.isiPad(), dxCenter);
    public void hideBanner() => adsAdmobIF.hideBanner();
    public void destroyBanner() => adsAdmobIF.destroyBanner();

    public void loadBannerCl(string placement, string adsId) => adsAdmobIF.loadBannerCl(placement, adsId, SdkUtil.isiPad());
    public bool showBannerCl(string placement, int pos, int width, int maxH, int orien, float dxCenter) =>
        adsAdmobIF.showBannerCl(placement, pos, width, maxH, orien, SdkUtil.isiPad(), dxCenter);
    public void hideBannerCl() => adsAdmobIF.hideBannerCl();
    public void destroyBannerCl() => adsAdmobIF.destroyBannerCl();

    public void loadBannerRect(string placement, string adsId) => adsAdmobIF.loadBannerRect(placement, adsId);
    public bool showBannerRect(string placement, int pos, float width, int maxH, float dxCenter, float dyVertical) =>
        adsAdmobIF.showBannerRect(placement, pos, width, maxH, dxCenter, dyVertical);
    public void hideBannerRect() => adsAdmobIF.hideBannerRect();
    public void destroyBannerRect() => adsAdmobIF.destroyBannerRect();

    public void loadBnNt(string placement, string adsId) => adsAdmobIF.loadBnNt(placement, adsId, SdkUtil.isiPad());
    /// <summary>
    /// The vertical offset is fixed at 0 here, while showBannerRect lets its caller set one.
    /// </summary>
    public bool showBnNt(string placement, int pos, int width, int maxH, int orien, float dxCenter, int trefresh) =>
        adsAdmobIF.showBnNt(placement, pos, width, maxH, orien, SdkUtil.isiPad(), dxCenter, dyVertical: 0, trefresh);
    public void hideBnNt() => adsAdmobIF.hideBnNt();
    public void destroyBnNt() => adsAdmobIF.destroyBnNt();

    /// <summary>
    /// Orientation is given when the ad is loaded; showNativeCl has no parameter for it, so a
    /// change of orientation between the two calls is not passed on.
    /// </summary>
    public void loadNativeCl(string placement, string adsId, int orient) => adsAdmobIF.loadNativeCl(placement, adsId, orient);
    public bool showNativeCl(string placement, int pos, int width, float dxCenter, bool isHideBtClose, bool isLouWhenick) =>
        adsAdmobIF.showNativeCl(placement, pos, width, dxCenter, isHideBtClose, isLouWhenick);
    public void hideNativeCl() => adsAdmobIF.hideNativeCl();

    public void loadRectNt(string placement, string adsId) => adsAdmobIF.loadRectNt(placement, adsId);
    public bool showRectNt(string placement, int pos, int orient, float width, float height, float dx, float dy) =>
        adsAdmobIF.showRectNt(placement, pos, orient, width, height, dx, dy);
    public void hideRectNt() => adsAdmobIF.hideRectNt();

    public void loadNativeFull(string placement, string adsId, int orient) => adsAdmobIF.loadNativeFull(placement, adsId, orient);
    public bool showNativeFull(string placement, bool isNham, int timeShowBtClose, int timeDelay, bool isAutoCloseWhenClick) =>
        adsAdmobIF.showNativeFull(placement, isNham, timeShowBtClose, timeDelay, isAutoCloseWhenClick);
    public void loadNativeIcFull(string placement, string adsId, int orient) => adsAdmobIF.loadNativeIcFull(placement, adsId, orient);
    public bool showNativeIcFull(string placement, bool isNham, int timeShowBtClose, int timeDelay, bool isAutoCloseWhenClick) =>
        adsAdmobIF.showNativeIcFull(placement, isNham, timeShowBtClose, timeDelay, isAutoCloseWhenClick);

    public void clearCurrFull(string placement) => adsAdmobIF.clearCurrFull(placement);
    public void loadFull(string placement, string adsId) => adsAdmobIF.loadFull(placement, adsId);
    public bool showFull(string placement) => adsAdmobIF.showFull(placement, 0);
    public void loadFullRwInter(string placement, string adsId) => adsAdmobIF.loadFullRwInter(placement, adsId);
    public bool showFullRwInter(string placement) => adsAdmobIF.showFullRwInter(placement, 0);
    public void loadFullRwRw(string placement, string adsId) => adsAdmobIF.loadFullRwRw(placement, adsId);
    public bool showFullRwRw(string placement) => adsAdmobIF.showFullRwRw(placement, 0);

    public void clearCurrGift(string placement) => adsAdmobIF.clearCurrGift(placement);
    public void loadGift(string placement, string adsId) => adsAdmobIF.loadGift(placement, adsId);
    /// <summary>
    /// The interface has no delay for this kind, so none is filled in as it is in showFull and
    /// showFullRwRw.
    /// </summary>
    public bool showGift(string placement) => adsAdmobIF.showGift(placement);

    /// <summary>Returns the events of an ad kind by the prefix of their names.</summary>
    public static AdEvents EventsOf(string kind) => new(typeof(AdsAdmobMyBridge), kind);

    /// <summary>Returns the events of an ad kind by the plug-in's code, or null if the code is unknown.</summary>
    public static AdEvents? EventsOf(int typeAds) => typeAds switch
    {
        0 => EventsOf("onBN"),
        1 => EventsOf("onBNCl"),
        2 => EventsOf("onBNRect"),
        3 => EventsOf("onNativeFull"),
        4 => EventsOf("onInterstitial"),
        5 => EventsOf("onReward"),
        6 => EventsOf("onNativeCl"),
        7 => EventsOf("onOpenAd"),
        10 => EventsOf("onBNNative"),
        11 => EventsOf("onInterRwInter"),
        12 => EventsOf("onInterRwRw"),
        13 => EventsOf("onRectNative"),
        30 => EventsOf("onNativeIcFull"),
        _ => null,
    };
}
