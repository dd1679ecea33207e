using System.Globalization;
using System.Text.Json;

namespace Simulator;

/// <summary>All products of the game's catalogue at the prices of the player's country.</summary>
sealed class PriceList
{
    const string Catalogue = "Inapp/Android/data", Prices = "simulator/prices", Dollars = "USD";

    readonly Dictionary<string, StoreOffer> offers = [];

    public PriceList(string country)
    {
        var money = DataAssets.Load<Dictionary<string, Dictionary<string, StoreCurrency>>>(Prices)["money"];
        var currency = money.FirstOrDefault(pair => pair.Value.countries.Contains(country)).Key ?? Dollars;
        foreach (var products in DataAssets.Load<Dictionary<string, Dictionary<string, JsonElement[]>>>(Catalogue)["default"].Values)
        {
            foreach (var product in products)
            {
                var amount = money[currency].FromDollars(decimal.Parse(product.GetProperty("price").GetString()!.TrimStart('$'),
                    CultureInfo.InvariantCulture));
                var sku = product.GetProperty("pkg").GetString()!;
                var id = product.GetProperty("id").GetString()!;
                var title = product.TryGetProperty("title", out var text)
                    ? text.GetString()!
                    : char.ToUpperInvariant(id[0]) + id[1..].Replace('_', ' ');
                offers[sku] = new(id, title, new(sku, money[currency].Format(amount), amount, currency),
                    product.TryGetProperty("period", out var period) ? period.GetInt32() : 0);
            }
        }
    }

    public StoreOffer? Of(string sku) => offers.GetValueOrDefault(sku);
}
