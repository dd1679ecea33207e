using Merge;

/// <summary>Compares what the player owns with what they should own after everything they did.</summary>
sealed class JourneyBalances
{
    const int HammersPerWin = 3;

    readonly int level = DataManager.Level, hammers = DataManager.BuildingHammer, tickets = DataManager.Ticket;
    readonly int countedLevels = DataMissionGet.GetScoreMissionCurrent(EMission.Game_Merge_Level);
    readonly int[] boosters = [.. Enum.GetValues<EBoosterType>().Select(BoosterStock.GetAmount)];

    public int Wins, TicketsPaid;

    /// <summary>Boosters received, by type.</summary>
    public readonly int[] Received = new int[Enum.GetValues<EBoosterType>().Length];

    /// <summary>Boosters used, by type.</summary>
    public readonly int[] Used = new int[Enum.GetValues<EBoosterType>().Length];

    public bool AreCorrect { get; private set; } = true;

    public void Check(string context)
    {
        Compare("level", level + Wins, DataManager.Level);
        Compare("hammers", hammers + HammersPerWin * Wins, DataManager.BuildingHammer);
        Compare("tickets", tickets - TicketsPaid, DataManager.Ticket);
        Compare("levels counted", countedLevels + Wins, DataMissionGet.GetScoreMissionCurrent(EMission.Game_Merge_Level));
        foreach (var type in Enum.GetValues<EBoosterType>())
            Compare(type.ToString(), boosters[(int)type] + Received[(int)type] - Used[(int)type], BoosterStock.GetAmount(type));

        void Compare(string name, int expected, int actual)
        {
            if (expected == actual) return;
            AreCorrect = false;
            Console.Error.WriteLine($"{context}: expected {expected} {name}, found {actual}");
        }
    }
}
