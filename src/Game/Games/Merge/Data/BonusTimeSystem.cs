/// <summary>When extra time is offered, and how many seconds a ticket or an ad buys.</summary>
public struct BonusTimeSystem(int levelShow, int ticketTimeBonus, int adTimeBonus, int ticketTimeRevive, int adTimeRevive)
{
    /// <summary>The level from which timed levels start with an offer; below 1, none does.</summary>
    public int levelShow = levelShow;
    public int ticketTimeBonus = ticketTimeBonus, adTimeBonus = adTimeBonus;
    public int ticketTimeRevive = ticketTimeRevive, adTimeRevive = adTimeRevive;
}
