using System.Text.Json;
using System.Text.Json.Serialization;
using master;

/// <summary>Records that wait for the backend, and their way there.</summary>
public static partial class LogEventHub
{
    const string FILE_SAVE = "log_event.tmp", KeyTest = "cf_log_ab_test";
    const int SecondsBetweenUploads = 60, FewestRecords = 10, SecondsForAnswer = 15;

    static readonly JsonSerializerOptions jsonSetting = new() { IncludeFields = true, DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault };
    static readonly JsonSerializerOptions indented = new(jsonSetting) { WriteIndented = true };

    static DataLogEvent? cacheLogEvent;
    static double lastTimeLog = -SecondsBetweenUploads;

    /// <summary>The test that the player is in, and his side of it.</summary>
    public static string? configNameTest, configTypeParam;

    public static string CF_LogABTest { get => Prefs.GetString(KeyTest); set => Prefs.SetString(KeyTest, value); }

    /// <summary>Sends what an earlier run has left.</summary>
    public static void LogOnStart()
    {
        loadCache();
        if (cacheLogEvent!.events.Count > 0) logEvent();
    }

    public static void addCacheLog(params ObjectLogEvent[] records)
    {
        loadCache();
        cacheLogEvent!.events.AddRange(records);
        saveCache();
    }

    /// <summary>Posts what waits, once there is enough of it; what the backend doesn't take waits again.</summary>
    public static void logEvent()
    {
        loadCache();
        var token = Prefs.GetString("access_token");
        if (token == "" || Time.Now < lastTimeLog + SecondsBetweenUploads || cacheLogEvent!.events.Count < FewestRecords)
        {
            saveCache();
            return;
        }
        lastTimeLog = Time.Now;
        var sent = CloneDeep(cacheLogEvent)!;
        clearCacheLog();
        API_PostLogEvent.Instance.Request(reply => { if (reply == null) addCacheLog([.. sent.events]); }, ToText(sent), token, SecondsForAnswer);
    }

    public static void clearCacheLog()
    {
        cacheLogEvent!.events.Clear();
        saveCache();
    }

    public static T? CloneDeep<T>(T source) => source.CloneDeep();

    public static void SetCfLogABTest() => SetCfLogABTest(CF_LogABTest);

    /// <summary>Takes a test's name and the player's side of it, joined by ','.</summary>
    public static void SetCfLogABTest(string value)
    {
        (configNameTest, configTypeParam) = ("", "");
        if (value.Split(',') is not [var name, var side, ..]) return;
        (configNameTest, configTypeParam, CF_LogABTest) = (name, side, value);
    }

    public static void GetLogABTest(out string? name, out string? type) => (name, type) = (configNameTest, configTypeParam);

    static void loadCache()
    {
        if (cacheLogEvent != null) return;
        try
        {
            cacheLogEvent = Prefs.GetString(FILE_SAVE) is { Length: > 0 } text ? JsonSerializer.Deserialize<DataLogEvent>(text, jsonSetting) : null;
        }
        catch (JsonException e)
        {
            Engine.Log.Error("the waiting records can't be read", e);
        }
        cacheLogEvent ??= new();
    }

    static void saveCache() => Prefs.SetString(FILE_SAVE, JsonSerializer.Serialize(cacheLogEvent, indented));

    /// <summary>As JSON, without what is empty.</summary>
    internal static string ToText<T>(T value) => JsonSerializer.Serialize(value, jsonSetting);
}
