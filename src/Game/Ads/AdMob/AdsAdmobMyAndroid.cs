using duzero.sdk;
using Platform;

namespace duzero.plugin.Android;

/// <summary>Calls the AdMob plug-in by method name, and hands its callbacks to the events of their ad kind.</summary>
public class AdsAdmobMyAndroid : HostListener, AdsAdmobMyIF
{
    public const string AdsAdmobMyName = "duzero.plugin.myads.adsmob.AdsAdmobMy";
    public const string IFAdsAdmobMyName = "duzero.plugin.myads.adsmob.IFAdsAdmobMy";

    readonly IHostObject adsAdmobMy;

    public AdsAdmobMyAndroid() : base(IFAdsAdmobMyName)
    {
        var host = HostBridge.Runtime;
        adsAdmobMy = host.New(AdsAdmobMyName, host.CurrentActivity, this);
    }

    /// <summary>Runs on the plug-in's thread. The first argument is the plug-in's code of the ad kind.</summary>
    public override void Invoke(string method, object?[] arguments) =>
        EventsOf((int)arguments[0]!)?.Raise(method, AdReport.From(method, arguments));

    protected virtual AdEvents? EventsOf(int typeAds) => AdsAdmobMyBridge.Instance.Exists() ? AdsAdmobMyBridge.EventsOf(typeAds) : null;

    public void setTestDevices(string testDevices) => adsAdmobMy.Call("setTestDevices", testDevices);

