using System.Globalization;
using System.Text.Json;
using Myapi;
using MyJson;
using Platform;

namespace duzero.sdk;

/// <summary>Attribution: where the player came from, and the events reported to the service.</summary>
public sealed class AppsFlyerHelperScript : SceneSingleton<AppsFlyerHelperScript>
{
    const float StartDelay = 1;
    const int MinNameLength = 4, MaxLinkEventLength = 38, MaxNameLength = 25;

    /// <summary>Receives true and the attribution data, or false and the error.</summary>
    public static Action<bool, string>? OnConversionDataDone;

    /// <summary>How many more times the attribution data may be sent to the event log.</summary>
    int isLogCon = 1;

    /// <summary>The service's names of media sources, by the short names that campaigns and settings use.</summary>
    readonly Dictionary<string, string> dicMediaSource = new()
    {
        ["gg"] = "googleadwords_int",
        ["min"] = "mintegral_int",
        ["apl"] = "applovin_int",
        ["fb"] = "Facebook Ads",
        ["uni"] = "unityads_int",
        ["cpr"] = "af_cross_promotion",
        ["ir"] = "ironsource_int",
        ["tik1"] = "bytedanceglobal_int",
        ["ret"] = "restricted",
        ["asa"] = "Apple Search Ads",
        ["mvis"] = "mobvista_int",
        ["tik2"] = "tiktokglobal_int",
        ["tap"] = "tapjoy_int",
    };

    bool isStartAf;

