/// <summary>
/// A scripted player, the same in every game: the standard deviations of their timing and aiming errors, the safety margin
/// in seconds before a moment that would end the try, how much too early they act, how long they take to react, and whether
/// they plan one move ahead.
/// </summary>
sealed record Player(string Name, float SecondsOff, float UnitsOff, float Spare, float Haste, float Reaction, bool LooksAhead = false)
{
    public static readonly Player[] All =
    [
        new("careful", SecondsOff: 0.04f, UnitsOff: 0.07f, Spare: 0.12f, Haste: 0, Reaction: 0.25f, LooksAhead: true),
        new("average", SecondsOff: 0.08f, UnitsOff: 0.15f, Spare: 0.16f, Haste: 0, Reaction: 0.25f),
        new("hasty", SecondsOff: 0.12f, UnitsOff: 0.3f, Spare: 0.12f, Haste: 0.06f, Reaction: 0.25f),
    ];
}
