/// <summary>When extra time is offered, and how many seconds each way to pay for it gives.</summary>
public struct BonusTimeSystem(int levelShow, int ticketTimeBonus, int adTimeBonus, int ticketTimeRevive, int adTimeRevive)
{
    /// <summary>First level of the offer at the start of a timed level; below 1 it never comes.</summary>
    public int levelShow = levelShow;
    public int ticketTimeBonus = ticketTimeBonus, adTimeBonus = adTimeBonus;
    public int ticketTimeRevive = ticketTimeRevive, adTimeRevive = adTimeRevive;
}
