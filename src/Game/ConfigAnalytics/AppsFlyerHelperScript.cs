using Platform;

namespace duzero.sdk;

/// <summary>Where the player came from, and the events that the attribution service hears.</summary>
public sealed class AppsFlyerHelperScript : Component
{
    public static AppsFlyerHelperScript? Instance { get; private set; }

    readonly Dictionary<string, string> dicMediaSource = new()
    {
        ["gg"] = "googleadwords_int", ["min"] = "mintegral_int", ["apl"] = "applovin_int", ["fb"] = "Facebook Ads", ["uni"] = "unityads_int",
        ["cpr"] = "af_cross_promotion", ["ir"] = "ironsource_int", ["tik1"] = "bytedanceglobal_int", ["ret"] = "restricted",
        ["asa"] = "Apple Search Ads", ["mvis"] = "mobvista_int", ["tik2"] = "tiktokglobal_int", ["tap"] = "tapjoy_int",
    };

    bool isStartAf;

    /// <summary>Attribution data has arrived in this run.</summary>
    public bool isGetData { get; private set; }

    /// <summary>Starts the service once.</summary>
    public void checkStartAF()
    {
        Log.Info(isStartAf ? "mysdk: AF checkStartAF is started" : "mysdk: AF checkStartAF start");
        isStartAf = true;
    }

    public static void logEvent(string eventName, Dictionary<string, string>? dicPrams = null) => Attribution.Service.LogEvent(eventName, dicPrams ?? []);

    public static void logPurchase(string sku, string value, string currency) =>
        logEvent("af_purchase", new() { ["af_content_id"] = sku, ["af_currency"] = currency, ["af_revenue"] = value });

    /// <summary>Whether the player came from the source with this short name.</summary>
    public bool checkSameSource(string? sortSource) =>
        sortSource != null && dicMediaSource.TryGetValue(sortSource, out var name)
        && SDKManager.Instance.Exists() && SDKManager.Instance.mediaSource.EndsWith(name, StringComparison.OrdinalIgnoreCase);

    protected override void OnCreate() => Instance ??= this;

    protected override void OnStart() => After(1, checkStartAF);

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }
}
