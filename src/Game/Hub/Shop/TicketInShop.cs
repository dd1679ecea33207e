namespace PimbrelMain;

/// <summary>An offer of tickets.</summary>
public sealed class TicketInShop : Component
{
    /// <summary>The product's catalogue id.</summary>
    public required string _namePakeTicket;
    public required Label _textPrice, _textQuantity;
    public required Button _button;

    /// <summary>Number of tickets, from the store's catalogue.</summary>
    public int _quantity;
}
