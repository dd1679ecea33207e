using System.Globalization;

namespace duzero.sdk;

/// <summary>What a product grants.</summary>
public sealed class InappRcvObject
{
    public int vipPoint;

    /// <summary>Flags of <see cref="AdsHelper.setRemoveAds"/>.</summary>
    public int removeads;

    /// <summary>Amounts, such as "ticket:50,star:3".</summary>
    public string money = "";

    /// <summary>Amounts of numbered items, such as "booster_2:1".</summary>
    public string items = "";

    /// <summary>Numbers of each kind of equipment, such as "skin:3#7,hat:1".</summary>
    public string equipments = "";

    readonly Dictionary<string, int> dicMoneys = [], dicItems = [];
    readonly Dictionary<string, InappRcvItemsObject> dicEquipments = [];
    DataResource[]? goods;

    /// <summary>
    /// All money and items as resources. Their keys are names of balances: "ticket" or, with the id of an item, "booster_2".
    /// </summary>
    public DataResource[] Goods =>
        goods ??= [.. getMoneys().Concat(getItems()).Select(static entry => Resource(entry.Key, entry.Value)).OfType<DataResource>()];

    public Dictionary<string, int> getMoneys() => Parse(money, dicMoneys, Number);
    public Dictionary<string, int> getItems() => Parse(items, dicItems, Number);

    public Dictionary<string, InappRcvItemsObject> getEquipments() => Parse(equipments, dicEquipments, static text =>
    {
        var values = new InappRcvItemsObject();
        values.listValue.AddRange(text.Split('#').Select(Number));
        return values;
    });

    public int getMoney(string? key) => string.IsNullOrEmpty(key) ? 0 : getMoneys().GetValueOrDefault(key);
    public int getItem(string? key) => string.IsNullOrEmpty(key) ? 0 : getItems().GetValueOrDefault(key);
    public InappRcvItemsObject? getEquipment(string? key) => string.IsNullOrEmpty(key) ? null : getEquipments().GetValueOrDefault(key);

    static DataResource? Resource(string key, int amount)
    {
        if (Enum.TryParse<RES_type>(key, ignoreCase: true, out var type)) return new(new(type), amount);
        var cut = key.LastIndexOf('_');
        if (cut > 0 && Enum.TryParse(key[..cut], ignoreCase: true, out type)
            && int.TryParse(key.AsSpan(cut + 1), CultureInfo.InvariantCulture, out var id))
        {
            return new(new(type, id), amount);
        }
        Log.Error("mysdk: IAP unknown resource: " + key);
        return null;
    }

    static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);

    static Dictionary<string, T> Parse<T>(string text, Dictionary<string, T> cache, Func<string, T> read)
    {
        if (cache.Count > 0) return cache;
        try
        {
            foreach (var entry in text.Split(','))
            {
                if (entry.Split(':') is [var key, var value])
                    cache.Add(key, read(value));
            }
        }
        catch (Exception e) when (e is FormatException or OverflowException or ArgumentException)
        {
            Log.Error("mysdk: ex=" + e.Message);
        }
        return cache;
    }
}
