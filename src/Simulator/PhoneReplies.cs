using System.Collections.Concurrent;
using Platform;

namespace Simulator;

/// <summary>
/// Runs the phone's delayed replies, in order, on a separate thread. Delays are in real time, so they also elapse while an
/// ad suspends the game. Each frame waits for the replies that are due, so that a manually driven clock gives the same order
/// every time.
/// </summary>
public sealed class PhoneReplies : Component
{
    static readonly TimeSpan ReplyTimeout = TimeSpan.FromSeconds(10);

    public required SimulatorLog CallLog;

    readonly PriorityQueue<Action, (double Due, long Order)> scheduled = new();
    readonly BlockingCollection<Action> due = [];
    readonly SemaphoreSlim finished = new(0);
    long order;

    internal static PhoneReplies Start(SimulatorLog log)
    {
        var root = new SceneObject("Phone") { RunsWhileSuspended = true };
        root.KeepAcrossScenes();
        return root.Add(new PhoneReplies { CallLog = log });
    }

    /// <summary>Runs an action on the phone's thread after a delay in real seconds.</summary>
    public void After(double seconds, Action action)
    {
        lock (scheduled) scheduled.Enqueue(action, (Time.RealNow + seconds, order++));
    }

    /// <summary>Runs an action on the game's thread after a delay in real seconds, never from within the call.</summary>
    public void OnGameThread(double seconds, Action action) => After(seconds, () => MainThread.Post(action));

    /// <summary>Calls a listener of the game.</summary>
    public void Invoke(double seconds, HostListener listener, string method, params object?[] arguments) => After(seconds, () =>
    {
        CallLog.Write("event", listener.InterfaceName, method, arguments);
        listener.Invoke(method, arguments);
    });

    /// <summary>Sends a text to a scene object of the game.</summary>
    public void Send(double seconds, string objectName, string method, string text) => After(seconds, () =>
    {
        CallLog.Write("event", objectName, method, [text]);
        HostBridge.SendMessage(objectName, method, text);
    });

    protected override void OnCreate() => new Thread(RunReplies) { Name = "phone", IsBackground = true }.Start();

    protected override void OnFrame()
    {
        var hasDue = false;
        lock (scheduled)
        {
            while (scheduled.TryPeek(out var action, out var key) && key.Due <= Time.RealNow + 1e-6)
            {
                scheduled.Dequeue();
                due.Add(action);
                hasDue = true;
            }
        }
        if (!hasDue) return;
        due.Add(() => finished.Release());
        finished.Wait(ReplyTimeout);
    }

    protected override void OnDestroy() => due.CompleteAdding();

    void RunReplies()
    {
        foreach (var action in due.GetConsumingEnumerable())
        {
            try
            {
                action();
            }
            catch (Exception e)
            {
                Log.Error("phone reply failed", e);
            }
        }
    }
}
