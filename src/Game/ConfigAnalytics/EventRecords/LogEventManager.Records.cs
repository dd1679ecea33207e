using System.Globalization;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using Platform;

namespace duzero.sdk;

/// <summary>Builds event records, finds duplicates and converts records to JSON.</summary>
public sealed partial class LogEventManager
{
    const int MaxCachedLogs = 1;

    /// <summary>Fields that are ignored when looking for duplicates, because they differ in every record.</summary>
    static readonly string[] volatileFields = ["sequenceId", "_ts", "balance_hearttime"];

    readonly Queue<string> hashQueue = [];

    /// <summary>Builds a record. Properties of the event take precedence over the common ones.</summary>
    public ObjectLog BuildObjectLog(string eventName, Dictionary<string, object>? propertys, Dictionary<string, object>? parameters)
    {
        var record = new ObjectLog();
        void Set(string name, object? value) => record.log.TryAdd(name, value);

        foreach (var (name, value) in propertys ?? []) Set(name, value);
        if (parameters != null) Set("eventData", parameters);
        var phone = GameHelper.Instance.OrNull();
        var manager = SDKManager.Instance.OrNull();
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

    static string GetHash(ObjectLog log) =>
        GetMD5Hash(ToDataBucket(new()
        {
            log = log.log.Where(pair => !volatileFields.Contains(pair.Key)).ToDictionary(pair => pair.Key, pair => pair.Value),
        }));

    public static string GetMD5Hash(string input) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(input)));

    /// <summary>Computers don't report the type of their connection, so any network counts as Wi-Fi.</summary>
    public static string GetConnectionType() => Network.IsAvailable() ? "wifi" : "offline";

    static string DeviceInfo() => string.Create(CultureInfo.InvariantCulture,
        $"{RuntimeInformation.OSDescription},computer,{GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20},{RuntimeInformation.ProcessArchitecture},{Environment.ProcessorCount},0");
}
