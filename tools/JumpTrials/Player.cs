/// <summary>
/// Somebody who means to clear a slice with some time to spare, or taps as soon as it can be seen coming,
/// and misses that moment by a normally distributed error.
/// </summary>
sealed record Player(string Name, float Spare, float Error, float Reaction)
{
    public static readonly Player[] All =
    [
        new("careful", 0.16f, 0.04f, 0.25f),
        new("average", 0.16f, 0.08f, 0.25f),
        new("hasty", 0.22f, 0.12f, 0.25f),
    ];

    /// <summary>Seconds between this tap and the moment when the slice is there, given how long a hop takes to clear it and for how long it is seen coming.</summary>
    public float NextTap(float secondsToClear, float secondsInSight)
    {
        var chance = MathF.Sqrt(-2 * MathF.Log(1 - Random.Shared.NextSingle())) * MathF.Cos(MathF.Tau * Random.Shared.NextSingle());
        return MathF.Min(secondsToClear + Spare, secondsInSight - Reaction) + Error * chance;
    }
}