    static AppsFlyerHelperScript() => Statics.OnReset(() => OnConversionDataDone = null);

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
        {
            if (entry.Split(',', StringSplitOptions.RemoveEmptyEntries) is [var code, var name])
                dicMediaSource[code] = name;
        }
    }

    /// <summary>Returns whether the player came from the source with this short name.</summary>
    public bool checkSameSource(string? sortSource) =>
        sortSource != null && dicMediaSource.TryGetValue(sortSource, out var name)
        && SDKManager.Instance != null && SDKManager.Instance.mediaSource.EndsWith(name, StringComparison.OrdinalIgnoreCase);

    protected override void OnCreate()
    {
        base.OnCreate();
        if (Instance != this) return;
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
        Attribution.Service.ConversionData -= onConversionDataSuccess;
        Attribution.Service.ConversionFailed -= onConversionDataFail;
        Attribution.Service.DeepLink -= OnDeepLink;
        base.OnDestroy();
    }

    public static void logEvent(string eventName, Dictionary<string, string>? dicPrams = null) =>
        Attribution.Service.LogEvent(eventName, dicPrams ?? []);

    public static void logPurchase(string sku, string value, string currency) =>
        logEvent("af_purchase", new() { ["af_content_id"] = sku, ["af_currency"] = currency, ["af_revenue"] = value });

    public static void logAdRevenue(string placement, AFMediationNetwork mediaNet, string adSource, string adformat, string adunitId,
        string countrycode, double revenue, string currency)
    {
        var mediation = Enum.IsDefined(mediaNet) ? mediaNet : AFMediationNetwork.GoogleAdMob;
        var parameters = new Dictionary<string, string> { ["placement"] = placement, ["ad_type"] = adformat, ["ad_unit"] = adunitId };
        if (countrycode != "") parameters["country"] = countrycode;
        Attribution.Service.LogAdRevenue(adSource, (long)mediation, currency, revenue, parameters);
    }

    /// <summary>Logs a reached level, and a second event for levels that match the rules.</summary>
    public static void logLevelAchieve(int lv, string? rules)
    {
        var parameters = new Dictionary<string, string> { ["af_level"] = lv.ToString(CultureInfo.InvariantCulture) };
        logEvent("af_level_achieved", parameters);
        if (isMatchRules(lv, rules)) logEvent(string.Create(CultureInfo.InvariantCulture, $"Level_success_{lv:0000}"), parameters);
    }

    /// <summary>
    /// Rules are "start-end:step", joined by ','. In the first range that contains the level, both ends and multiples of the step match.
    /// </summary>
    public static bool isMatchRules(int lv, string? rules)
    {
        foreach (var rule in rules?.Split(',') ?? [])
        {
            if (rule.Split(':') is not [var range, var every]) continue;
            var bounds = range.Split('-');
            var start = Number(bounds[0]);
            var end = Number(bounds.ElementAtOrDefault(1));
            var step = Number(every);
            if (start < 1 || lv < start || (end >= 1 && lv > end)) continue;
            return lv == start || lv == end || (step != 0 && lv % step == 0);
        }
        return false;

        static int Number(string? text) => int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : 0;
    }

    void onConversionDataSuccess(string conversionData)
    {
        if (string.IsNullOrEmpty(conversionData) || SDKManager.Instance is not { } manager) return;
        if (JsonDecoder.DecodeText(conversionData) is not Dictionary<string, object?> data)
        {
            Log.Warn("mysdk: AF invalid attribution data");
            return;
        }

        var source = manager.mediaSource;
        var campaign = manager.mediaCampain;
        foreach (var (key, value) in data)
        {
            if (value != null)
                StoreValue(manager, key, (Convert.ToString(value, CultureInfo.InvariantCulture) ?? "").ToLowerInvariant());
        }

        if (!checkSameSource("ir")) AdsHelper.Instance?.statusLogicIron = 0;
        if (isLogCon > 0) PostToEventLog(data);
        isLogCon--;
        var isNewSource = LogNew("af_source_", "Rcv new mediaSource", source, manager.mediaSource, blank: '_');
        var isNewCampaign = LogNew("af_cam_", "Rcv new meiaCampain", campaign, manager.mediaCampain);
        isGetData = true;
        AdsHelper.Instance?.checkCampain(isNewSource || isNewCampaign);
        Log.Info($"mysdk: AF mediaSource={manager.mediaSource}, meiaCampain={manager.mediaCampain}");
        OnConversionDataDone?.Invoke(true, conversionData);
    }

    static void onConversionDataFail(string error)
    {
        Log.Info("mysdk: AF didReceiveConversionDataWithError: " + error);
        OnConversionDataDone?.Invoke(false, error);
    }

    static void StoreValue(SDKManager manager, string key, string value)
    {
        switch (key)
        {
            case "media_source" when !value.Contains("unknown", StringComparison.Ordinal):
                manager.mediaSource = value;
                Prefs.SetString(PrefKeys.AttributedSource, value);
                break;
            case "campaign" when !value.Contains("unknown", StringComparison.Ordinal):
                manager.mediaCampain = value;
                Prefs.SetString(PrefKeys.AttributedCampaign, value);
                break;
            case "af_adset":
                manager.afAdset = value;
                Prefs.SetString(PrefKeys.AttributedAdSet, value);
                break;
            case "af_ad":
                manager.afAd = value;
                Prefs.SetString(PrefKeys.AttributedAd, value);
                break;
            case "af_ad_id":
                manager.afAdId = value;
                Prefs.SetString(PrefKeys.AttributedAdId, value);
                break;
        }
    }

    // The backend expects a space before the closing quote of each name.
    static void PostToEventLog(Dictionary<string, object?> data)
    {
        var pairs = data.Where(pair => pair.Value != null).Select(pair =>
        {
            var value = Convert.ToString(pair.Value, CultureInfo.InvariantCulture) ?? "";
            Log.Info($"mysdk: AF data conversion key={pair.Key}, value={value}");
            return $"\"{Escaped(pair.Key)} \":\"{Escaped(value)}\"";
        });
        LogEventApi.Instance().LogEvent(MyEventLog.AdsMaxConversionData, $"{{{string.Join(',', pairs)}}}", isFoceLog: true);

        static string Escaped(string text) => JsonSerializer.Serialize(text)[1..^1];
    }

    static bool LogNew(string eventName, string label, string previous, string current, char blank = ' ')
    {
        if (current == previous || current.Length < MinNameLength) return false;
        FIRhelper.logEvent(eventName + Truncate(current.Replace(' ', blank), MaxNameLength));
        Log.Info($"mysdk: AF {label}={current}");
        return true;
    }

    /// <summary>Called when a link has opened the game. The link names a campaign, whose third word stands for a media source.</summary>
    void OnDeepLink(string status, IReadOnlyDictionary<string, object?> link)
    {
        if (status != "FOUND")
        {
            SdkUtil.logd(status == "NOT_FOUND" ? "AF OnDeepLink Deep link not found" : "AF OnDeepLink Deep link error");
            return;
        }
        foreach (var (key, value) in link) Log.Info($"AF OnDeepLink {key}={value}");
        var campaign = link.GetValueOrDefault("deep_link_value")?.ToString() ?? "";
        if (campaign.Length < MinNameLength || SDKManager.Instance is not { } manager) return;

        var sourceCode = campaign.ToLowerInvariant().Split('_').ElementAtOrDefault(2) ?? "";
        if (sourceCode.Length >= 2 && dicMediaSource.TryGetValue(sourceCode, out var source)) manager.mediaSource = source;
        var isNew = Prefs.GetString(PrefKeys.AttributedCampaign, SDKManager.UnknownSource) != campaign;
        manager.mediaCampain = campaign;
        Prefs.SetString(PrefKeys.AttributedCampaign, campaign);
        Prefs.SetString(PrefKeys.AttributedSource, manager.mediaSource);
        AdsHelper.Instance?.checkCampain(isNew);
        if (isNew) FIRhelper.logEvent(Truncate("af_depl_" + campaign, MaxLinkEventLength));
        isGetData = true;
    }

    static string Truncate(string text, int length) => text.Length > length ? text[..length] : text;
}
