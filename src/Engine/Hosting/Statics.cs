namespace Engine;

/// <summary>Resets all static state of the engine and the game; called between test runs.</summary>
public static class Statics
{
    static readonly List<Action> resets = [];

    /// <summary>Adds a reset, which is never removed. Call this from a static constructor or a static field's initialiser.</summary>
    public static void OnReset(Action reset)
    {
        lock (resets) resets.Add(reset);
    }

    public static void Reset()
    {
        Scenes.Clear();
        Action[] all;
        lock (resets) all = [.. resets];
        foreach (var reset in all) reset();
    }
}
