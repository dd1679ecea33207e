using System.Collections;

namespace Engine;

/// <summary>A running sequence of steps on a component.</summary>
public sealed class Routine : Wait
{
    readonly Stack<IEnumerator> steps = new();
    readonly Component host;
    Wait? wait;

    internal Routine(Component host, IEnumerator first)
    {
        this.host = host;
        steps.Push(first);
    }

    public bool IsDone { get; private set; }

    public void Stop()
    {
        if (IsDone) return;
        Cancel();
        host.Forget(this);
    }

    internal override bool IsOver => IsDone;
    internal bool IsHeld => MainLoop.IsSuspended && !host.Owner.RunsWhileSuspended;
    internal bool WaitsForFixedStep => wait == FixedStep;

    internal void Cancel() => IsDone = true;

    /// <summary>Runs to the next wait.</summary>
    internal void Advance()
    {
        if (IsDone || wait is { IsOver: false }) return;
        wait = null;
        try
        {
            while (!IsDone && steps.TryPeek(out var current))
            {
                if (!current.MoveNext()) { steps.Pop(); continue; }
                if (current.Current is IEnumerator inner) { steps.Push(inner); continue; }
                wait = current.Current as Wait;
                return;
            }
        }
        catch (Exception e)
        {
            Log.Error($"{host} failed in a routine", e);
        }
        if (IsDone) return;
        IsDone = true;
        host.Forget(this);
    }
}
