using Platform;

namespace duzero.sdk;

/// <summary>Attribution: where the player came from, and the events reported to the service.</summary>
public sealed partial class AppsFlyerHelperScript : Component
{
    const float StartDelay = 1;

    /// <summary>Receives true and the attribution data, or false and the error.</summary>
    public static Action<bool, string>? OnConversionDataDone;

    public static AppsFlyerHelperScript? Instance { get; private set; }

    static AppsFlyerHelperScript() => Statics.OnReset(() => OnConversionDataDone = null);

    /// <summary>The service's names of media sources, by the short names that campaigns and settings use.</summary>
    readonly Dictionary<string, string> dicMediaSource = new()
    {
        ["gg"] = "googleadwords_int", ["min"] = "mintegral_int", ["apl"] = "applovin_int", ["fb"] = "Facebook Ads",
        ["uni"] = "unityads_int",
        ["cpr"] = "af_cross_promotion", ["ir"] = "ironsource_int", ["tik1"] = "bytedanceglobal_int", ["ret"] = "restricted",
        ["asa"] = "Apple Search Ads", ["mvis"] = "mobvista_int", ["tik2"] = "tiktokglobal_int", ["tap"] = "tapjoy_int",
    };

    bool isStartAf;

    /// <summary>Whether attribution data has arrived in this run.</summary>
    public bool isGetData { get; private set; }

    /// <summary>Starts the service once.</summary>
    public void checkStartAF()
    {
        Log.Info(isStartAf ? "mysdk: AF checkStartAF is started" : "mysdk: AF checkStartAF start");
        if (!isStartAf) Attribution.Service.Start();
        isStartAf = true;
    }

    /// <summary>Adds or renames media sources, given as "short,name" pairs joined by ';'.</summary>
    public void mapNewMediaSource(string data)
    {
        foreach (var entry in data.Split(';'))
            if (entry.Split(',', StringSplitOptions.RemoveEmptyEntries) is [var code, var name])
                dicMediaSource[code] = name;
    }

    /// <summary>Returns whether the player came from the source with this short name.</summary>
    public bool checkSameSource(string? sortSource) =>
        sortSource != null && dicMediaSource.TryGetValue(sortSource, out var name)
        && SDKManager.Instance.Exists() && SDKManager.Instance.mediaSource.EndsWith(name, StringComparison.OrdinalIgnoreCase);

    protected override void OnCreate()
    {
        if (Instance.Exists()) return;
        Instance = this;
        Attribution.Service.ConversionData += onConversionDataSuccess;
        Attribution.Service.ConversionFailed += onConversionDataFail;
        Attribution.Service.DeepLink += OnDeepLink;
    }

    protected override void OnStart()
    {
        if (Instance == this) After(StartDelay, checkStartAF);
    }

    protected override void OnDestroy()
    {
        if (Instance != this) return;
        Instance = null;
        Attribution.Service.ConversionData -= onConversionDataSuccess;
        Attribution.Service.ConversionFailed -= onConversionDataFail;
        Attribution.Service.DeepLink -= OnDeepLink;
    }
}
