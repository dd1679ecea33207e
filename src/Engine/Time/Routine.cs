/*
 * Runs nested enumerators as one coroutine: the top of the stack advances until it yields
 * something other than an enumerator, and a finished one hands back to the one below. As a routine
 * is itself a wait, another routine can yield it to continue once it is done.
 */
using System.Collections;

namespace Engine;

/// <summary>A coroutine running on a component.</summary>
public sealed class Routine : Wait
{
    readonly Stack<IEnumerator> steps = new();
    readonly Component host;
    Wait? wait;
    long lastFrame = -1;

    internal Routine(Component host, IEnumerator first)
    {
        this.host = host;
        steps.Push(first);
    }

    public bool IsDone { get; private set; }
    internal override bool IsOver => IsDone;
    internal bool IsPaused => MainLoop.IsPaused(host.Owner);
    internal bool WaitsForFixedStep => wait == FixedStep;

    /// <summary>
    /// Without a wait object, the routine rests until the frame number changes.
    /// </summary>
    bool IsWaiting => wait == null ? lastFrame == Time.Frame : !wait.IsOver;

    public void Stop()
    {
        if (IsDone) return;
        Cancel();
        host.RemoveRoutine(this);
    }

    internal void Cancel() => IsDone = true;

    /// <summary>Runs to the next wait.</summary>
    internal void Advance()
    {
        try
        {
            if (IsDone || IsWaiting) return;
            wait = null;
            lastFrame = Time.Frame;
            while (steps.TryPeek(out var current))
            {
                var hasNext = current.MoveNext();
                // The step may have stopped this very routine, which must then run no further.
                if (IsDone) return;
                if (!hasNext)
                {
                    steps.Pop();
                }
                else if (current.Current is IEnumerator inner)
                {
                    steps.Push(inner);
                }
                else
                {
                    // Null or any other object that isn't a wait means the next frame.
                    wait = current.Current as Wait;
                    return;
                }
            }
        }
        catch (Exception e)
        {
            Log.Error($"{host} failed in a routine", e);
        }
        // Reached when the stack is empty or a step threw; an exception in an inner enumerator
        // also ends the outer ones.
        Stop();
    }
}
