using duzero.sdk;

namespace duzero.plugin.Android;

/// <summary>
/// Calls a plug-in that holds one ad of each kind and has no placements. Each kind and event has its own callback, which
/// contains neither the placement nor the id.
/// </summary>
public abstract class FloorPlugIn(string className, string listenerName) : AdPlugIn(className, listenerName)
{
    static readonly (string Start, string Events, string Placement)[] kinds =
    [
        ("onBanner", "onBN", AdsBase.PLBnDefault),
        ("onFull", "onInterstitial", AdsBase.PLFullDefault),
        ("onGift", "onReward", AdsBase.PLGiftDefault),
    ];

    public void Initialize() => Call("Initialize");
    public void addTestDevice(string deviceId) => Call("addTestDevice", deviceId);
    public void setTestMode(bool isTestMode) => Call("setTestMode", isTestMode);
    public void setBannerPos(int pos, int width, float dxCenter) => Call("setBannerPos", pos, width, dxCenter);

    /// <summary>Shows the banner of an id, loading it first unless it is the current one.</summary>
    public void showBanner(string adsId, int pos, int width, int orien, bool iPad, float dxCenter) =>
        Call("showBanner", adsId, pos, width, orien, iPad, dxCenter);
    public void hideBanner() => Call("hideBanner");
    public void clearCurrFull() => Call("clearCurrFull");
    public void loadFull(string adsId) => Call("loadFull", adsId);
    public bool showFull() => TryCall("showFull");
    public void clearCurrGift() => Call("clearCurrGift");
    public void loadGift(string adsId) => Call("loadGift", adsId);
    public bool showGift() => TryCall("showGift");

    public override void Invoke(string method, object?[] arguments)
    {
        var (prefix, events, placement) = Array.Find(kinds, kind => method.StartsWith(kind.Start, StringComparison.Ordinal));
        if (prefix == null) return;
        var report = new AdReport(placement, "");
        if (arguments is [string error]) report = report with { Error = error };
        if (arguments is [int precision, string currency, long value])
            report = report with { Precision = precision, Currency = currency, Value = value };
        EventsOf(events)?.Raise("on" + method[prefix.Length..], report);
    }

    /// <summary>Returns the events of a kind of ad, given as the prefix of their names; null while there is no bridge.</summary>
    protected abstract AdEvents? EventsOf(string kind);

    // Not used: callbacks of these plug-ins contain no type, so Invoke handles them by name.
    protected sealed override AdEvents? EventsOf(int typeAds) => null;
}
