using System.Globalization;
using System.Text.Json;
using Platform;

namespace Simulator;

/// <summary>All products of the game's catalogue at the prices of the player's country.</summary>
sealed class PriceList
{
    const string Catalogue = "Inapp/Android/data", Prices = "simulator/prices", Dollars = "USD";

    readonly Dictionary<string, StoreOffer> offers = [];

    public PriceList(string country)
    {
        var currencies = DataAssets.Load<Dictionary<string, Dictionary<string, StoreCurrency>>>(Prices)["money"];
        var code = currencies.FirstOrDefault(pair => pair.Value.countries.Contains(country)).Key ?? Dollars;
        var catalogue = DataAssets.Load<Dictionary<string, Dictionary<string, JsonElement[]>>>(Catalogue)["default"];
        foreach (var entry in catalogue.Values.SelectMany(static entries => entries))
        {
            var offer = Read(entry, code, currencies[code]);
            offers[offer.Product.Id] = offer;
        }
    }

    public StoreOffer? Of(string sku) => offers.GetValueOrDefault(sku);

    static StoreOffer Read(JsonElement entry, string currencyCode, StoreCurrency currency)
    {
        var id = entry.GetProperty("id").GetString()!;
        var title = entry.TryGetProperty("title", out var text) ? text.GetString()! : TitleFrom(id);
        var dollars = decimal.Parse(entry.GetProperty("price").GetString()!.TrimStart('$'), CultureInfo.InvariantCulture);
        var amount = currency.FromDollars(dollars);
        var product = new StoreProduct(entry.GetProperty("pkg").GetString()!, currency.Format(amount), amount, currencyCode);
        var days = entry.TryGetProperty("period", out var period) ? period.GetInt32() : 0;
        return new(id, title, product, days);
    }

    static string TitleFrom(string id) => char.ToUpperInvariant(id[0]) + id[1..].Replace('_', ' ');
}
