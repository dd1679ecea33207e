using duzero.sdk;

namespace duzero.plugin.Android;

/// <summary>Calls the MAX plug-in.</summary>
public sealed class AdsMaxMyAndroid() : AdPlugIn(AdsMaxMyName, IFAdsMaxMyName)
{
    public const string AdsMaxMyName = "duzero.plugin.myads.adsmax.AdsMaxMy";
    public const string IFAdsMaxMyName = "duzero.plugin.myads.adsmax.IFAdsMaxMy";

    public void Initialize() => Call("Initialize");
    public void setTestDevices(string testDevices) => Call("setTestDevices", testDevices);
    public void loadOpenAd(string placement, string adsId) => Call("loadOpenAd", placement, adsId);
    public bool showOpenAd(string placement) => TryCall("showOpenAd", placement);
    public void setCfNtFull(int v1, int v2, int v3, int v4, int v5, int v6) => Call("setCfNtFull", v1, v2, v3, v4, v5, v6 > 0);
    public void loadNativeFull(string placement, string adsId) => Call("loadNativeFull", placement, adsId);
    public bool showNativeFull(string placement, int timeShowBtClose, int timeDelay) =>
        TryCall("showNativeFull", placement, timeShowBtClose, timeDelay);

    protected override AdEvents? EventsOf(int typeAds) => AdsMaxMyBridge.Instance == null ? null : typeAds switch
    {
        3 => AdsMaxMyBridge.NativeFull,
        7 => AdsMaxMyBridge.OpenAd,
        _ => null,
    };

    protected override AdReport Read(string callback, object?[] arguments)
    {
        // Revenue is reported in dollars, and onShowed passes the network before the id.
        if (callback == "onPaidEvent")
        {
            return new((string)arguments[1]!, (string)arguments[2]!)
            {
                Network = (string)arguments[3]!,
                Currency = "USD",
                Value = (long)Math.Round((double)arguments[7]! * 1e9),
            };
        }
        var report = base.Read(callback, arguments);
        return callback == "onShowed" ? report with { AdsId = report.Network, Network = report.AdsId } : report;
    }
}
