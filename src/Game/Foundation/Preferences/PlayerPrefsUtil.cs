namespace duzero.sdk;

/// <summary>
/// The named settings and counters of the games and the service layer, each under its own key with its own default.
/// The game uses only some of them.
/// </summary>
public static class PlayerPrefsUtil
{
    public static string Yesterday { get => Text("bt_yesterday"); set => Set("bt_yesterday", value); }
    public static string chessInfo { get => Text("chess_info"); set => Set("chess_info", value); }
    public static int countTypeLevelEnemy { get => Int("mcr_ctlve"); set => Set("mcr_ctlve", value); }
    public static int countTurningLevel { get => Int("count_turning_level"); set => Set("count_turning_level", value); }
    public static int currentModeGame { get => Int("current_game_mode"); set => Set("current_game_mode", value); }
    public static int countTheme { get => Int("count_theme"); set => Set("count_theme", value); }
    public static int firstTime { get => Int("first_time"); set => Set("first_time", value); }
    public static int countShowTutorial { get => Int("count_show_tutorial"); set => Set("count_show_tutorial", value); }
    public static int countLose { get => Int("count_lose"); set => Set("count_lose", value); }
    public static int countPlayNormal { get => Int("countPlayNormal"); set => Set("countPlayNormal", value); }
    public static int MusicSetting { get => Int("key_config_music", 1); set => Set("key_config_music", value); }
    public static int VibrationSetting { get => Int(PrefKeys.Vibration, 1); set => Set(PrefKeys.Vibration, value); }
    public static int GraphicSetting { get => Int("GraphicSetting"); set => Set("GraphicSetting", value); }
    public static int countShowSupply { get => Int("count_show_supply"); set => Set("count_show_supply", value); }
    public static int showAdAfterLevel { get => Int("bt_show_after_level"); set => Set("bt_show_after_level", value); }
    public static string mapdata { get => Text("mcr_mapdata"); set => Set("mcr_mapdata", value); }
    public static int Count4Hard3 { get => Int("Count4Hard3"); set => Set("Count4Hard3", value); }
    public static int Count4Hard4 { get => Int("Count4Hard4"); set => Set("Count4Hard4", value); }
    public static int IsSecondPlay { get => Int("is_second_play"); set => Set("is_second_play", value); }
    public static int IsMoveFollowATouch { get => Int("IsMoveFollowATouch"); set => Set("IsMoveFollowATouch", value); }
    public static float maxMoveWhen1 { get => Float("maxMoveWhen1", 0.8f); set => Set("maxMoveWhen1", value); }
    public static int firstTimeShowAgeChange { get => Int("firstTimeShowAgeChange"); set => Set("firstTimeShowAgeChange", value); }

    public static int firstTimeShowchooseLanguage
    {
        get => Int("firstTimeShowchooseLanguage");
        set => Set("firstTimeShowchooseLanguage", value);
    }

    public static int isTutVehicle { get => Int("isTutVehicle"); set => Set("isTutVehicle", value); }
    public static int isSpecialTerrain { get => Int("isSpecialTerrain"); set => Set("isSpecialTerrain", value); }
    public static int CLBannerReloadTime { get => Int("banner_collapse_time", 60); set => Set("banner_collapse_time", value); }
    public static string CF_CollapseBanner { get => Text("cf_cl_banner", "3,45"); set => Set("cf_cl_banner", value); }
    public static string CF_NewFruitMerge { get => Text("cf_new_fruit_merge", "1,6"); set => Set("cf_new_fruit_merge", value); }
    public static int PlayJumpMode { get => Int("play_jump_mode_value"); set => Set("play_jump_mode_value", value); }
    public static int LandmarkPoint { get => Int("land_mark_point_value"); set => Set("land_mark_point_value", value); }
    public static int AccumulatePoint { get => Int("accumulate_point_value"); set => Set("accumulate_point_value", value); }
    public static int IndexValuePlayJumpMode { get => Int("index_play_jump_mode_value"); set => Set("index_play_jump_mode_value", value); }

    public static int IndexValueLandmarkPoint
    {
        get => Int("index_land_mark_point_value");
        set => Set("index_land_mark_point_value", value);
    }

    public static int IndexValueAccumulatePoint
    {
        get => Int("index_accumulate_point_value");
        set => Set("index_accumulate_point_value", value);
    }

