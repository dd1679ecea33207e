namespace Engine;

/// <summary>The source of all randomness in the game, so that a run can be repeated from its seed.</summary>
public static class Dice
{
    static Dice() => Statics.OnReset(static () => Shared = Random.Shared);

    public static Random Shared { get; private set; } = Random.Shared;

    /// <summary>Makes all random numbers repeatable, until the next reset.</summary>
    public static void Seed(int seed) => Shared = new Random(seed);

    public static float Between(float min, float max) => float.Lerp(min, max, Shared.NextSingle());

    /// <summary>Returns the index of a random item; the larger its weight, the more likely it is.</summary>
    public static int Weighted<T>(IReadOnlyList<T> items, Func<T, float> weight)
    {
        var remaining = Shared.NextSingle() * items.Sum(weight);
        for (var i = 0; i < items.Count; i++)
        {
            remaining -= weight(items[i]);
            if (remaining < 0) return i;
        }
        return 0;
    }
}
