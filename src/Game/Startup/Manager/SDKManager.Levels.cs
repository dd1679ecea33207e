using Myapi;

namespace duzero.sdk;

// Reports each try at a level, in any game.
public sealed partial class SDKManager
{
    const string KeyLevelRunning = "mem_status_play";
    const string KeyLevel = "mem_lv_play_4_log";
    const string KeyMode = "mem_mode_play_4_log";
    const string KeyDifficulty = "mem_dif_play_4_log";
    const string KeyPlayTime = "mem_tot_tim_gpla";

    /// <summary>Only a try that took longer updates the special ad rules.</summary>
    const float MinCountedSeconds = 10;

    /// <summary>1 while a level is being played.</summary>
    int statusCheckFollowPlay;
    float duarationPlayLv;

    public void onPlayGame(int lv, LevelPassStatus statusplay, string where, string mode, TypeDif type)
    {
        duarationPlayLv = 0;
        if (statusCheckFollowPlay == 1) Log.Error("mysdk: sdkmanager Follow Play game is wrong, let double check end game!!!!!!!!!!!!");
        statusCheckFollowPlay = 1;
        Prefs.SetInt(KeyLevelRunning, 1);
        Prefs.SetInt(KeyLevel, lv);
        Prefs.SetString(KeyMode, mode);
        Prefs.SetInt(KeyDifficulty, (int)type);

        LogLevelEvent(mode, lv, "play");
        if (statusplay == LevelPassStatus.PlayRe) LogLevelEvent(mode, lv, "playre");
        if (statusplay == LevelPassStatus.PlayAgain) LogLevelEvent(mode, lv, "playagain");
        LogEventApi.Instance().logLevel(lv, mode, type, statusplay, 0, where);
    }

    public void onEndGame(LevelPassStatus stateEnd, string where)
    {
        if (statusCheckFollowPlay != 1) Log.Error("mysdk: sdkmanager Follow Play game is wrong, let double check play game!!!!!!!!!!!!");
        var level = Prefs.GetInt(KeyLevel, 1);
        var mode = Prefs.GetString(KeyMode);
        var difficulty = (TypeDif)Prefs.GetInt(KeyDifficulty, 1);

        statusCheckFollowPlay = 0;
        Prefs.SetInt(KeyLevelRunning, 0);
        totalTimePlayGame += (int)duarationPlayLv;
        Prefs.SetInt(KeyPlayTime, totalTimePlayGame);

        var result = stateEnd switch
        {
            LevelPassStatus.Win or LevelPassStatus.WinAgain => "win",
            LevelPassStatus.Lose or LevelPassStatus.LoseAgain => "lose",
            LevelPassStatus.Skip => "skip",
            _ => "endother",
        };
        LogLevelEvent(mode, level, result);
        if (stateEnd == LevelPassStatus.WinAgain) LogLevelEvent(mode, level, "winagain");
        if (stateEnd == LevelPassStatus.LoseAgain) LogLevelEvent(mode, level, "loseagain");
        LogEventApi.Instance().logLevel(level, mode, difficulty, stateEnd, (int)duarationPlayLv, where);
        if (duarationPlayLv > MinCountedSeconds) AdsHelper.Instance?.checkChangeSpecialCon();
    }

    static void LogLevelEvent(string mode, int level, string result)
    {
        var prefix = mode == "" ? "level_" : $"level_{mode}_";
        FIRhelper.logEvent($"{prefix}{level:000}_{result}");
    }
}
