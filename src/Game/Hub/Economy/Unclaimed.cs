namespace PimbrelMain;

/// <summary>Rewards of the last attempt that the player hasn't claimed yet. If the game is closed first, the next start pays them out.</summary>
public static class Unclaimed
{
    const string Hammers = "unclaimed_hammers", Tickets = "unclaimed_tickets";

    public static void Note(int hammers, int tickets = 0) => Prefs.Together(() =>
    {
        Prefs.SetInt(Hammers, hammers);
        Prefs.SetInt(Tickets, tickets);
    });

    public static void Bank() => Bank(Prefs.GetInt(Hammers), Prefs.GetInt(Tickets));

    /// <summary>Pays out other amounts in its place, such as doubled ones.</summary>
    public static void Bank(int hammers, int tickets = 0) => Prefs.Together(() =>
    {
        Manager.Instance.Add(HubCurrency.Hammer, hammers);
        Manager.Instance.Add(HubCurrency.Ticket, tickets);
        Prefs.Delete(Hammers);
        Prefs.Delete(Tickets);
    });
}
