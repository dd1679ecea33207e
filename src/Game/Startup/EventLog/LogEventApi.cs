using System.Collections;
using System.Globalization;
using System.Text;
using System.Text.Encodings.Web;
using duzero.sdk;
using MyJson;

namespace Myapi;

/// <summary>The service layer's own event log. Events that the backend doesn't accept are stored in a file and sent again later.</summary>
public sealed class LogEventApi
{
    const string KeyOn = "mem_flag_log";
    const string KeyAdCount = "gameResCountAds";
    const string FileName = "log.dat";
    const int MinTriesToDrop = 4;
    const long MinAgeToDrop = 3 * time.MGTime.Day;
    const int EventsAfterTrim = 200, TrimAbove = 250;

    static LogEventApi? _instance;

    bool isSending;

    static LogEventApi() => Statics.OnReset(() => _instance = null);

    LogEventApi() => readLog();

    /// <summary>Queued events, oldest first, as in the file.</summary>
    public List<ObjectLog> listQueueLog { get; } = [];

    static string BaseAddress => Prefs.GetString(PrefKeys.EventLogUrl, AppConfig.urlLogEvent).TrimEnd('/');

    public static LogEventApi Instance() => _instance ??= new LogEventApi();

    /// <summary>Sends an event; the body is a JSON object.</summary>
    public void LogEvent(MyEventLog eventLog, string jsonData, bool isFoceLog = false)
    {
        var address = getbaseParam(eventLog);
        if (!Prefs.GetBool(KeyOn, fallback: true)) return;
        if (BaseAddress.Length > 0 && ApiManager.Instance is { } api) api.Run(SendNew(address, OneLine(jsonData)));
        else saveLog(address, OneLine(jsonData));
    }

    public void logLogin() => Send(MyEventLog.login, "logLogin:=", ("country", GameHelper.Instance?.countryCode));

    public void logLevel(int lv, string gameMode, TypeDif typeDif, LevelPassStatus passLevelStatus, int dua, string where) =>
        Send(MyEventLog.logLevel, "loglevel:=", ("level", lv), ("mode", gameMode), ("levelDifficulty", typeDif),
            ("duration", dua.ToString(CultureInfo.InvariantCulture)), ("passLevelStatus", passLevelStatus), ("where", where));

    /// <summary>Logs a purchase without the store's token, which stays on the device.</summary>
    public void logInApp(string productId, string transactionId, string purchaseToken, string currencyCode, float price, string where) =>
        Send(MyEventLog.logInApp, "loginapp:=", ("level", GameRes.LevelCommon()), ("productId", productId),
            ("transactionId", transactionId), ("purchaseToken", "purchaseToken"), ("currencyCode", currencyCode), ("price", price),
            ("where", where));

    public void logResource(int lv, string flowtype, string itemtype, int itemid, string currency, int amount, int vaB, int vaA,
        string des) =>
        Send(MyEventLog.logResource, "logresource:=", ("level", lv), ("flowType", flowtype), ("itemType", itemtype), ("itemId", itemid),
            ("currency", currency), ("amount", amount), ("valueBefore", vaB), ("valueAfter", vaA), ("dictionaryDetail", des));

    public void logSessionMode(int lv, string mode, long startTime, long endTime, int duration) =>
        Send(MyEventLog.logSessionMode, "logsession:=", ("level", lv), ("mode", mode), ("startTime", startTime), ("endTime", endTime),
            ("duration", duration));

    public void LogAds(AdsTypeLog typeLog, string where)
    {
        var count = Prefs.GetInt(KeyAdCount, 1);
        Send(MyEventLog.logAd, "logads:=", ("level", GameRes.LevelCommon()), ("typeAd", typeLog), ("where", where), ("count", count));
        Prefs.SetInt(KeyAdCount, count + 1);
    }

    /// <summary>Sends the queued events one after another, until the backend can't be reached.</summary>
    public void pushMemLog()
    {
        if (isSending || listQueueLog.Count == 0 || BaseAddress.Length == 0) return;
        SdkUtil.logd("pushMemLog");
        ApiManager.Instance!.Run(SendQueued());
    }

    void Send(MyEventLog eventLog, string prefix, params (string Name, object? Value)[] members)
    {
        var json = "{" + string.Join(',', members.Select(static m => $"\"{m.Name}\":{ToJson(m.Value)}")) + "}";
        SdkUtil.logd(prefix + json);
        LogEvent(eventLog, json);
    }

    /// <summary>Returns a number as it is, and anything else as a string.</summary>
    static string ToJson(object? value) => value is int or long or float
        ? Convert.ToString(value, CultureInfo.InvariantCulture)!
        : $"\"{JavaScriptEncoder.UnsafeRelaxedJsonEscaping.Encode(value?.ToString() ?? "")}\"";

