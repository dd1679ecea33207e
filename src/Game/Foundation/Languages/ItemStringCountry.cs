/// <summary>A text for one country.</summary>
public sealed class ItemStringCountry
{
    public string key = "";
    public string value = "";
}
