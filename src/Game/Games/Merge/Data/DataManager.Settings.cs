// Values that are kept in the preference store.
public partial class DataManager
{
    public static int HighScoreClassicMode
    {
        get => Prefs.GetInt("classic_mode_high_score"); set =>
        Prefs.SetInt("classic_mode_high_score", value);
    }
    public static int DayInstall { get => Prefs.GetInt("day_install"); set => Prefs.SetInt("day_install", value); }
    public static int DayLogin { get => Prefs.GetInt("day_login"); set => Prefs.SetInt("day_login", value); }

    /// <summary>Current day of the weekly login cycle, 1 to 7.</summary>
    public static int DailyLogin { get => Prefs.GetInt("daily_login", 1); set => Prefs.SetInt("daily_login", value); }

    /// <summary>How many times the game has been opened.</summary>
    public static int SectionLogin { get => Prefs.GetInt("section_login"); set => Prefs.SetInt("section_login", value); }
    public static long FirstTimeJoinGame
    {
        get => Prefs.GetLong("first_time_join_game"); set =>
        Prefs.SetLong("first_time_join_game", value);
    }
    public static long LastTimeJoinGame { get => Prefs.GetLong("last_time_join_game"); set => Prefs.SetLong("last_time_join_game", value); }
    public static string access_token { get => Prefs.GetString("access_token"); set => Prefs.SetString("access_token", value); }
    public static string UserId { get => Prefs.GetString("user_id"); set => Prefs.SetString("user_id", value); }

    /// <summary>If not 0, no level is timed.</summary>
    public static int CF_EnableTime => Prefs.GetInt("cf_enable_time");

    /// <summary>If not 0, every booster is unlocked from the start.</summary>
    public static int CF_ModeNavigation => Prefs.GetInt("cf_mode_nav");
}
