using Platform;

namespace Simulator;

/// <summary>The AdMob plug-in, which offers all kinds of ads.</summary>
sealed class AdMobPlugIn : PlacementPlugIn
{
    public AdMobPlugIn(SimulatedPhone phone, HostListener listener) : base(phone, "admob", listener)
    {
        On("Initialize", () => { });
        On("setLog", (bool _) => { });
        On("setTestDevices", (string _) => { });
        On("targetingAdContent", (bool _, bool _, int _) => { });
        RegisterSettings();
        RegisterFullScreenAds();
        RegisterSideAds();
    }

    /// <summary>Accepts settings that make ads hard to close, or easy to tap by mistake, and ignores them.</summary>
    void RegisterSettings()
    {
        On("setCfNtFull", (int _, int _, int _, int _, int _, bool _) => { });
        On("setCfNtday", (string _) => { });
        On("setCfAreaExcluseFlicAsFull", (int _, int _, string _) => { });
        On("setCfNtCl", (int _, int _, int _, int _) => { });
        On("setCfAreaExcluseFlicAscl", (int _, int _, string _, int _) => { });
        On("setTypeBnnt", (bool _) => { });
    }

    void RegisterFullScreenAds()
    {
        RegisterLoad("loadOpenAd", AdKind.OpenAd);
        On("showOpenAd", (string placement) => Ads.ShowFull(AdKind.OpenAd, placement));
        RegisterLoad("loadNativeFull", AdKind.NativeFull);
        On("showNativeFull", (string placement, bool _, int _, int holdMs) => Ads.ShowFull(AdKind.NativeFull, placement, holdMs));
        RegisterLoad("loadNativeIcFull", AdKind.NativeIconFull);
        On("showNativeIcFull", (string placement, bool _, int _, int holdMs) => Ads.ShowFull(AdKind.NativeIconFull, placement, holdMs));
        RegisterLoad("loadFull", AdKind.Interstitial);
        On("showFull", (string placement, int _) => Ads.ShowFull(AdKind.Interstitial, placement));
        On("clearCurrFull", (string placement) => Ads.Drop(AdKind.Interstitial, placement));
        RegisterLoad("loadFullRwInter", AdKind.RewardedInterstitial);
        On("showFullRwInter", (string placement, int _) => Ads.ShowFull(AdKind.RewardedInterstitial, placement));
        RegisterLoad("loadFullRwRw", AdKind.RewardedAsInterstitial);
        On("showFullRwRw", (string placement, int _) => Ads.ShowFull(AdKind.RewardedAsInterstitial, placement));
        RegisterLoad("loadGift", AdKind.Rewarded);
        On("showGift", (string placement) => Ads.ShowFull(AdKind.Rewarded, placement));
        On("clearCurrGift", (string placement) => Ads.Drop(AdKind.Rewarded, placement));
    }

    void RegisterSideAds()
    {
        On("loadBanner", (string placement, string adId, bool _) => Ads.Load(AdKind.Banner, placement, adId));
        On("showBanner", (string placement, int pos, int _, int _, int _, bool _, float dx) =>
            Ads.ShowSideAd(AdKind.Banner, placement, new(pos, dx)));
        RegisterHide("Banner", AdKind.Banner);

        On("loadBannerCl", (string placement, string adId, bool _) => Ads.Load(AdKind.Collapsible, placement, adId));
        On("showBannerCl", (string placement, int pos, int _, int _, int _, bool _, float dx) =>
            Ads.ShowSideAd(AdKind.Collapsible, placement, new(pos, dx)));
        RegisterHide("BannerCl", AdKind.Collapsible);

        RegisterLoad("loadBannerRect", AdKind.Rectangle);
        On("showBannerRect", (string placement, int pos, float _, int _, float dx, float dy) =>
            Ads.ShowSideAd(AdKind.Rectangle, placement, new(pos, dx, dy)));
        RegisterHide("BannerRect", AdKind.Rectangle);

        On("loadBnNt", (string placement, string adId, bool _) => Ads.Load(AdKind.BannerNative, placement, adId));
        On("showBnNt", (string placement, int pos, int _, int _, int _, bool _, float dx, float dy, int _) =>
            Ads.ShowSideAd(AdKind.BannerNative, placement, new(pos, dx, dy)));
        RegisterHide("BnNt", AdKind.BannerNative);

        On("loadNativeCl", (string placement, string adId, int _) => Ads.Load(AdKind.NativeCollapse, placement, adId));
        On("showNativeCl", (string placement, int pos, int _, float dx, bool _, bool _) =>
            Ads.ShowSideAd(AdKind.NativeCollapse, placement, new(pos, dx)));
        On("hideNativeCl", () => Ads.Hide(AdKind.NativeCollapse));

        RegisterLoad("loadRectNt", AdKind.NativeRectangle);
        On("showRectNt", (string placement, int pos, int _, float _, float _, float dx, float dy) =>
            Ads.ShowSideAd(AdKind.NativeRectangle, placement, new(pos, dx, dy)));
        On("hideRectNt", () => Ads.Hide(AdKind.NativeRectangle));
    }

    void RegisterHide(string suffix, AdKind kind)
    {
        On("hide" + suffix, () => Ads.Hide(kind));
        On("destroy" + suffix, () => Ads.Destroy(kind));
    }
}
