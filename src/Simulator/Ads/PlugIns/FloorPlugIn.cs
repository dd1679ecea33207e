using Platform;

namespace Simulator;

/// <summary>The myTarget or the Yandex plug-in: one ad of each kind, and a callback for each kind and event.</summary>
sealed class FloorPlugIn : SimulatedObject
{
    readonly PlugInAds ads;

    /// <summary>Id of the banner that is shown or loading.</summary>
    string bannerId = "";

    public FloorPlugIn(SimulatedPhone phone, string name, HostListener listener)
    {
        ads = new(phone, name, (after, moment, slot, rule) => phone.Replies.Invoke(after, listener, CallbackOf(slot.Kind, moment), Details(moment, rule)));
        On("Initialize", () => { });
        On("addTestDevice", (string _) => { });
        On("setTestMode", (bool _) => { });
        On("showBanner", (string adId, int pos, int _, int _, bool _, float dx) => ShowBanner(adId, new(pos, dx)));
        On("setBannerPos", (int pos, int _, float dx) => ads.Move(AdKind.Banner, new(pos, dx)));
        On("hideBanner", () => ads.Hide(AdKind.Banner));
        On("loadFull", (string adId) => ads.Load(AdKind.Interstitial, "", adId));
        On("showFull", () => ads.ShowFull(AdKind.Interstitial, ""));
        On("clearCurrFull", () => ads.Drop(AdKind.Interstitial, ""));
        On("loadGift", (string adId) => ads.Load(AdKind.Rewarded, "", adId));
        On("showGift", () => ads.ShowFull(AdKind.Rewarded, ""));
        On("clearCurrGift", () => ads.Drop(AdKind.Rewarded, ""));
    }

    void ShowBanner(string adId, AdPlace place)
    {
        var isThere = bannerId == adId && ads.IsLoaded(AdKind.Banner, "");
        bannerId = adId;
        if (!isThere) ads.Load(AdKind.Banner, "", adId);
        ads.ShowBeside(AdKind.Banner, "", place);
    }

    static string CallbackOf(AdKind kind, AdMoment moment)
    {
        var isBanner = kind == AdKind.Banner;
        var what = moment switch
        {
            AdMoment.LoadFailed => "LoadFail",
            AdMoment.ShowFailed => "FailedToShow",
            AdMoment.Showed => isBanner ? "Open" : "Showed",
            AdMoment.Impression => isBanner ? "Impression" : "Impresstion",
            AdMoment.Paid => "PaidEvent",
            AdMoment.Clicked => "Click",
            AdMoment.Rewarded => "Reward",
            AdMoment.Dismissed => isBanner ? "Close" : "Dismissed",
            _ => "Loaded",
        };
        return (isBanner ? "onBanner" : kind == AdKind.Rewarded ? "onGift" : "onFull") + what;
    }

    static object?[] Details(AdMoment moment, AdRule rule) => moment switch
    {
        AdMoment.LoadFailed or AdMoment.ShowFailed => [rule.Error],
        AdMoment.Paid => [3, rule.Currency, rule.PaidValue],
        _ => [],
    };
}
