namespace master;

/// <summary>One thing to buy in a pack, by catalogue id.</summary>
public class GroupPackData
{
    public string sku = "";

    /// <summary>Sold in its place while the pack is on sale.</summary>
    public string saleSku = "";

    /// <summary>Labels such as "+40%" and "-30%"; empty ones are hidden.</summary>
    public string xValue = "", saleValue = "";

    /// <summary>What the store grants for it, a day where it pays by the day.</summary>
    public DataResource[] gifts = [];
}
