using Platform;

namespace Simulator;

/// <summary>The AdMob plug-in: the calls that it takes and the callbacks that it makes.</summary>
sealed class AdMobPlugIn : SimulatedObject
{
    readonly PlugInAds ads;

    public AdMobPlugIn(SimulatedPhone phone, HostListener listener)
    {
        ads = new(phone, "admob", (after, moment, slot, rule) =>
        {
            var (method, arguments) = Say(moment, slot, rule);
            phone.Replies.Invoke(after, listener, method, arguments);
        });
        On("Initialize", () => { });
        On("setLog", (bool _) => { });
        On("setTestDevices", (string _) => { });
        On("targetingAdContent", (bool _, bool _, int _) => { });
        AddTuning();
        AddFullScreen();
        AddBeside();
    }

    // These ask for ads that are hard to close or easily tapped by mistake; here they change nothing.
    void AddTuning()
    {
        On("setCfNtFull", (int _, int _, int _, int _, int _, bool _) => { });
        On("setCfNtday", (string _) => { });
        On("setCfAreaExcluseFlicAsFull", (int _, int _, string _) => { });
        On("setCfNtCl", (int _, int _, int _, int _) => { });
        On("setCfAreaExcluseFlicAscl", (int _, int _, string _, int _) => { });
        On("setTypeBnnt", (bool _) => { });
    }

    void AddFullScreen()
    {
        Loads("loadOpenAd", AdKind.OpenAd);
        On("showOpenAd", (string placement) => ads.ShowFull(AdKind.OpenAd, placement));
        Loads("loadNativeFull", AdKind.NativeFull);
        On("showNativeFull", (string placement, bool _, int _, int heldMs) => ads.ShowFull(AdKind.NativeFull, placement, waits: heldMs > 0));
        Loads("loadNativeIcFull", AdKind.NativeIconFull);
        On("showNativeIcFull", (string placement, bool _, int _, int heldMs) => ads.ShowFull(AdKind.NativeIconFull, placement, waits: heldMs > 0));
        Loads("loadFull", AdKind.Interstitial);
        On("showFull", (string placement, int _) => ads.ShowFull(AdKind.Interstitial, placement));
        On("clearCurrFull", (string placement) => ads.Drop(AdKind.Interstitial, placement));
        Loads("loadFullRwInter", AdKind.RewardedInterstitial);
        On("showFullRwInter", (string placement, int _) => ads.ShowFull(AdKind.RewardedInterstitial, placement));
        Loads("loadFullRwRw", AdKind.RewardedInterstitialAsRewarded);
        On("showFullRwRw", (string placement, int _) => ads.ShowFull(AdKind.RewardedInterstitialAsRewarded, placement));
        Loads("loadGift", AdKind.Rewarded);
        On("showGift", (string placement) => ads.ShowFull(AdKind.Rewarded, placement));
        On("clearCurrGift", (string placement) => ads.Drop(AdKind.Rewarded, placement));
    }

    void AddBeside()
    {
        On("loadBanner", (string placement, string adId, bool _) => ads.Load(AdKind.Banner, placement, adId));
        On("showBanner", (string placement, int pos, int _, int _, int _, bool _, float dx) => ads.ShowBeside(AdKind.Banner, placement, new(pos, dx)));
        Hides("Banner", AdKind.Banner);
        On("loadBannerCl", (string placement, string adId, bool _) => ads.Load(AdKind.Collapsible, placement, adId));
        On("showBannerCl", (string placement, int pos, int _, int _, int _, bool _, float dx) => ads.ShowBeside(AdKind.Collapsible, placement, new(pos, dx)));
        Hides("BannerCl", AdKind.Collapsible);
        Loads("loadBannerRect", AdKind.Rectangle);
        On("showBannerRect", (string placement, int pos, float _, int _, float dx, float dy) => ads.ShowBeside(AdKind.Rectangle, placement, new(pos, dx, dy)));
        Hides("BannerRect", AdKind.Rectangle);
        On("loadBnNt", (string placement, string adId, bool _) => ads.Load(AdKind.BannerNative, placement, adId));
        On("showBnNt", (string placement, int pos, int _, int _, int _, bool _, float dx, float dy, int _) => ads.ShowBeside(AdKind.BannerNative, placement, new(pos, dx, dy)));
        Hides("BnNt", AdKind.BannerNative);
        On("loadNativeCl", (string placement, string adId, int _) => ads.Load(AdKind.NativeCollapse, placement, adId));
        On("showNativeCl", (string placement, int pos, int _, float dx, bool _, bool _) => ads.ShowBeside(AdKind.NativeCollapse, placement, new(pos, dx)));
        On("hideNativeCl", () => ads.Hide(AdKind.NativeCollapse));
        Loads("loadRectNt", AdKind.NativeRectangle);
        On("showRectNt", (string placement, int pos, int _, float _, float _, float dx, float dy) => ads.ShowBeside(AdKind.NativeRectangle, placement, new(pos, dx, dy)));
        On("hideRectNt", () => ads.Hide(AdKind.NativeRectangle));
    }

    void Loads(string method, AdKind kind) => On(method, (string placement, string adId) => ads.Load(kind, placement, adId));

    void Hides(string suffix, AdKind kind)
    {
        On("hide" + suffix, () => ads.Hide(kind));
        On("destroy" + suffix, () => ads.Destroy(kind));
    }

    static (string, object?[]) Say(AdMoment moment, AdSlot slot, AdRule rule)
    {
        var (kind, placement, id) = (slot.Kind.Code, slot.Placement, slot.AdId);
        return moment switch
        {
            AdMoment.LoadFailed => ("onLoadFail", [kind, placement, id, rule.Error]),
            AdMoment.ShowFailed => ("onShowFail", [kind, placement, id, rule.Network, rule.Error]),
            AdMoment.Paid => ("onPaidEvent", [kind, placement, id, rule.Network, 3, rule.Currency, rule.PaidValue]),
            AdMoment.Loaded => ("onLoaded", [kind, placement, id, rule.Network]),
            AdMoment.Showed => ("onShowed", [kind, placement, id, rule.Network]),
            AdMoment.Impression => ("onImpresstion", [kind, placement, id, rule.Network]),
            AdMoment.Clicked => ("onClick", [kind, placement, id, rule.Network]),
            AdMoment.Rewarded => ("onRewarded", [kind, placement, id, rule.Network]),
            _ => ("onDismissed", [kind, placement, id, rule.Network]),
        };
    }
}
