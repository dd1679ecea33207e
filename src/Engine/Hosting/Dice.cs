namespace Engine;

/// <summary>All chance in the game comes from here, so that a run can be played again from its seed.</summary>
public static class Dice
{
    static Dice() => Statics.OnReset(static () => Shared = Random.Shared);

    public static Random Shared { get; private set; } = Random.Shared;

    /// <summary>From now on, until the next reset, the game is as lucky as every time with this seed.</summary>
    public static void Seed(int seed) => Shared = new Random(seed);
}
