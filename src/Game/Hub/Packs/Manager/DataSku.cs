/// <summary>How often a product was bought in a pack.</summary>
public sealed class DataSku
{
    public string sku = "";
    public int total_purchase;
}
