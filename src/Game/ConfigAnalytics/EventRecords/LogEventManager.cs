using System.Collections;
using Myapi;

namespace duzero.sdk;

/// <summary>Keeps the books for structured event records: who plays, since when, in which session. Each topic stands in a file of its own.</summary>
public sealed partial class LogEventManager : SceneSingleton<LogEventManager>
{
    /// <summary>A longer absence, in milliseconds, begins a new session.</summary>
    public const int SectionTime = 1_800_000;
    const float SecondsBetweenDayChecks = 10;
    const int SecondsForProbe = 10;

    readonly List<ILogEvent> logEvents = [];
    Routine? checkDayRunTime;
    bool isReady;
    long sessionStartTime;

    /// <summary>The very first start of this install.</summary>
    public bool isFirstOpen { get; private set; }

    static LogEventManager() => Statics.OnReset(() => (ABTestKeys, SessionID, logSequenceID) = (null, "", 0));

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
        WatchDay(true);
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
        WatchDay(!paused);
    }

    protected override void OnFocus(bool focused)
    {
        if (!focused) LogData();
        if (isReady) WatchDay(focused);
    }

    /// <summary>Hands a record to all that take records.</summary>
    public void LogEvent(ObjectLog? log)
    {
        if (log == null) return;
        foreach (var sink in logEvents) sink.AddLogCache(log);
        LogData();
    }

    /// <summary>Lets them send, when there is a way out.</summary>
    public void LogData()
    {
        if (!isReady) return;
        CheckInternetConnection(isThere =>
        {
            if (isThere) logEvents.ForEach(sink => sink.LogData());
        });
    }

    public void CheckInternetConnection(Action<bool> callback) => MainThread.Post(Probe(callback));

    static IEnumerator Probe(Action<bool> callback)
    {
        var request = WebRequest.Get(AppConfig.urlProbe, SecondsForProbe);
        yield return request.Done;
        callback(request.Error == null);
    }

    void BeginSession()
    {
        sessionStartTime = Now;
        SessionID = $"{User_ID}:{sessionStartTime}";
        SessionNumber++;
    }

    void WatchDay(bool isOn)
    {
        checkDayRunTime?.Stop();
        checkDayRunTime = isOn ? Run(WatchingDay()) : null;
    }

    static IEnumerator WatchingDay()
    {
        while (true)
        {
            if (DateOf(Now) > DateOf(lastDayLogin))
            {
                lastDayLogin = Now;
                ActiveDay++;
            }
            yield return Wait.Seconds(SecondsBetweenDayChecks);
        }
    }
}
