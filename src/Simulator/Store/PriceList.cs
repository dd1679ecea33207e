using System.Globalization;
using System.Text.Json;

namespace Simulator;

/// <summary>All products of the game's catalogue at the prices of the player's country.</summary>
sealed class PriceList
{
    const string Catalogue = "Inapp/Android/data.json", Prices = "simulator/prices.json", Dollars = "USD";

    static readonly JsonSerializerOptions byHand = new() { PropertyNameCaseInsensitive = true, IncludeFields = true };

    readonly Dictionary<string, StoreOffer> offers = [];

    public PriceList(string country)
    {
        using var prices = JsonDocument.Parse(Assets.Text(Prices)!, SimulatorScript.WithNotes);
        var money = prices.RootElement.GetProperty("money").Deserialize<Dictionary<string, Money>>(byHand)!;
        var currency = money.FirstOrDefault(pair => pair.Value.Countries.Contains(country)).Key ?? Dollars;
        using var catalogue = JsonDocument.Parse(Assets.Text(Catalogue)!);
        foreach (var kind in catalogue.RootElement.GetProperty("default").EnumerateObject())
            foreach (var product in kind.Value.EnumerateArray())
            {
                var amount = money[currency].Of(decimal.Parse(product.GetProperty("price").GetString()!.TrimStart('$'), CultureInfo.InvariantCulture));
                var sku = product.GetProperty("pkg").GetString()!;
                var id = product.GetProperty("id").GetString()!;
                var title = product.TryGetProperty("title", out var words) ? words.GetString()! : char.ToUpperInvariant(id[0]) + id[1..].Replace('_', ' ');
                offers[sku] = new(id, title, new(sku, money[currency].Write(amount), amount, currency),
                    product.TryGetProperty("period", out var days) ? days.GetInt32() : 0);
            }
    }

    public StoreOffer? Of(string sku) => offers.GetValueOrDefault(sku);
}
