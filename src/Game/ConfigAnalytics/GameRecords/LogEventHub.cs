using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;
using duzero.sdk;
using master;

/// <summary>
/// Reports of the merge game. Level events go to analytics, named by event and level; every report also becomes a record for a
/// backend that this build doesn't have. The queue that would upload these records isn't used either.
/// </summary>
public static class LogEventHub
{
    const string FILE_SAVE = "log_event.tmp", KeyTest = "cf_log_ab_test";
    const int UploadInterval = 60, MinRecords = 10, ResponseTimeout = 15;

    static readonly JsonSerializerOptions jsonSetting = new()
    {
        IncludeFields = true,
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault,
    };

    static readonly JsonSerializerOptions indented = new(jsonSetting) { WriteIndented = true };

    static DataLogEvent? cacheLogEvent;
    static double lastTimeLog = -UploadInterval;

    /// <summary>Name of the A/B test that the player is in.</summary>
    public static string? configNameTest;

    /// <summary>The player's group in the A/B test.</summary>
    public static string? configTypeParam;

    static LogEventHub() => Statics.OnReset(() =>
    {
        CurrencyCode = "";
        configNameTest = null;
        configTypeParam = null;
        cacheLogEvent = null;
        lastTimeLog = -UploadInterval;
    });

    /// <summary>Currency code from the store's latest catalogue.</summary>
    public static string CurrencyCode { get; set; } = "";

    public static string CF_LogABTest { get => Prefs.GetString(KeyTest); set => Prefs.SetString(KeyTest, value); }

    public static void LogLevel(LogEvent event_name, int level, int score_leagues, DataResource[]? source, string? lose_by)
    {
        Send(event_name, level);
        Record(event_name.ToString(), level,
            p => p.SetDataLevel(TrackingController.CurrentMode, TrackingController.CurrentStageLevel, score_leagues, source, lose_by));
    }

    public static void LogLevelAction(DataResource[]? sink)
    {
        Send(LogEvent.level_action, TrackingController.CurrentLevel);
        Record(nameof(LogEvent.level_action), -1,
            p => p.SetDataActionLevel(TrackingController.CurrentMode, TrackingController.CurrentStageLevel, "sink", sink));
    }

    public static void LogAdsReward(LogAds position_ads, string where, int level, DataResource[]? source) =>
        Record(nameof(LogEvent.all_action_click_reward), level,
            p => p.SetDataAdsReward(TrackingController.CurrentMode, position_ads.ToString(), where, source));

    public static void LogSourceSink(LogEvent event_name, bool isClaim, DataResource[]? source, DataResource[]? sink, int level) =>
        LogSourceSink(event_name.ToString(), isClaim, source, sink, level);

    public static void LogSourceSink(string location, bool isClaim, DataResource[]? source, DataResource[]? sink, int level) =>
        Record(isClaim ? nameof(LogEvent.claim) : nameof(LogEvent.buy), level, p => p.SetDataSourceSink(location, isClaim ? source : sink));

    public static void Log(LogEvent event_name) => Record(event_name.ToString(), -1, null);

    public static void LogAdsInterstitial_Banner(LogEvent event_name, string position_ads, int level, int count_ads) =>
        Record(event_name.ToString(), level, p => p.SetDataAdsInterstitial_Banner(TrackingController.CurrentMode, position_ads, count_ads));

    public static void LogEventGame(LogEvent event_name, int level_active_event, int show_event_in_section, int show_total_event,
        int rank_event, int time_challenge_event) =>
        Record(event_name.ToString(), -1,
            p => p.SetDataEvent(level_active_event, show_event_in_section, show_total_event, rank_event, time_challenge_event));

    public static void LogPackage(LogEvent event_name, string pkg, string position_pkg, decimal price, DataResource[]? dataResources) =>
        Record(event_name.ToString(), -1, p => p.SetDataPackage(pkg, position_pkg, price, CurrencyCode, dataResources));

