using System.Collections;
using System.Globalization;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using Myapi;
using MyJson;
using Platform;

namespace duzero.sdk;

/// <summary>Builds event records and keeps track of player, install date and session for them.</summary>
public sealed class LogEventManager : SceneSingleton<LogEventManager>
{
    /// <summary>A pause longer than this, in milliseconds, starts a new session.</summary>
    public const int SectionTime = 1_800_000;
    const float DayCheckInterval = 10;
    const int ProbeTimeout = 10;

    const string KeySequence = "logsequenceid";
    const int LastSequence = 2_147_483_646;
    const int MaxCachedLogs = 1;

    static int logSequenceID;

    /// <summary>Fields that are ignored when looking for duplicates, because they differ in every record.</summary>
    static readonly string[] volatileFields = ["sequenceId", "_ts", "balance_hearttime"];

    readonly List<ILogEvent> logEvents = [];
    Routine? checkDayRunTime;
    bool isReady;

    /// <summary>When the session began or, if that was later, when the game was last paused; in Unix milliseconds.</summary>
    long sessionStartTime;

    readonly Queue<string> hashQueue = [];

    static LogEventManager() => Statics.OnReset(() =>
    {
        ABTestKeys = null;
        SessionID = "";
        logSequenceID = 0;
    });

    /// <summary>Whether this is the first start since the game was installed.</summary>
    public bool isFirstOpen { get; private set; }

    /// <summary>Keys of the preferences that hold the player's groups in A/B tests.</summary>
    public static string[]? ABTestKeys { get; private set; }
    public static string SessionID { get; private set; } = "";

    public static string CF_LogABTestKey => Prefs.GetString(PrefKeys.TestKeys);

    /// <summary>Random id of this install, which doesn't identify the player.</summary>
    public static string User_ID
    {
        get
        {
            if (Prefs.GetString("log_user_id") is { Length: > 0 } stored) return stored;
            var id = Guid.NewGuid().ToString();
            Prefs.SetString("log_user_id", id);
            return id;
        }
    }

    public static int SessionNumber { get => Prefs.GetInt("log_session_number"); private set => Prefs.SetInt("log_session_number", value); }

    /// <summary>Number of calendar days with a session, counted from 0.</summary>
    public static int ActiveDay { get => Prefs.GetInt("active_day", -1); private set => Prefs.SetInt("active_day", value); }
    public static int IsAllowTracking => Prefs.GetInt(PrefKeys.TrackingAllowed);

    /// <summary>When the game was first started, in Unix milliseconds; 0 before that.</summary>
    public static long FirstTimeJoinGame
    {
        get => Prefs.GetLong("log_first_time_join_game");
        private set => Prefs.SetLong("log_first_time_join_game", value);
    }

    /// <summary>The last day with a session, in Unix milliseconds; 0 before the first.</summary>
    public static long lastDayLogin
    {
        get => Prefs.GetLong("log_last_day_login");
        private set => Prefs.SetLong("log_last_day_login", value);
    }

    public static int InstallDay => DayNumber(FirstTimeJoinGame > 0 ? FirstTimeJoinGame : Now);

    /// <summary>Whole days since the first start.</summary>
    public static int RetentionDay => FirstTimeJoinGame > 0 ? (int)((Now - FirstTimeJoinGame) / time.MGTime.Day) : 0;

    static long Now => GameHelper.CurrentTimeMilisReal();

    protected override void OnCreate()
    {
        base.OnCreate();
        if (Instance != this) return;
        SetABTestKey(CF_LogABTestKey);
        if (FirstTimeJoinGame != 0) return;
        FirstTimeJoinGame = Now;
        isFirstOpen = true;
    }

    protected override void OnStart()
    {
        foreach (var sink in logEvents) sink.Initialized();
        BeginSession();
        isReady = true;
        ToggleDayWatch(true);
    }

    protected override void OnPause(bool paused)
    {
        if (!isReady) return;
        if (paused)
        {
            LogData();
            sessionStartTime = Now;
        }
        else if (Now - sessionStartTime > SectionTime)
        {
            BeginSession();
        }
        ToggleDayWatch(!paused);
    }

    protected override void OnFocus(bool focused)
    {
        if (!focused) LogData();
        if (isReady) ToggleDayWatch(focused);
    }

    /// <summary>Passes a record to all sinks.</summary>
    public void LogEvent(ObjectLog? log)
    {
        if (log == null) return;
        foreach (var sink in logEvents) sink.AddLogCache(log);
        LogData();
    }

    /// <summary>Lets the sinks send their records if there is an internet connection.</summary>
    public void LogData()
    {
        if (!isReady) return;
        CheckInternetConnection(isOnline =>
        {
            if (isOnline) logEvents.ForEach(sink => sink.LogData());
        });
    }

    public void CheckInternetConnection(Action<bool> callback) => MainThread.Post(Probe(callback));

    static IEnumerator Probe(Action<bool> callback)
    {
        var request = WebRequest.Get(AppConfig.urlProbe, ProbeTimeout);
        yield return request.Done;
        callback(request.Error == null);
    }

    void BeginSession()
    {
        sessionStartTime = Now;
        SessionID = $"{User_ID}:{sessionStartTime}";
        SessionNumber++;
    }

    void ToggleDayWatch(bool isOn)
    {
        checkDayRunTime?.Stop();
        checkDayRunTime = isOn ? Run(WatchDay()) : null;
    }

