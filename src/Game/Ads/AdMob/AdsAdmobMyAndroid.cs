/*
 * Forwards the game's ad requests to the Android side of the AdMob plug-in and routes its
 * callbacks back. AdsAdmobMyBridge calls these methods through AdsAdmobMyIF; load, hide and
 * setting methods go out through Call and return nothing, while show methods go through TryCall
 * and return its bool. In the other direction a callback carries a numeric ad kind, which EventsOf
 * turns into the matching events of the bridge. The class declares no ad state of its own.
 */
using duzero.sdk;

namespace duzero.plugin.Android;

/// <summary>Calls the AdMob plug-in by method name, and raises its callbacks as events of their ad kind.</summary>
public class AdsAdmobMyAndroid() : AdPlugIn(AdsAdmobMyName, IFAdsAdmobMyName), AdsAdmobMyIF
{
    /// <summary>
    /// Both names go to AdPlugIn as plain text, so a change to the plug-in's package or type names
    /// has to be repeated here; the compiler can't detect a mismatch.
    /// </summary>
    public const string AdsAdmobMyName = "duzero.plugin.myads.adsmob.AdsAdmobMy";
    public const string IFAdsAdmobMyName = "duzero.plugin.myads.adsmob.IFAdsAdmobMy";

    /// <summary>
    /// Returns null while no bridge instance exists, and also for a code the bridge doesn't map,
    /// such as 8, so the caller has to accept null. Code 4 gives the events that start with
    /// onInterstitial.
    /// </summary>
    protected override AdEvents? EventsOf(int typeAds) => AdsAdmobMyBridge.Instance != null ? AdsAdmobMyBridge.EventsOf(typeAds) : null;

    public void setTestDevices(string testDevices) => Call("setTestDevices", testDevices);

