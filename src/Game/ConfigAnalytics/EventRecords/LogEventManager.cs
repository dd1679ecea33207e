using System.Collections;
using Myapi;

namespace duzero.sdk;

/// <summary>Builds event records and keeps track of player, install date and session for them. Each topic has its own file.</summary>
public sealed partial class LogEventManager : SceneSingleton<LogEventManager>
{
    /// <summary>A pause longer than this, in milliseconds, starts a new session.</summary>
    public const int SectionTime = 1_800_000;
    const float DayCheckInterval = 10;
    const int ProbeTimeout = 10;

    readonly List<ILogEvent> logEvents = [];
    Routine? checkDayRunTime;
    bool isReady;

    /// <summary>When the session began or, if that was later, when the game was last paused; in Unix milliseconds.</summary>
    long sessionStartTime;

    /// <summary>Whether this is the first start since the game was installed.</summary>
    public bool isFirstOpen { get; private set; }

    static LogEventManager() => Statics.OnReset(() =>
    {
        ABTestKeys = null;
        SessionID = "";
        logSequenceID = 0;
    });

    protected override void OnCreate()
    {
        base.OnCreate();
        if (Instance != this) return;
        SetABTestKey(CF_LogABTestKey);
        if (FirstTimeJoinGame != 0) return;
        FirstTimeJoinGame = Now;
        isFirstOpen = true;
    }

    protected override void OnStart()
    {
        foreach (var sink in logEvents) sink.Initialized();
        BeginSession();
        isReady = true;
        ToggleDayWatch(true);
    }

    protected override void OnPause(bool paused)
    {
        if (!isReady) return;
        if (paused)
        {
            LogData();
            sessionStartTime = Now;
        }
        else if (Now - sessionStartTime > SectionTime) BeginSession();
        ToggleDayWatch(!paused);
    }

    protected override void OnFocus(bool focused)
    {
        if (!focused) LogData();
        if (isReady) ToggleDayWatch(focused);
    }

    /// <summary>Passes a record to all sinks.</summary>
    public void LogEvent(ObjectLog? log)
    {
        if (log == null) return;
        foreach (var sink in logEvents) sink.AddLogCache(log);
        LogData();
    }

    /// <summary>Lets the sinks send their records if there is an internet connection.</summary>
    public void LogData()
    {
        if (!isReady) return;
        CheckInternetConnection(isOnline =>
        {
            if (isOnline) logEvents.ForEach(sink => sink.LogData());
        });
    }

    public void CheckInternetConnection(Action<bool> callback) => MainThread.Post(Probe(callback));

    static IEnumerator Probe(Action<bool> callback)
    {
        var request = WebRequest.Get(AppConfig.urlProbe, ProbeTimeout);
        yield return request.Done;
        callback(request.Error == null);
    }

    void BeginSession()
    {
        sessionStartTime = Now;
        SessionID = $"{User_ID}:{sessionStartTime}";
        SessionNumber++;
    }

    void ToggleDayWatch(bool isOn)
    {
        checkDayRunTime?.Stop();
        checkDayRunTime = isOn ? Run(WatchDay()) : null;
    }

    static IEnumerator WatchDay()
    {
        while (true)
        {
            if (DateOf(Now) > DateOf(lastDayLogin))
            {
                lastDayLogin = Now;
                ActiveDay++;
            }
            yield return Wait.Seconds(DayCheckInterval);
        }
    }
}
