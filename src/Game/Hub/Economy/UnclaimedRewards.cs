namespace PimbrelMain;

/// <summary>
/// Rewards of the last attempt that the player hasn't claimed yet. If the game is closed first, the next start pays them out.
/// </summary>
public static class UnclaimedRewards
{
    public static void Set(int hammers, int tickets = 0) => Prefs.Atomically(() =>
    {
        Prefs.SetInt(PrefKeys.UnclaimedHammers, hammers);
        Prefs.SetInt(PrefKeys.UnclaimedTickets, tickets);
    });

    public static void Bank() => Bank(Prefs.GetInt(PrefKeys.UnclaimedHammers), Prefs.GetInt(PrefKeys.UnclaimedTickets));

    /// <summary>Pays out the given amounts instead of the stored ones, for example if they were doubled.</summary>
    public static void Bank(int hammers, int tickets = 0) => Prefs.Atomically(() =>
    {
        Manager.Instance.Add(HubCurrency.Hammer, hammers);
        Manager.Instance.Add(HubCurrency.Ticket, tickets);
        Prefs.Delete(PrefKeys.UnclaimedHammers);
        Prefs.Delete(PrefKeys.UnclaimedTickets);
    });
}