    static IEnumerator WatchDay()
    {
        while (true)
        {
            if (DateOf(Now) > DateOf(lastDayLogin))
            {
                lastDayLogin = Now;
                ActiveDay++;
            }
            yield return Wait.Seconds(DayCheckInterval);
        }
    }

    /// <summary>Sets the A/B test keys from a JSON list of preference names. An invalid list clears them.</summary>
    public static void SetABTestKey(string value)
    {
        if (value == "") return;
        ABTestKeys = JsonDecoder.DecodeText(value) is List<object?> keys && keys.TrueForAll(key => key is string)
            ? [.. keys.Cast<string>()]
            : null;
        if (ABTestKeys != null) Prefs.SetString(PrefKeys.TestKeys, value);
    }

    public static string GetLogABTest()
    {
        var groups = (ABTestKeys ?? []).Select(key => Prefs.GetString(key)).Where(group => group is not ("" or "default"));
        return string.Join(',', groups) is { Length: > 0 } text ? text : "default";
    }

    public static int NextLogSequenceID()
    {
        if (logSequenceID == 0) logSequenceID = Prefs.GetInt(KeySequence, 1);
        var id = logSequenceID;
        logSequenceID = id + 1 >= LastSequence ? 1 : id + 1;
        Prefs.SetInt(KeySequence, logSequenceID);
        return id;
    }

    static DateTime DateOf(long milliseconds) => DateTime.UnixEpoch.AddMilliseconds(milliseconds).Date;

    static int DayNumber(long milliseconds)
    {
        var day = DateOf(milliseconds);
        return day.Year * 10_000 + day.Month * 100 + day.Day;
    }

    /// <summary>Builds a record. Properties of the event take precedence over the common ones.</summary>
    public ObjectLog BuildObjectLog(string eventName, Dictionary<string, object>? propertys, Dictionary<string, object>? parameters)
    {
        var record = new ObjectLog();
        foreach (var (name, value) in propertys ?? []) Set(name, value);
        if (parameters != null) Set("eventData", parameters);

        var phone = GameHelper.Instance;
        var manager = SDKManager.Instance;
        var now = Now;
        var today = DateTime.UnixEpoch.AddMilliseconds(now);

        Set("eventName", eventName);
        Set("sequenceId", NextLogSequenceID());
        Set("_ts", now);
        Set("timestamp", now);
        Set("user_id", User_ID);
        Set("app_name", "Pimbrel");
        Set("app_version", AppConfig.verapp.ToString(CultureInfo.InvariantCulture));
        Set("language", phone?.languageCode);
        Set("country", phone?.countryCode);
        Set("device_info", DeviceInfo());
        Set("event_date", DayNumber(now));
        Set("session_number", SessionNumber);
        Set("session_id", SessionID);
        Set("install_day", InstallDay);
        Set("retention_day", RetentionDay);
        Set("active_day", ActiveDay);
        Set("local_hour", Time.LocalNow.Hour);
        Set("local_weekday", $"{(int)today.DayOfWeek + 1} - {today.DayOfWeek}");
        Set("allow_tracking", IsAllowTracking);
        Set("connection_type", GetConnectionType());
        Set("media_source", manager?.mediaSource);
        Set("campaign", manager?.mediaCampain);
        Set("af_adset", manager?.afAdset);
        Set("af_ad", manager?.afAd);
        Set("af_ad_id", manager?.afAdId);
        Set("ab_test", GetLogABTest());
        Set("current_level", GameRes.LevelCommon());
        Set("platform", AppConfig.platformName);
        return record;

        void Set(string name, object? value) => record.log.TryAdd(name, value);
    }

    /// <summary>Returns the record as JSON, without empty and zero values.</summary>
    public static string ToDataBucket(ObjectLog log) =>
        LogEventHub.ToText(log.log.Where(pair => pair.Value is not (null or "" or 0 or 0L or false or 0.0 or -1.0))
            .ToDictionary(pair => pair.Key, pair => pair.Value));

    /// <summary>Returns whether a record repeats the last one; if not, it is remembered.</summary>
    public bool IsDuplicate(ObjectLog log)
    {
        var hash = GetHash(log);
        if (hashQueue.Contains(hash)) return true;
        hashQueue.Enqueue(hash);
        if (hashQueue.Count > MaxCachedLogs) hashQueue.Dequeue();
        return false;
    }

    static string GetHash(ObjectLog log)
    {
        var comparedFields = log.log.Where(pair => !volatileFields.Contains(pair.Key)).ToDictionary(pair => pair.Key, pair => pair.Value);
        return GetMD5Hash(ToDataBucket(new() { log = comparedFields }));
    }

    public static string GetMD5Hash(string input) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(input)));

    /// <summary>Returns "wifi" for any network, because computers don't report the type of their connection.</summary>
    public static string GetConnectionType() => Network.IsAvailable() ? "wifi" : "offline";

    static string DeviceInfo()
    {
        var megabytes = GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20;
        var processor = $"{RuntimeInformation.ProcessArchitecture},{Environment.ProcessorCount}";
        return $"{RuntimeInformation.OSDescription},computer,{megabytes},{processor},0";
    }

    // Ad reports. This build neither stores nor sends them.

    public void LogAdLoad(string ad_format, string ad_platform, string ad_network, string position, bool is_load, float load_time) { }
    public void LogAdsRevenue(string ad_format, string position, string ad_network, string ad_platform, float ad_value) { }
    public void LogAdClick(string ad_format, string ad_platform, string ad_network, string position) { }
    public void LogAdsShow(string position, string ad_format, string ad_platform, string ad_network, bool is_show, string reason,
        float duration)
    { }
}
