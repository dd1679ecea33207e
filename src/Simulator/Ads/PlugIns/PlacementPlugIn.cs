using Platform;

namespace Simulator;

/// <summary>A plug-in that holds an ad for each kind and placement and names both in its callbacks.</summary>
abstract class PlacementPlugIn : SimulatedObject
{
    protected PlacementPlugIn(SimulatedPhone phone, string name, HostListener listener) => Ads = new(phone, name, (after, moment, slot, rule) =>
    {
        object?[] told = [slot.Kind.Code, slot.Placement, slot.AdId];
        phone.Replies.Invoke(after, listener, callbacks[moment], [.. told, .. Details(moment, rule)]);
    });

    static readonly Dictionary<AdMoment, string> callbacks = new()
    {
        [AdMoment.Loaded] = "onLoaded", [AdMoment.LoadFailed] = "onLoadFail", [AdMoment.Showed] = "onShowed", [AdMoment.ShowFailed] = "onShowFail", [AdMoment.Impression] = "onImpresstion",
        [AdMoment.Paid] = "onPaidEvent", [AdMoment.Clicked] = "onClick", [AdMoment.Rewarded] = "onRewarded", [AdMoment.Dismissed] = "onDismissed",
    };

    protected PlugInAds Ads { get; }

    protected void Loads(string method, AdKind kind) => On(method, (string placement, string adId) => Ads.Load(kind, placement, adId));

    /// <summary>Returns a callback's arguments after the kind, the placement and the ad id.</summary>
    protected virtual object?[] Details(AdMoment moment, AdRule rule) => moment switch
    {
        AdMoment.LoadFailed => [rule.Error],
        AdMoment.ShowFailed => [rule.Network, rule.Error],
        AdMoment.Paid => [rule.Network, 3, rule.Currency, rule.PaidValue],
        _ => [rule.Network],
    };
}
