using System.Text.Encodings.Web;
using System.Text.Json;
using MyJson;

namespace duzero.sdk;

// Caches all prices in one file, by store id.
public sealed partial class InappHelper
{
    const string PriceCache = "files/mem_iap_price.txt";

    static readonly JsonSerializerOptions priceFormat = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public void savePrice()
    {
        var prices = listCurr.listWithSku.ToDictionary(static entry => entry.Key, static entry => entry.Value.price);
        DataFolder.WriteText(PriceCache, JsonSerializer.Serialize(prices, priceFormat));
    }

    public void getMemPrice()
    {
        if (JsonDecoder.DecodeText(DataFolder.ReadText(PriceCache)) is not Dictionary<string, object?> prices) return;
        foreach (var (sku, price) in prices)
        {
            if (price is string text && listCurr.listWithSku.TryGetValue(sku, out var product))
                product.price = text;
        }
    }
}