    public void Initialize() => adsAdmobMy.Call("Initialize");
    public void targetingAdContent(bool isChild, bool isUnderAgeConsent, int rating) => adsAdmobMy.Call("targetingAdContent", isChild, isUnderAgeConsent, rating);
    public void setLog(bool isLog) => adsAdmobMy.Call("setLog", isLog);
    public void loadOpenAd(string placement, string adsId) => adsAdmobMy.Call("loadOpenAd", placement, adsId);
    public bool showOpenAd(string placement, int timeDelay) => adsAdmobMy.Call<bool>("showOpenAd", placement);
    public bool showBanner(string placement, int pos, int width, int maxH, int orien, bool iPad, float dxCenter) => adsAdmobMy.Call<bool>("showBanner", placement, pos, width, maxH, orien, iPad, dxCenter);
    public void loadBanner(string placement, string adsId, bool iPad) => adsAdmobMy.Call("loadBanner", placement, adsId, iPad);
    public void hideBanner() => adsAdmobMy.Call("hideBanner");
    public void destroyBanner() => adsAdmobMy.Call("destroyBanner");
    public bool showBannerCl(string placement, int pos, int width, int maxH, int orien, bool iPad, float dxCenter) => adsAdmobMy.Call<bool>("showBannerCl", placement, pos, width, maxH, orien, iPad, dxCenter);
    public void loadBannerCl(string placement, string adsId, bool iPad) => adsAdmobMy.Call("loadBannerCl", placement, adsId, iPad);
    public void hideBannerCl() => adsAdmobMy.Call("hideBannerCl");
    public void destroyBannerCl() => adsAdmobMy.Call("destroyBannerCl");
    public bool showBannerRect(string placement, int pos, float width, int maxH, float dxCenter, float dyVertical) => adsAdmobMy.Call<bool>("showBannerRect", placement, pos, width, maxH, dxCenter, dyVertical);
    public void loadBannerRect(string placement, string adsId) => adsAdmobMy.Call("loadBannerRect", placement, adsId);
    public void hideBannerRect() => adsAdmobMy.Call("hideBannerRect");
    public void destroyBannerRect() => adsAdmobMy.Call("destroyBannerRect");
    public bool showBnNt(string placement, int pos, int width, int maxH, int orien, bool iPad, float dxCenter, float dyVertical, int trefresh) => adsAdmobMy.Call<bool>("showBnNt", placement, pos, width, maxH, orien, iPad, dxCenter, dyVertical, trefresh);
    public void loadBnNt(string placement, string adsId, bool iPad) => adsAdmobMy.Call("loadBnNt", placement, adsId, iPad);
    public void hideBnNt() => adsAdmobMy.Call("hideBnNt");
    public void destroyBnNt() => adsAdmobMy.Call("destroyBnNt");
    public void loadNativeCl(string placement, string adsId, int orient) => adsAdmobMy.Call("loadNativeCl", placement, adsId, orient);
    public bool showNativeCl(string placement, int pos, int width, float dxCenter, bool isHideBtClose, bool isLouWhenick) => adsAdmobMy.Call<bool>("showNativeCl", placement, pos, width, dxCenter, isHideBtClose, isLouWhenick);
    public void hideNativeCl() => adsAdmobMy.Call("hideNativeCl");
    public bool showRectNt(string placement, int pos, int orient, float width, float height, float dx, float dy) => adsAdmobMy.Call<bool>("showRectNt", placement, pos, orient, width, height, dx, dy);
    public void loadRectNt(string placement, string adsId) => adsAdmobMy.Call("loadRectNt", placement, adsId);
    public void hideRectNt() => adsAdmobMy.Call("hideRectNt");
    public void setCfNtFull(int v1, int v2, int v3, int v4, int v5, int v6) => adsAdmobMy.Call("setCfNtFull", v1, v2, v3, v4, v5, v6 > 0);
    public void setCfNtdayClick(string cfdayclick) => adsAdmobMy.Call("setCfNtday", cfdayclick);
    public void setCfNtFullFbExcluse(int rows, int columns, string areaExcluse) => adsAdmobMy.Call("setCfAreaExcluseFlicAsFull", rows, columns, areaExcluse);
    public void setCfNtCl(int v1, int v2, int v3, int v4) => adsAdmobMy.Call("setCfNtCl", v1, v2, v3, v4);
    public void setCfNtClFbExcluse(int rows, int columns, string areaExcluse, int levelFlick) => adsAdmobMy.Call("setCfAreaExcluseFlicAscl", rows, columns, areaExcluse, levelFlick);
    public void setTypeBnnt(bool isShowMedia) => adsAdmobMy.Call("setTypeBnnt", isShowMedia);
    public void loadNativeFull(string placement, string adsId, int orient) => adsAdmobMy.Call("loadNativeFull", placement, adsId);
    public bool showNativeFull(string placement, bool isNham, int timeShowBtClose, int timeDelay, bool isAutoCloseWhenClick) => adsAdmobMy.Call<bool>("showNativeFull", placement, isNham, timeShowBtClose, timeDelay);
    public void loadNativeIcFull(string placement, string adsId, int orient) => adsAdmobMy.Call("loadNativeIcFull", placement, adsId);
    public bool showNativeIcFull(string placement, bool isNham, int timeShowBtClose, int timeDelay, bool isAutoCloseWhenClick) => adsAdmobMy.Call<bool>("showNativeIcFull", placement, isNham, timeShowBtClose, timeDelay);
    public void clearCurrFull(string placement) => adsAdmobMy.Call("clearCurrFull", placement);
    public void loadFull(string placement, string adsId) => adsAdmobMy.Call("loadFull", placement, adsId);
    public bool showFull(string placement, int timeDelay) => adsAdmobMy.Call<bool>("showFull", placement, timeDelay);
    public void loadFullRwInter(string placement, string adsId) => adsAdmobMy.Call("loadFullRwInter", placement, adsId);
    public bool showFullRwInter(string placement, int timeDelay) => adsAdmobMy.Call<bool>("showFullRwInter", placement, timeDelay);
    public void loadFullRwRw(string placement, string adsId) => adsAdmobMy.Call("loadFullRwRw", placement, adsId);
    public bool showFullRwRw(string placement, int timeDelay) => adsAdmobMy.Call<bool>("showFullRwRw", placement, timeDelay);
    public void clearCurrGift(string placement) => adsAdmobMy.Call("clearCurrGift", placement);
    public void loadGift(string placement, string adsId) => adsAdmobMy.Call("loadGift", placement, adsId);
    public bool showGift(string placement) => adsAdmobMy.Call<bool>("showGift", placement);
}
