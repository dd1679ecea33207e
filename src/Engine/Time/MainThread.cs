using System.Collections;
using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// Takes work from any thread and runs it on the game's thread at the next frame; code after an await continues there, too.
/// </summary>
public static class MainThread
{
    static readonly ConcurrentQueue<Action> pending = new();
    static RoutineHost? host;

    static MainThread() => Statics.OnReset(Clear);

    static RoutineHost Host
    {
        get
        {
            if (host.Exists()) return host;
            var root = new SceneObject("MainThread");
            root.KeepAcrossScenes();
            host = root.Add<RoutineHost>();
            return host;
        }
    }

    public static void Post(Action action) => pending.Enqueue(action);

    /// <summary>Runs a routine that belongs to no scene object.</summary>
    public static void Post(IEnumerator steps) => pending.Enqueue(() => Host.Run(steps));

    internal static void RunPending()
    {
        // Actions posted from here on wait for the next frame; one that posts itself again would otherwise block this one.
        for (var count = pending.Count; count > 0 && pending.TryDequeue(out var action); count--)
        {
            try
            {
                action();
            }
            catch (Exception e)
            {
                Log.Error("posted action failed", e);
            }
        }
    }

    internal static void UseCurrentThread() => SynchronizationContext.SetSynchronizationContext(new Context());

    static void Clear()
    {
        pending.Clear();
        host = null;
    }

    sealed class RoutineHost : Component;

    sealed class Context : SynchronizationContext
    {
        public override void Post(SendOrPostCallback d, object? state) => MainThread.Post(() => d(state));
        public override SynchronizationContext CreateCopy() => this;
    }
}
