using System.Text.Json;
using System.Text.Json.Serialization;
using master;

/// <summary>Queues records and uploads them to the backend, which this build doesn't have: nothing in the game calls this.</summary>
public static partial class LogEventHub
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

    /// <summary>Name of the A/B test that the player is in, and their group.</summary>
    public static string? configNameTest, configTypeParam;

    public static string CF_LogABTest { get => Prefs.GetString(KeyTest); set => Prefs.SetString(KeyTest, value); }

    /// <summary>Uploads the records that an earlier run left in the queue.</summary>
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

    /// <summary>Uploads the queue once it holds enough records. They are queued again if the backend doesn't accept them.</summary>
    public static void logEvent()
    {
        loadCache();
        var token = Prefs.GetString("access_token");
        if (token == "" || Time.Now < lastTimeLog + UploadInterval || cacheLogEvent!.events.Count < MinRecords)
        {
            saveCache();
            return;
        }
        lastTimeLog = Time.Now;
        var sent = CloneDeep(cacheLogEvent)!;
        clearCacheLog();
        API_PostLogEvent.Instance.Request(reply => { if (reply == null) addCacheLog([.. sent.events]); }, ToText(sent), token,
            ResponseTimeout);
    }

    public static void clearCacheLog()
    {
        cacheLogEvent!.events.Clear();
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
