using System.Globalization;
using duzero.sdk;

/// <summary>
/// Reports of the merge game. Level events go to analytics, named by event and level; every report also becomes a record for a
/// backend that this build doesn't have.
/// </summary>
public static partial class LogEventHub
{
    /// <summary>Currency code from the store's latest catalogue.</summary>
    public static string CurrencyCode { get; set; } = "";

    static LogEventHub() => Statics.OnReset(() =>
    {
        CurrencyCode = "";
        configNameTest = null;
        configTypeParam = null;
        cacheLogEvent = null;
        lastTimeLog = -UploadInterval;
    });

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
            Prefs.GetInt("day_install"), Prefs.GetInt("day_login"), Prefs.GetInt("section_login"));

    static void Send(LogEvent name, int level) => FIRhelper.logEvent(string.Create(CultureInfo.InvariantCulture, $"{name}_{level:00000}"));

    static void Record(string name, int level, Action<LogEventParameters>? fill)
    {
        var record = new ObjectLogEvent();
        setRequireDataLog(name, record, level);
        if (fill != null)
        {
            fill(record.logEventParameters = new());
            record.event_parameters = ToText(record.logEventParameters);
        }
        logEvent(record);
    }
}
