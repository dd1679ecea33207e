namespace PimbrelMain;

/// <summary>How many boosters of one kind the player holds.</summary>
public sealed class Item
{
    public string name = "";
    public int quantity;

    public Item() { }

    public Item(string name, int quantity)
    {
        this.name = name;
        this.quantity = quantity;
    }
}
