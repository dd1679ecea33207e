/// <summary>A scripted player, the same in every game. Times are in seconds.</summary>
/// <param name="TimingDeviation">Standard deviation of the timing errors.</param>
/// <param name="AimingDeviation">Standard deviation of the aiming errors.</param>
/// <param name="SafetyMargin">How long before a moment that would end the try the player acts.</param>
/// <param name="Haste">How much too early the player acts.</param>
/// <param name="Reaction">How long the player takes to react.</param>
/// <param name="LooksAhead">Whether the player plans one move ahead.</param>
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
