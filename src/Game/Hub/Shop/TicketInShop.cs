namespace PimbrelMain;

/// <summary>An offer of tickets.</summary>
public sealed class TicketInShop : Component
{
    /// <summary>The product's catalogue id.</summary>
    public string _namePakeTicket = "";
    public Label _textPrice = null!, _textQuantity = null!;
    public Button _button = null!;

    /// <summary>As the catalogue says.</summary>
    public int _quantity;
}
