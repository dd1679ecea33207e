using MyJson;

namespace duzero.sdk;

/// <summary>Player and session data that every record contains.</summary>
public sealed partial class LogEventManager
{
    const string KeyTests = "cf_log_ab_test_key", KeySequence = "logsequenceid";
    const int LastSequence = 2_147_483_646;

    /// <summary>Keys of the preferences that hold the player's groups in A/B tests.</summary>
    public static string[]? ABTestKeys { get; private set; }
    public static string SessionID { get; private set; } = "";
    static int logSequenceID;

    public static string CF_LogABTestKey => Prefs.GetString(KeyTests);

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
    public static int IsAllowTracking => Prefs.GetInt("user_allow_track_ads");

    // Unix milliseconds; 0 if not set
    public static long FirstTimeJoinGame
    {
        get => Prefs.GetLong("log_first_time_join_game"); private set =>
        Prefs.SetLong("log_first_time_join_game", value);
    }
    public static long lastDayLogin
    {
        get => Prefs.GetLong("log_last_day_login"); private set =>
        Prefs.SetLong("log_last_day_login", value);
    }

    public static int InstallDay => DayNumber(FirstTimeJoinGame is > 0 and var first ? first : Now);

    /// <summary>Whole days since the first start.</summary>
    public static int RetentionDay => FirstTimeJoinGame is > 0 and var first ? (int)((Now - first) / time.MGTime.Day) : 0;

    /// <summary>Sets the A/B test keys from a JSON list of preference names. An invalid list clears them.</summary>
    public static void SetABTestKey(string value)
    {
        if (value == "") return;
        ABTestKeys = JsonDecoder.DecodeText(value) is List<object?> keys && keys.TrueForAll(key => key is string)
            ? [.. keys.Cast<string>()]
            : null;
        if (ABTestKeys != null) Prefs.SetString(KeyTests, value);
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

    static long Now => GameHelper.CurrentTimeMilisReal();
    static DateTime DateOf(long milliseconds) => DateTime.UnixEpoch.AddMilliseconds(milliseconds).Date;
    static int DayNumber(long milliseconds) => DateOf(milliseconds) is var day ? day.Year * 10_000 + day.Month * 100 + day.Day : 0;
}
