using System.Collections;
using System.Globalization;
using duzero.sdk;
using MyJson;

namespace Myapi;

/// <summary>The service layer's own event log. Events that the backend doesn't accept are stored in a file and sent again later.</summary>
public sealed partial class LogEventApi
{
    const string KeyUrl = "mem_url_log", KeyOn = "mem_flag_log";

    static LogEventApi? _instance;

    static LogEventApi() => Statics.OnReset(() => _instance = null);

    LogEventApi() => readLog();

    public static LogEventApi Instance() => _instance ??= new LogEventApi();

    static string BaseAddress => Prefs.GetString(KeyUrl, AppConfig.urlLogEvent).TrimEnd('/');

    /// <summary>Sends an event; the body is a JSON object.</summary>
    public void LogEvent(MyEventLog eventLog, string jsonData, bool isFoceLog = false)
    {
        var address = getbaseParam(eventLog);
        if (Prefs.GetInt(KeyOn, 1) != 1) return;
        if (BaseAddress.Length > 0 && ApiManager.Instance.OrNull() is { } api) api.Run(SendNew(address, OneLine(jsonData)));
        else saveLog(address, OneLine(jsonData));
    }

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
        var phone = GameHelper.Instance.OrNull();
        var device = phone?.AdsIdentify is { Length: >= 3 } id ? id : phone?.deviceid;
        return string.Create(CultureInfo.InvariantCulture,
            $"{BaseAddress}/{eventLog}?gameid={AppConfig.gameID}&deviceid={Escaped(device)}&version={AppConfig.verapp}")
            + string.Create(CultureInfo.InvariantCulture,
            $"&platform={AppConfig.platformName}&country={Escaped(phone?.countryCode)}&createTime={GameHelper.CurrentTimeMilisReal() / 1000}");
    }

    static string Escaped(string? value) => Uri.EscapeDataString(value ?? "");

    static bool IsAccepted(string reply) =>
        JsonDecoder.DecodeText(reply) is Dictionary<string, object?> response && response.GetValueOrDefault("status") is 1.0;

    // An event is one line of the file, and ";s;" separates its parts. In JSON,
    // semicolons only occur in strings, where they can be escaped.
    static string OneLine(string json) => json.ReplaceLineEndings(" ").Replace(";s", "\\u003bs", StringComparison.Ordinal);
}