    public static void LogPackageShow(string[] pkgs, string position_pkg, int duration_view) =>
        Record(nameof(LogEvent.package_show), -1, p => p.SetDataPackageShow(pkgs, position_pkg, duration_view));

    /// <summary>Receives every finished record. This build has no backend for them, so they are dropped.</summary>
    public static void logEvent(ObjectLogEvent record) { }

    /// <summary>Fills in the fields common to all records. A level below 1 stands for the current adventure level.</summary>
    public static void setRequireDataLog(string event_name, ObjectLogEvent objEvent, int level) =>
        objEvent.Initialized(event_name, level < 1 ? GameRes.GetLevel(Level_type.Adventure) : level,
            Prefs.GetInt(PrefKeys.InstallDay), Prefs.GetInt(PrefKeys.LoginDay), Prefs.GetInt(PrefKeys.SessionCount));

    static void Send(LogEvent name, int level) => FIRhelper.logEvent(string.Create(CultureInfo.InvariantCulture, $"{name}_{level:00000}"));

    static void Record(string name, int level, Action<LogEventParameters>? fill)
    {
        var record = new ObjectLogEvent();
        setRequireDataLog(name, record, level);
        if (fill != null)
        {
            record.logEventParameters = new();
            fill(record.logEventParameters);
            record.event_parameters = ToText(record.logEventParameters);
        }
        logEvent(record);
    }

    /// <summary>Uploads the records that an earlier run left in the queue.</summary>
    public static void LogOnStart()
    {
        loadCache();
        if (cacheLogEvent.events.Count > 0) logEvent();
    }

    public static void addCacheLog(params ObjectLogEvent[] records)
    {
        loadCache();
        cacheLogEvent.events.AddRange(records);
        saveCache();
    }

    /// <summary>Uploads the queue once it holds enough records. They are queued again if the backend doesn't accept them.</summary>
    public static void logEvent()
    {
        loadCache();
        var token = Prefs.GetString(PrefKeys.AccessToken);
        if (token == "" || Time.Now < lastTimeLog + UploadInterval || cacheLogEvent.events.Count < MinRecords)
        {
            saveCache();
            return;
        }

        lastTimeLog = Time.Now;
        var sent = CloneDeep(cacheLogEvent)!;
        clearCacheLog();
        API_PostLogEvent.Instance.Request(RequeueOnFailure, ToText(sent), token, ResponseTimeout);

        void RequeueOnFailure(DataLogEventReceive? reply)
        {
            if (reply == null) addCacheLog([.. sent.events]);
        }
    }

    public static void clearCacheLog()
    {
        loadCache();
        cacheLogEvent.events.Clear();
        saveCache();
    }

    public static T? CloneDeep<T>(T source) => source.CloneDeep();

    public static void SetCfLogABTest() => SetCfLogABTest(CF_LogABTest);

    /// <summary>Sets the A/B test from its name and the player's group, joined by ','.</summary>
    public static void SetCfLogABTest(string value)
    {
        configNameTest = "";
        configTypeParam = "";
        if (value.Split(',') is not [var name, var group, ..]) return;
        configNameTest = name;
        configTypeParam = group;
        CF_LogABTest = value;
    }

    public static void GetLogABTest(out string? name, out string? type)
    {
        name = configNameTest;
        type = configTypeParam;
    }

    [MemberNotNull(nameof(cacheLogEvent))]
    static void loadCache()
    {
        if (cacheLogEvent != null) return;
        try
        {
            cacheLogEvent = Prefs.GetString(FILE_SAVE) is { Length: > 0 } text
                ? JsonSerializer.Deserialize<DataLogEvent>(text, jsonSetting)
                : null;
        }
        catch (JsonException e)
        {
            Engine.Log.Error("can't read queued records", e);
        }
        cacheLogEvent ??= new();
    }

    static void saveCache() => Prefs.SetString(FILE_SAVE, JsonSerializer.Serialize(cacheLogEvent, indented));

    /// <summary>Returns the value as JSON, without null and zero values.</summary>
    internal static string ToText<T>(T value) => JsonSerializer.Serialize(value, jsonSetting);
}