    public static int StarValue { get => Int("star_value"); set => Set("star_value", value); }
    public static int CountWarning { get => Int("count_warning"); set => Set("count_warning", value); }
    public static int ABtestLevel { get => Int("ABtestLevel", 1); set => Set("ABtestLevel", value); }
    public static int checkUnlockAllMinigames { get => Int("checkUnlockAllMinigames"); set => Set("checkUnlockAllMinigames", value); }
    public static string checkShowMinigames { get => Text("checkShowMinigames"); set => Set("checkShowMinigames", value); }
    public static int CountInMapChallenge { get => Int("CountInMapChallenge", 2); set => Set("CountInMapChallenge", value); }
    public static int ScoreIncrease { get => Int("ScoreIncrease", 50); set => Set("ScoreIncrease", value); }
    public static int LogScoreTapjoy { get => Int("LogScoreTapjoy"); set => Set("LogScoreTapjoy", value); }
    public static int UnlockMinigameTapjoy { get => Int("UnlockMinigameTapjoy"); set => Set("UnlockMinigameTapjoy", value); }
    public static int TimePlayMinigameTapjoy { get => Int("TimePlayMinigameTapjoy"); set => Set("TimePlayMinigameTapjoy", value); }
    public static int dayToday { get => Int("dayToday"); set => Set("dayToday", value); }
    public static int countLogTime { get => Int("countLogTime"); set => Set("countLogTime", value); }

    public static string cf_levelCarpet_Earth_easy
    {
        get => Text("cf_levelCarpet_Earth_easy", "2f,1.9f,1.8f,1.7f,1.6f,1.5f,1.4f,1.3f,1.27f,1.26f,1.25f,1.23f,1.21f,1.2f");
        set => Set("cf_levelCarpet_Earth_easy", value);
    }

    public static string cf_levelCarpet_Earth_medium
    {
        get => Text("cf_levelCarpet_Earth_medium", "1.50f,1.40f,1.30f,1.27f,1.26f,1.25f,1.23f,1.21f,1.20f");
        set => Set("cf_levelCarpet_Earth_medium", value);
    }

    public static string cf_levelCarpet_Earth_difficult
    {
        get => Text("cf_levelCarpet_Earth_difficult", "1.26f,1.25f,1.23f,1.21f,1.20f");
        set => Set("cf_levelCarpet_Earth_difficult", value);
    }

    public static string cf_levelCarpet_Moon_easy
    {
        get => Text("cf_levelCarpet_Moon_easy", "1.50f,1.40f,1.40f,1.40f,1.40f,1.3f,1.3f,1.3f,1f,2f");
        set => Set("cf_levelCarpet_Moon_easy", value);
    }

    public static string cf_levelCarpet_Moon_medium
    {
        get => Text("cf_levelCarpet_Moon_medium", "0.9f,1.3f,2.2f,1.3f,1f,0.9f");
        set => Set("cf_levelCarpet_Moon_medium", value);
    }

    public static string cf_levelCarpet_Moon_difficult
    {
        get => Text("cf_levelCarpet_Moon_difficult", "0.9f,1.3f,2.2f,1.3f,1f,0.9f");
        set => Set("cf_levelCarpet_Moon_difficult", value);
    }

    public static string cf_levelCarpet_Magic_easy
    {
        get => Text("cf_levelCarpet_Magic_easy", "1.6f,1.8f,1.7f,1.6f");
        set => Set("cf_levelCarpet_Magic_easy", value);
    }

    public static string cf_levelCarpet_Magic_medium
    {
        get => Text("cf_levelCarpet_Magic_medium", "1.6f,1.8f,1.7f,1.6f");
        set => Set("cf_levelCarpet_Magic_medium", value);
    }

    public static string cf_levelCarpet_Magic_difficult
    {
        get => Text("cf_levelCarpet_Magic_difficult", "1.6f,1.8f,1.7f,1.6f");
        set => Set("cf_levelCarpet_Magic_difficult", value);
    }

    public static string cf_levelCarpet_Universe_easy
    {
        get => Text("cf_levelCarpet_Universe_easy", "1.6f,1.8f,1.7f,1.6f");
        set => Set("cf_levelCarpet_Universe_easy", value);
    }

    public static string cf_levelCarpet_Universe_medium
    {
        get => Text("cf_levelCarpet_Universe_medium", "1.6f,1.8f,1.7f,1.6f");
        set => Set("cf_levelCarpet_Universe_medium", value);
    }

    public static string cf_levelCarpet_Universe_difficult
    {
        get => Text("cf_levelCarpet_Universe_difficult", "1.6f,1.8f,1.7f,1.6f");
        set => Set("cf_levelCarpet_Universe_difficult", value);
    }

    static int Int(string key, int fallback = 0) => PlayerPrefsBase.Instance().getInt(key, fallback);
    static float Float(string key, float fallback) => PlayerPrefsBase.Instance().getFloat(key, fallback);
    static string Text(string key, string fallback = "") => PlayerPrefsBase.Instance().getString(key, fallback);

    static void Set(string key, int value) => PlayerPrefsBase.Instance().setInt(key, value);
    static void Set(string key, float value) => PlayerPrefsBase.Instance().setFloat(key, value);
    static void Set(string key, string value) => PlayerPrefsBase.Instance().setString(key, value);
}
