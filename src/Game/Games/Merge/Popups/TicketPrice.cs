/// <summary>A price in tickets on a button.</summary>
static class TicketPrice
{
    /// <summary>Writes it, in red when the player can't pay; gives whether he can.</summary>
    public static bool Show(Label label, int price)
    {
        var canPay = DataManager.Ticket >= price;
        label.SetValue(price);
        label.Tint = canPay ? Color.White : new Color(1, 0, 0);
        return canPay;
    }
}
