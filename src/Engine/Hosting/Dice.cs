namespace Engine;

/// <summary>All chance in the game comes from here, so that a run can be played again from its seed.</summary>
public static class Dice
{
    static Dice() => Statics.OnReset(static () => Shared = Random.Shared);

    public static Random Shared { get; private set; } = Random.Shared;

    /// <summary>From now on, until the next reset, the game is as lucky as every time with this seed.</summary>
    public static void Seed(int seed) => Shared = new Random(seed);

    public static float Between(float least, float most) => float.Lerp(least, most, Shared.NextSingle());

    /// <summary>The number of one of these things, the heavier the likelier.</summary>
    public static int Weighted<T>(IReadOnlyList<T> things, Func<T, float> weight)
    {
        var left = Shared.NextSingle() * things.Sum(weight);
        for (var i = 0; i < things.Count; i++)
            if ((left -= weight(things[i])) < 0)
                return i;
        return 0;
    }
}
