/// <summary>A text by country.</summary>
public sealed class ListStringCountry
{
    public List<ItemStringCountry> list = [];
}
