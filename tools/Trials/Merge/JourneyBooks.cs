/// <summary>Compares what the player owns with what they should own after everything they did.</summary>
sealed class JourneyBooks
{
    const int ForWin = 3;

    readonly int level = DataManager.Level, hammers = DataManager.BuildingHammer, tickets = DataManager.Ticket;
    readonly int counted = DataMissionGet.GetScoreMissionCurrent(EMission.Game_Merge_Level);
    readonly int[] boosters = [.. Enum.GetValues<EBoosterType>().Select(BoosterStock.Of)];

    public int Wins, TicketsPaid;

    /// <summary>Boosters given and used, by type.</summary>
    public readonly int[] Given = new int[5], Used = new int[5];

    public bool IsInOrder { get; private set; } = true;

    public void Check(string when)
    {
        Compare("level", level + Wins, DataManager.Level);
        Compare("hammers", hammers + ForWin * Wins, DataManager.BuildingHammer);
        Compare("tickets", tickets - TicketsPaid, DataManager.Ticket);
        Compare("levels counted", counted + Wins, DataMissionGet.GetScoreMissionCurrent(EMission.Game_Merge_Level));
        foreach (var type in Enum.GetValues<EBoosterType>())
            Compare(type.ToString(), boosters[(int)type] + Given[(int)type] - Used[(int)type], BoosterStock.Of(type));

        void Compare(string what, int expected, int owned)
        {
            if (expected == owned) return;
            IsInOrder = false;
            Console.Error.WriteLine($"{when}: {what} should be {expected} and is {owned}");
        }
    }
}
