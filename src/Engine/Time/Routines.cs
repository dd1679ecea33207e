namespace Engine;

/// <summary>All running routines, in the order in which they began.</summary>
static class Routines
{
    static readonly List<Routine> running = [];

    static Routines() => Statics.OnReset(running.Clear);

    public static void Start(Routine routine)
    {
        routine.Advance();
        if (!routine.IsDone) running.Add(routine);
    }

    public static void Advance(bool fixedStep)
    {
        // Routines that begin during this loop continue from the next call on.
        var count = running.Count;
        for (var i = 0; i < count; i++)
        {
            if (running[i] is { IsDone: false, IsPaused: false } routine && routine.WaitsForFixedStep == fixedStep)
                routine.Advance();
        }
        running.RemoveAll(static r => r.IsDone);
    }
}
