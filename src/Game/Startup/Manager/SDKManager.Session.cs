using System.Collections;

namespace duzero.sdk;

public sealed partial class SDKManager
{
    const string AtCreation = "awake";
    const string KeySession = "mem_gl_count_play";
    const string KeyLastCheck = "mem_gl_time_session_play";
    const string KeyGameTime = "mem_tenter_game";
    const string KeySessionTime = "mem_tenter_session";
    const int SessionTimeout = 1800;
    const float CheckInterval = 5;

    /// <summary>When the player was last known to be playing, in Unix seconds.</summary>
    int time4SessionGame;

    /// <summary>Seconds since the last check for a new session. The first check after a start is a second later than the others.</summary>
    float tforCheckSession = -1;

    void ReadSession()
    {
        counSessionGame = Prefs.GetInt(KeySession);
        time4SessionGame = Prefs.GetInt(KeyLastCheck);
        timeEnterGame = Prefs.GetFloat(KeyGameTime);
        timeEnterSession = Prefs.GetFloat(KeySessionTime);
    }

    /// <summary>Adds played seconds, and begins a new session after half an hour away.</summary>
    public void checkNewSession(string caller, float dt)
    {
        var now = SdkUtil.CurrentTimeMilis() / 1000;
        if (now - time4SessionGame <= SessionTimeout)
        {
            timeEnterSession += dt;
        }
        else
        {
            counSessionGame++;
            Prefs.SetInt(KeySession, counSessionGame);
            timeEnterSession = 0;
            Log.Info($"mysdk: sdkmanager {caller} new session={counSessionGame}");
            if (caller == AtCreation) Run(waitSave4SS());
        }

        timeEnterGame += dt;
        time4SessionGame = (int)now;
        Prefs.SetFloat(KeySessionTime, timeEnterSession);
        Prefs.SetFloat(KeyGameTime, timeEnterGame);
        Prefs.SetInt(KeyLastCheck, time4SessionGame);
        Log.Info(FormattableString.Invariant($"{caller} timeEnterGame={timeEnterGame} timeEnterSession={timeEnterSession}"));
    }

    /// <summary>Returns whether this is the first start on a calendar day. Setting the clock back doesn't start a new day.</summary>
    public bool isNewDay()
    {
        var today = Time.LocalNow;
        var year = Prefs.GetInt("mem_year_4new", -1);
        var month = Prefs.GetInt("mem_month_4new", -1);
        var day = Prefs.GetInt("mem_day_4new", -1);
        if ((year, month, day).CompareTo((today.Year, today.Month, today.Day)) >= 0) return false;
        Log.Info("mysdk: sdkmanager new day");
        Prefs.SetInt("mem_day_4new", today.Day);
        Prefs.SetInt("mem_month_4new", today.Month);
        Prefs.SetInt("mem_year_4new", today.Year);
        return true;
    }

    IEnumerator waitSave4SS()
    {
        yield return Wait.Seconds(0.2f);
        Prefs.SetInt(KeySession, counSessionGame);
    }

    void CountPlayTime()
    {
        tforCheckSession += Time.Delta;
        if (tforCheckSession >= CheckInterval)
        {
            checkNewSession("update", tforCheckSession);
            tforCheckSession = 0;
        }
        if (statusCheckFollowPlay == 1 && Time.Scale >= FrozenTimeScale) duarationPlayLv += Time.UnscaledDelta;
    }
}
