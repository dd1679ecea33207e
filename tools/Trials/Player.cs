/// <summary>
/// A scripted player, the same in every game: how far he misses the moment and the place that he means (both normally
/// distributed), how many seconds he keeps between his aim and a moment that would end his try, how much too early he acts,
/// how long he needs to see a thing, and whether he thinks of the move after this one.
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
