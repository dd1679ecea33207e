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
        ads = new(phone, name,
            (delay, adEvent, slot, rule) => phone.Replies.Invoke(delay, listener, CallbackOf(slot.Kind, adEvent), Details(adEvent, rule)));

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

    void ShowBanner(string adId, AdPosition position)
    {
        var isCurrent = bannerId == adId && ads.IsLoaded(AdKind.Banner, "");
        bannerId = adId;
        if (!isCurrent) ads.Load(AdKind.Banner, "", adId);
        ads.ShowSideAd(AdKind.Banner, "", position);
    }

    static string CallbackOf(AdKind kind, AdEvent adEvent)
    {
        var isBanner = kind == AdKind.Banner;
        var suffix = adEvent switch
        {
            AdEvent.LoadFailed => "LoadFail",
            AdEvent.ShowFailed => "FailedToShow",
            AdEvent.Showed => isBanner ? "Open" : "Showed",
            AdEvent.Impression => isBanner ? "Impression" : "Impresstion",
            AdEvent.Paid => "PaidEvent",
            AdEvent.Clicked => "Click",
            AdEvent.Rewarded => "Reward",
            AdEvent.Dismissed => isBanner ? "Close" : "Dismissed",
            _ => "Loaded",
        };
        var prefix = kind == AdKind.Rewarded ? "onGift" : "onFull";
        return (isBanner ? "onBanner" : prefix) + suffix;
    }

    static object?[] Details(AdEvent adEvent, AdRule rule) => adEvent switch
    {
        AdEvent.LoadFailed or AdEvent.ShowFailed => [rule.Error],
        AdEvent.Paid => [PlugInAds.ExactValue, rule.Currency, rule.PaidValue],
        _ => [],
    };
}
