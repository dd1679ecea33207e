namespace PimbrelMain;

/// <summary>An offer of tickets.</summary>
public sealed class TicketInShop : Component
{
    /// <summary>The product's catalogue id.</summary>
    public string _namePakeTicket = "";
    public Label _textPrice = null!, _textQuantity = null!;
    public Button _button = null!;

    /// <summary>Number of tickets, from the store's catalogue.</summary>
    public int _quantity;
}