    IEnumerator SendNew(string address, string jsonData)
    {
        var accepted = false;
        yield return ApiManager.Instance!._postRequest(address, jsonData, (ok, reply) => accepted = ok && IsAccepted(reply));
        SdkUtil.logd(accepted ? "LogEvent new ok" : "LogEvent new err");
        if (accepted) pushMemLog();
        else saveLog(address, jsonData);
    }

    static string getbaseParam(MyEventLog eventLog)
    {
        var phone = GameHelper.Instance;
        var device = phone?.AdsIdentify is { Length: >= 3 } id ? id : phone?.deviceid;
        var seconds = GameHelper.CurrentTimeMilisReal() / 1000;
        return string.Create(CultureInfo.InvariantCulture,
            $"{BaseAddress}/{eventLog}?gameid={AppConfig.gameID}&deviceid={Escaped(device)}&version={AppConfig.verapp}"
            + $"&platform={AppConfig.platformName}&country={Escaped(phone?.countryCode)}&createTime={seconds}");
    }

    static string Escaped(string? value) => Uri.EscapeDataString(value ?? "");

    static bool IsAccepted(string reply) =>
        JsonDecoder.DecodeText(reply) is Dictionary<string, object?> response && response.GetValueOrDefault("status") is 1.0;

    // An event is one line of the file, and ";s;" separates its parts. In JSON,
    // semicolons only occur in strings, where they can be escaped.
    static string OneLine(string json) => json.ReplaceLineEndings(" ").Replace(";s", "\\u003bs", StringComparison.Ordinal);

    IEnumerator SendQueued()
    {
        isSending = true;
        // A refused event must not block those behind it.
        var rejected = new HashSet<ObjectLog>();
        while (listQueueLog.Find(queued => !rejected.Contains(queued)) is { } log)
        {
            log.tryCount++;
            if (!saveListLog()) break;

            var accepted = false;
            var hasReply = false;
            yield return ApiManager.Instance!._postRequest(AddressOf(log), log.jsonData, (ok, reply) =>
            {
                accepted = ok && IsAccepted(reply);
                hasReply = ok || reply.StartsWith("HTTP/", StringComparison.Ordinal);
            });

            SdkUtil.logd(accepted ? "LogEvent try ok" : "LogEvent try err");
            if (accepted) removeLogwhenLogOkOrOvertime(log);
            else if (hasReply) rejected.Add(log);
            else break;
        }
        isSending = false;
    }

    // Events stored before there was a backend have a URL without a host.
    static string AddressOf(ObjectLog log) => log.url.StartsWith('/') ? BaseAddress + log.url : log.url;

    void removeLogwhenLogOkOrOvertime(ObjectLog log)
    {
        if (listQueueLog.Remove(log)) saveListLog();
    }

    void saveLog(string url, string jsonData)
    {
        var log = new ObjectLog { logId = GameHelper.CurrentTimeMilisReal(), url = url, jsonData = jsonData };
        try
        {
            Directory.CreateDirectory(DataFolder.Root);
            File.AppendAllText(DataFolder.PathOf(FileName), log.toString() + Environment.NewLine);
        }
        catch (Exception e)
        {
            Log.Error("mysdk: ex=" + e);
            return;
        }
        listQueueLog.Add(log);

        // Without a backend the log would grow forever. It is trimmed from time to time, not at every event.
        if (listQueueLog.Count <= TrimAbove) return;
        listQueueLog.RemoveRange(0, listQueueLog.Count - EventsAfterTrim);
        saveListLog();
    }

    bool saveListLog()
    {
        var text = new StringBuilder();
        foreach (var log in listQueueLog) text.AppendLine(log.toString());
        return DataFolder.WriteText(FileName, text.ToString());
    }

    void readLog()
    {
        try
        {
            if (DataFolder.ReadText(FileName) is not { } text) return;
            var now = GameHelper.CurrentTimeMilisReal();
            foreach (var line in text.Split('\n', StringSplitOptions.TrimEntries)) ReadLine(line, now);
            if (text.Length > 0 && !text.EndsWith('\n')) saveListLog();
        }
        catch (Exception e)
        {
            Log.Error("mysdk: ex=" + e);
        }
    }

    void ReadLine(string line, long now)
    {
        try
        {
            if (ObjectLog.fromData(line) is not { } log) return;
            var isExpired = log.tryCount >= MinTriesToDrop && now - log.logId > MinAgeToDrop;
            if (!isExpired) listQueueLog.Add(log);
        }
        catch (Exception e) when (e is FormatException or OverflowException)
        {
            Log.Error("mysdk: ex=" + e);
        }
    }
}
