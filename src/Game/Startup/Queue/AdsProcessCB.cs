namespace duzero.sdk;

/// <summary>
/// Runs callbacks from any thread on the main thread, at once or after a delay, in the order in which they were queued.
/// It keeps running while an ad suspends the game, because the end of the ad is reported through it.
/// </summary>
public sealed class AdsProcessCB : Component
{
    static readonly Lock queueLock = new();
    static readonly List<AdsCBPro> _executionQueue = [];
    static AdsProcessCB? _instance;

    static AdsProcessCB() => Statics.OnReset(_executionQueue.Clear);

    public static bool Exists() => _instance.Exists();

    public static AdsProcessCB Instance() => _instance.OrNull()
        ?? throw new InvalidOperationException("The main-thread queue could not be found. Add an object with AdsProcessCB to the scene.");

    public void Enqueue(Action? action) => Enqueue(action, 0);

    /// <summary>Queues a callback that runs after a delay, in seconds of real time.</summary>
    public void Enqueue(Action? action, float time)
    {
        var entry = new AdsCBPro(action, time);
        lock (queueLock) _executionQueue.Add(entry);
    }

    protected override void OnCreate() => _instance ??= this;

    protected override void OnDestroy()
    {
        if (_instance == this) _instance = null;
    }

    protected override void OnFrame()
    {
        var tcurr = AdsCBPro.Now;
        var index = 0;
        while (TakeDue(ref index, tcurr) is { } entry) entry.cb?.Invoke();
    }

    /// <summary>Removes and returns the next callback that is due, or null at the end of the queue.</summary>
    static AdsCBPro? TakeDue(ref int index, long tcurr)
    {
        lock (queueLock)
        {
            for (; index < _executionQueue.Count; index++)
            {
                var entry = _executionQueue[index];
                if (entry.timeDelay != 0 && tcurr - entry.tAddCb < entry.timeDelay) continue;
                _executionQueue.RemoveAt(index);
                return entry;
            }
            return null;
        }
    }
}
