namespace master;

/// <summary>One product of a pack, by its catalogue id.</summary>
public sealed class GroupPackData
{
    public string sku = "";

    /// <summary>The product sold instead while the pack is on sale.</summary>
    public string saleSku = "";

    /// <summary>A label such as "+40%"; hidden if empty.</summary>
    public string xValue = "";

    /// <summary>A label such as "-30%" for a sale; hidden if empty.</summary>
    public string saleValue = "";

    /// <summary>What the store grants for the product, per day if it pays out daily.</summary>
    public DataResource[] gifts = [];
}
