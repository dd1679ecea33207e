using Platform;

namespace Simulator;

/// <summary>A plug-in that holds an ad for each kind and placement and names both in its callbacks.</summary>
abstract class PlacementPlugIn : SimulatedObject
{
    static readonly Dictionary<AdEvent, string> callbacks = new()
    {
        [AdEvent.Loaded] = "onLoaded",
        [AdEvent.LoadFailed] = "onLoadFail",
        [AdEvent.Showed] = "onShowed",
        [AdEvent.ShowFailed] = "onShowFail",
        [AdEvent.Impression] = "onImpresstion",
        [AdEvent.Paid] = "onPaidEvent",
        [AdEvent.Clicked] = "onClick",
        [AdEvent.Rewarded] = "onRewarded",
        [AdEvent.Dismissed] = "onDismissed",
    };

    protected PlacementPlugIn(SimulatedPhone phone, string name, HostListener listener) =>
        Ads = new(phone, name, (delay, adEvent, slot, rule) =>
        {
            object?[] target = [slot.Kind.Code, slot.Placement, slot.AdId];
            phone.Replies.Invoke(delay, listener, callbacks[adEvent], [.. target, .. Details(adEvent, rule)]);
        });

    protected PlugInAds Ads { get; }

    protected void RegisterLoad(string method, AdKind kind) =>
        On(method, (string placement, string adId) => Ads.Load(kind, placement, adId));

    /// <summary>Returns the arguments that follow the kind, the placement and the ad id in a callback.</summary>
    protected virtual object?[] Details(AdEvent adEvent, AdRule rule) => adEvent switch
    {
        AdEvent.LoadFailed => [rule.Error],
        AdEvent.ShowFailed => [rule.Network, rule.Error],
        AdEvent.Paid => [rule.Network, PlugInAds.ExactValue, rule.Currency, rule.PaidValue],
        _ => [rule.Network],
    };
}
