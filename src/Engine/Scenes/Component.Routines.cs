using System.Collections;

namespace Engine;

public abstract partial class Component
{
    List<Routine>? routines;

    /// <summary>Starts a routine that stops when this component is disabled or destroyed; refused unless the component is live.</summary>
    public Routine Run(IEnumerator steps)
    {
        var routine = new Routine(this, steps);
        if (!IsLive)
        {
            Log.Warn($"{this} can't run a routine while it is off");
            routine.Cancel();
            return routine;
        }
        (routines ??= []).Add(routine);
        Routines.Start(routine);
        return routine;
    }

    /// <summary>Calls an action once after some seconds, unless this component is disabled first.</summary>
    public Routine After(float seconds, Action action, bool unscaled = false) => Run(Delayed(seconds, action, unscaled));

    public void StopRoutines()
    {
        if (routines == null) return;
        foreach (var routine in routines) routine.Cancel();
        routines.Clear();
    }

    internal void RemoveRoutine(Routine routine) => routines?.Remove(routine);

    static IEnumerator Delayed(float seconds, Action action, bool unscaled)
    {
        yield return unscaled ? Wait.Realtime(seconds) : Wait.Seconds(seconds);
        action();
    }
}
