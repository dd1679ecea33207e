/// <summary>
/// A scripted player, the same in every game: the standard deviations of their timing and aiming errors, the safety margin
/// in seconds before a moment that would end the try, how much too early they act, how long they take to react, and whether
/// they plan one move ahead.
/// </summary>
sealed record Player(string Name, float TimingDeviation, float AimingDeviation, float SafetyMargin, float Haste, float Reaction,
    bool LooksAhead = false)
{
    public static readonly Player[] All =
    [
        new("careful", TimingDeviation: 0.04f, AimingDeviation: 0.07f, SafetyMargin: 0.12f, Haste: 0, Reaction: 0.25f, LooksAhead: true),
        new("average", TimingDeviation: 0.08f, AimingDeviation: 0.15f, SafetyMargin: 0.16f, Haste: 0, Reaction: 0.25f),
        new("hasty", TimingDeviation: 0.12f, AimingDeviation: 0.3f, SafetyMargin: 0.12f, Haste: 0.06f, Reaction: 0.25f),
    ];
}
