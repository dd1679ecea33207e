/// <summary>The saved record of a kind of pack.</summary>
public sealed class DataPackage
{
    /// <summary>Unix milliseconds of the pack's activation; 0 if it isn't activated.</summary>
    public long time_active;

    /// <summary>Unix milliseconds of the start of the latest sale; 0 before the first one.</summary>
    public long start_time_sale;
    public List<DataSku>? data_sku = [];

    public int GetTotalPurchase() => data_sku?.Sum(static row => row.total_purchase) ?? 0;
    public int GetTotalPurchase(string sku) => data_sku?.Find(row => row.sku == sku)?.total_purchase ?? 0;

    /// <summary>Adds to the purchase count of a product, or sets it.</summary>
    public void SetPurchase(string sku, int v, bool isAdd)
    {
        data_sku ??= [];
        if (data_sku.Find(row => row.sku == sku) is { } row) row.total_purchase = isAdd ? row.total_purchase + v : v;
        else data_sku.Add(new() { sku = sku, total_purchase = v });
    }
}
