using MyJson;
using Platform;

namespace duzero.sdk;

/// <summary>Reads the catalogue: countries, each with the lists "sub", "consum" and "non_consum" of products.</summary>
public static class InappUtil
{
    /// <summary>Replaces the countries with those in the data. Invalid JSON leaves none; an invalid entry throws.</summary>
    public static void parserDataSkus(string? data, Dictionary<string, InappCountryOb>? listCountry)
    {
        if (data == null || listCountry == null) return;
        listCountry.Clear();
        if (JsonDecoder.DecodeText(data) is not Dictionary<string, object?> countries) return;
        foreach (var (code, lists) in countries)
        {
            var country = new InappCountryOb(code);
            listCountry.Add(code, country);
            foreach (var (kind, products) in Remote.Object(lists, code))
            {
                if (TypeOf(kind) is not { } type) continue;
                foreach (var product in Remote.List(products, kind)) Add(country, Product(Remote.Object(product, kind), type));
            }
        }
    }

    public static void getReceiver(Dictionary<string, object?> entry, PkgObject ob)
    {
        if (!entry.TryGetValue("receiver", out var value)) return;
        var receiver = Remote.Object(value, "receiver");
        if (receiver.TryGetValue("vipPoint", out var points)) ob.rcv.vipPoint = Remote.Int(points);
        if (receiver.TryGetValue("removeads", out var flags)) ob.rcv.removeads = Remote.Int(flags);
        if (receiver.TryGetValue("money", out var money)) ob.rcv.money = Remote.Text(money);
        if (receiver.TryGetValue("items", out var items)) ob.rcv.items = Remote.Text(items);
        if (receiver.TryGetValue("equipments", out var equipments)) ob.rcv.equipments = Remote.Text(equipments);
    }

    static ProductType? TypeOf(string kind) => kind switch
    {
        "sub" => ProductType.Subscription,
        "consum" => ProductType.Consumable,
        "non_consum" => ProductType.NonConsumable,
        _ => null,
    };

    static PkgObject Product(Dictionary<string, object?> entry, ProductType type)
    {
        var product = new PkgObject
        {
            id = Text("id"),
            sku = Text("pkg"),
            price = Text("price"),
            typeInapp = type,
            vip = Number("vip"),
            memPrice = Number("mem_price"),
        };
        if (type != ProductType.NonConsumable && entry.ContainsKey("period"))
        {
            product.periodSub = Number("period");
            if (type == ProductType.Consumable) DailyPack.Load(product);
        }
        if (product.memPrice == 1) product.price = Prefs.GetString(product.sku, product.price);
        getReceiver(entry, product);
        return product;

        string Text(string name) => entry.GetValueOrDefault(name) as string ?? throw new FormatException($"a product has no \"{name}\"");
        int Number(string name) => entry.TryGetValue(name, out var value) ? Remote.Int(value) : 0;
    }

    static void Add(InappCountryOb country, PkgObject product)
    {
        country.listWithId.Add(product.id, product);
        country.listWithSku.Add(product.sku, product);
    }
}