    public void Initialize() => Call("Initialize");
    /// <summary>
    /// The order is child, under age of consent, rating. The two flags have the same type, so
    /// swapping them would compile and send the wrong restriction.
    /// </summary>
    public void targetingAdContent(bool isChild, bool isUnderAgeConsent, int rating) =>
        Call("targetingAdContent", isChild, isUnderAgeConsent, rating);
    public void setLog(bool isLog) => Call("setLog", isLog);
    public void loadOpenAd(string placement, string adsId) => Call("loadOpenAd", placement, adsId);
    public bool showOpenAd(string placement, int timeDelay) => TryCall("showOpenAd", placement);
    public bool showBanner(string placement, int pos, int width, int maxH, int orien, bool iPad, float dxCenter) =>
        TryCall("showBanner", placement, pos, width, maxH, orien, iPad, dxCenter);
    public void loadBanner(string placement, string adsId, bool iPad) => Call("loadBanner", placement, adsId, iPad);
    public void hideBanner() => Call("hideBanner");
    public void destroyBanner() => Call("destroyBanner");
    public bool showBannerCl(string placement, int pos, int width, int maxH, int orien, bool iPad, float dxCenter) =>
        TryCall("showBannerCl", placement, pos, width, maxH, orien, iPad, dxCenter);
    public void loadBannerCl(string placement, string adsId, bool iPad) => Call("loadBannerCl", placement, adsId, iPad);
    public void hideBannerCl() => Call("hideBannerCl");
    public void destroyBannerCl() => Call("destroyBannerCl");
    /// <summary>
    /// Unlike showBanner, the rectangle takes a fractional width and a vertical offset, and has no
    /// orientation or iPad flag.
    /// </summary>
    public bool showBannerRect(string placement, int pos, float width, int maxH, float dxCenter, float dyVertical) =>
        TryCall("showBannerRect", placement, pos, width, maxH, dxCenter, dyVertical);
    public void loadBannerRect(string placement, string adsId) => Call("loadBannerRect", placement, adsId);
    public void hideBannerRect() => Call("hideBannerRect");
    public void destroyBannerRect() => Call("destroyBannerRect");
    public bool showBnNt(string placement, int pos, int width, int maxH, int orien, bool iPad, float dxCenter, float dyVertical,
        int trefresh) =>
        TryCall("showBnNt", placement, pos, width, maxH, orien, iPad, dxCenter, dyVertical, trefresh);
    public void loadBnNt(string placement, string adsId, bool iPad) => Call("loadBnNt", placement, adsId, iPad);
    public void hideBnNt() => Call("hideBnNt");
    public void destroyBnNt() => Call("destroyBnNt");
    public void loadNativeCl(string placement, string adsId, int orient) => Call("loadNativeCl", placement, adsId, orient);
    public bool showNativeCl(string placement, int pos, int width, float dxCenter, bool isHideBtClose, bool isLouWhenick) =>
        TryCall("showNativeCl", placement, pos, width, dxCenter, isHideBtClose, isLouWhenick);
    public void hideNativeCl() => Call("hideNativeCl");
    public bool showRectNt(string placement, int pos, int orient, float width, float height, float dx, float dy) =>
        TryCall("showRectNt", placement, pos, orient, width, height, dx, dy);
    public void loadRectNt(string placement, string adsId) => Call("loadRectNt", placement, adsId);
    public void hideRectNt() => Call("hideRectNt");
    /// <summary>
    /// The plug-in takes the sixth value as a flag: 1 or 30 arrives as true, 0 or a negative number
    /// as false. The first five go through as numbers.
    /// </summary>
    public void setCfNtFull(int v1, int v2, int v3, int v4, int v5, int v6) => Call("setCfNtFull", v1, v2, v3, v4, v5, v6 > 0);
    /// <summary>
    /// The plug-in's name for this setting is shorter than the method's, so a rename here must
    /// leave the quoted name alone.
    /// </summary>
    public void setCfNtdayClick(string cfdayclick) => Call("setCfNtday", cfdayclick);
    /// <summary>
    /// Sent under a name quite unlike the C# method's. The similar name ending in Ascl belongs to
    /// setCfNtClFbExcluse, which has one more argument, levelFlick.
    /// </summary>
    public void setCfNtFullFbExcluse(int rows, int columns, string areaExcluse) =>
        Call("setCfAreaExcluseFlicAsFull", rows, columns, areaExcluse);
    public void setCfNtCl(int v1, int v2, int v3, int v4) => Call("setCfNtCl", v1, v2, v3, v4);
    public void setCfNtClFbExcluse(int rows, int columns, string areaExcluse, int levelFlick) =>
        Call("setCfAreaExcluseFlicAscl", rows, columns, areaExcluse, levelFlick);
    public void setTypeBnnt(bool isShowMedia) => Call("setTypeBnnt", isShowMedia);
    public void loadNativeFull(string placement, string adsId, int orient) => Call("loadNativeFull", placement, adsId);
    public bool showNativeFull(string placement, bool isNham, int timeShowBtClose, int timeDelay, bool isAutoCloseWhenClick) =>
        TryCall("showNativeFull", placement, isNham, timeShowBtClose, timeDelay);
    public void loadNativeIcFull(string placement, string adsId, int orient) => Call("loadNativeIcFull", placement, adsId);
    public bool showNativeIcFull(string placement, bool isNham, int timeShowBtClose, int timeDelay, bool isAutoCloseWhenClick) =>
        TryCall("showNativeIcFull", placement, isNham, timeShowBtClose, timeDelay);
    public void clearCurrFull(string placement) => Call("clearCurrFull", placement);
    public void loadFull(string placement, string adsId) => Call("loadFull", placement, adsId);
    public bool showFull(string placement, int timeDelay) => TryCall("showFull", placement, timeDelay);
    public void loadFullRwInter(string placement, string adsId) => Call("loadFullRwInter", placement, adsId);
    public bool showFullRwInter(string placement, int timeDelay) => TryCall("showFullRwInter", placement, timeDelay);
    public void loadFullRwRw(string placement, string adsId) => Call("loadFullRwRw", placement, adsId);
    public bool showFullRwRw(string placement, int timeDelay) => TryCall("showFullRwRw", placement, timeDelay);
    public void clearCurrGift(string placement) => Call("clearCurrGift", placement);
    public void loadGift(string placement, string adsId) => Call("loadGift", placement, adsId);
    public bool showGift(string placement) => TryCall("showGift", placement);
}
