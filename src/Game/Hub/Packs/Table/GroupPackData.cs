namespace master;

/// <summary>One product of a pack, by its catalogue id.</summary>
public class GroupPackData
{
    public string sku = "";

    /// <summary>The product sold instead while the pack is on sale.</summary>
    public string saleSku = "";

    /// <summary>Labels such as "+40%" and "-30%"; empty ones are hidden.</summary>
    public string xValue = "", saleValue = "";

    /// <summary>What the store grants for the product, per day if it pays out daily.</summary>
    public DataResource[] gifts = [];
}
