namespace Merge;

/// <summary>A price in tickets on a button.</summary>
static class TicketPrice
{
    /// <summary>Shows the price, in red if the player can't afford it. Returns whether they can.</summary>
    public static bool Show(Label label, int price)
    {
        var canAfford = DataManager.Ticket >= price;
        label.SetValue(price);
        label.Tint = canAfford ? Color.White : new Color(1, 0, 0);
        return canAfford;
    }
}
