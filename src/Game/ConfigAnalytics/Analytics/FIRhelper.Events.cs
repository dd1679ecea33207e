using System.Globalization;
using Platform;

namespace duzero.sdk;

// Events and user properties. They are queued until the analytics service is ready.
public sealed partial class FIRhelper
{
    const int DiagnosticsOn = 101;

    static readonly Lock waitLock = new();

    /// <summary>Events and user properties logged before the analytics service was ready, in order.</summary>
    public static readonly List<QueueLogFir> listWaitLog = [];

    /// <summary>101 enables diagnostic events.</summary>
    public static int flagLog4CheckErr;

    /// <summary>Logs an analytics event. Can be called from any thread.</summary>
    public static void logEvent(string eventName, Dictionary<string, object>? dicParams = null)
    {
        _logEvent(eventName, dicParams);
        Analytics.Service.LogEngineEvent(eventName, dicParams);
    }

    public static void logEvent4CheckErr(string eventName)
    {
        if (flagLog4CheckErr == DiagnosticsOn) _logEvent(eventName, null);
    }

    public static void _logEvent(string eventName, Dictionary<string, object>? eventParams)
    {
        if (QueueUnlessReady(new(eventName) { memParams = eventParams }))
        {
            Log.Info("mysdk: fir memlog=" + eventName);
            return;
        }
        Analytics.Service.LogEvent(eventName, DicParamsToParams(eventParams));
        Log.Info("mysdk: fir log event=" + eventName);
    }

    public static void setUserProperty(string name, string property)
    {
        if (!QueueUnlessReady(new(name) { extral = property })) Analytics.Service.SetUserProperty(name, property);
    }

    /// <summary>
    /// Queues an entry and returns true, unless the service is ready. The lock is shared with the service's start, so that no entry
    /// is left behind.
    /// </summary>
    static bool QueueUnlessReady(QueueLogFir entry)
    {
        lock (waitLock)
        {
            if (Instance != null && Instance.statusInitFir == 1) return false;
            listWaitLog.Add(entry);
            return true;
        }
    }

    public static List<(string Name, object Value)>? DicParamsToParams(Dictionary<string, object>? dicParams) =>
        dicParams is { Count: > 0 } ? [.. dicParams.Select(static pair => (pair.Key, ToParameter(pair.Value)))] : null;

    static object ToParameter(object value) => value switch
    {
        double or long => value,
        float number => (double)number,
        int number => (long)number,
        _ => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "",
    };

    /// <summary>Logs a duration given in milliseconds, rounded up to whole seconds from 1 to 10.</summary>
    public void logTime4Firebase(string key, long dt)
    {
        var step = Math.Clamp((dt - 1) / 1000 + 1, 1, 10);
        logEvent(string.Create(CultureInfo.InvariantCulture, $"fir_{key}_{step}"));
    }

    static void SendQueued()
    {
        QueueLogFir[] queued;
        lock (waitLock)
        {
            queued = [.. listWaitLog];
            listWaitLog.Clear();
        }
        foreach (var entry in queued)
        {
            // A property with a shorter value is logged as an event.
            if (entry.extral.Length >= 2)
            {
                Analytics.Service.SetUserProperty(entry.eventName, entry.extral);
                Log.Info($"mysdk: fir set property wait name={entry.eventName} Property={entry.extral}");
                continue;
            }
            var parameters = DicParamsToParams(entry.memParams);
            Analytics.Service.LogEvent(entry.eventName, parameters);
            Log.Info($"mysdk: fir log wait{(parameters == null ? 1 : 2)} event={entry.eventName}");
        }
    }
}
