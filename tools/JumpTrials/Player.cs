/// <summary>
/// Somebody who means to tap a certain time before a slice reaches the hero's side, or as soon as it can be seen coming,
/// and misses that moment by a normally distributed error.
/// </summary>
sealed record Player(string Name, float Aim, float Error, float Reaction)
{
    public static readonly Player[] All =
    [
        new("careful", 0.24f, 0.04f, 0.25f),
        new("average", 0.24f, 0.08f, 0.25f),
        new("hasty", 0.3f, 0.12f, 0.25f),
    ];

    /// <summary>Seconds between this tap and the moment when the slice is there, given for how long it is seen coming.</summary>
    public float NextTap(float secondsInSight)
    {
        var chance = MathF.Sqrt(-2 * MathF.Log(1 - Random.Shared.NextSingle())) * MathF.Cos(MathF.Tau * Random.Shared.NextSingle());
        return MathF.Min(Aim, secondsInSight - Reaction) + Error * chance;
    }
}
