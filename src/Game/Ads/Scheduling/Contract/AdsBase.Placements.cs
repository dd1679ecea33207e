using System.Globalization;

namespace duzero.sdk;

/// <summary>The placement tables: parsing, and lookup by name.</summary>
public abstract partial class AdsBase
{
    public OrderedDictionary<string, AdPlacementFull> dicPLOpenAd = [];
    public OrderedDictionary<string, AdPlacementBanner> dicPLBanner = [];
    public OrderedDictionary<string, AdPlacementBanner> dicPLCl = [];
    public OrderedDictionary<string, AdPlacementBanner> dicPLRect = [];
    public OrderedDictionary<string, AdPlacementNative> dicPLNative = [];
    public OrderedDictionary<string, AdPlacementNative> dicPLBnNt = [];
    public OrderedDictionary<string, AdPlacementNative> dicPLNativeCl = [];
    public OrderedDictionary<string, AdPlacementNative> dicPLRectNt = [];
    public OrderedDictionary<string, AdPlacementFull> dicPLNtFull = [];
    public OrderedDictionary<string, AdPlacementFull> dicPLNtIcFull = [];
    public OrderedDictionary<string, AdPlacementFull> dicPLFull = [];
    public OrderedDictionary<string, AdPlacementFull> dicPLFullRwInter = [];
    public OrderedDictionary<string, AdPlacementFull> dicPLFullRwRw = [];
    public OrderedDictionary<string, AdPlacementFull> dicPLGift = [];

    /// <summary>
    /// Adds an entry "names,priority index,ids", with names and ids separated by ';'. If <paramref name="isReplaceIds"/> is
    /// true, the ids go before those that a placement already has; otherwise, new ones are appended.
    /// </summary>
    public void addAdPlacement<T>(OrderedDictionary<string, T> dic, string data, bool isReplaceIds) where T : AdPlacementBase, new()
    {
        var fields = data.Split(',');
        if (fields.Length != 3 || fields[2].Length < 6) return;
        foreach (var name in fields[0].Split(';', StringSplitOptions.RemoveEmptyEntries))
        {
            if (name.Length < 3) continue;
            if (!dic.TryGetValue(name, out var record)) dic[name] = record = new T { placement = name };
            var waterfall = record.adECPM;
            waterfall.idxHighPriority = int.Parse(fields[1], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture);
            if (isReplaceIds) Prepend(waterfall, fields[2]);
            else waterfall.listFromDstring(fields[2]);
        }
    }

    /// <summary>Sets the ids of a kind's only placement and marks it as not loaded. Pending callbacks are kept.</summary>
    protected static void SetOnlyPlacement<T>(OrderedDictionary<string, T> dic, string name, string ids) where T : AdPlacementBase, new()
    {
        if (!dic.TryGetValue(name, out var record)) dic[name] = record = new T { placement = name };
        record.isloaded = false;
        var old = record.adECPM.list;
        record.adECPM = new AdECPMs();
        record.adECPM.listFromDstring(ids);
        // The plug-in keeps the ads that it has loaded for unchanged ids.
        foreach (var item in record.adECPM.list) item.isLoaded = old.Exists(oldItem => oldItem.adsId == item.adsId && oldItem.isLoaded);
    }

    static void Prepend(AdECPMs waterfall, string ids)
    {
        var old = waterfall.list;
        waterfall.list = [];
        waterfall.idxCurrEcpm = 0;
        waterfall.listFromDstring(ids);
        waterfall.MergeFrom(old);
    }

    public AdPlacementFull? getPlOpenAd(string placement)
    {
        var name = placement.Replace("full_", "openad_", StringComparison.Ordinal);
        return Find(dicPLOpenAd, name.WithPrefix("openad_"), PLOpenDefault);
    }

    /// <summary>Finds a placement by type: 0 is the plain banner, 1 the collapsible one, any other the rectangle.</summary>
    public AdPlacementBanner? getPlBanner(string placement, int type) => type switch
    {
        0 => Find(dicPLBanner, placement, PLBnDefault),
        1 => Find(dicPLCl, placement, PLClDefault),
        _ => Find(dicPLRect, placement, PLRectDefault),
    };

    public AdPlacementNative? getPlBnNt(string placement) => Find(dicPLBnNt, placement, PLBnDefault);
    public AdPlacementNative? getPlNt(string placement) => Find(dicPLNative, placement, PLNtDefault);
    public AdPlacementNative? getPlNtCl(string placement) => Find(dicPLNativeCl, placement, PLClDefault);
    public AdPlacementNative? getPlRectNt(string placement) => Find(dicPLRectNt, placement, PLRectNtDefault);
    public AdPlacementFull? getPlGift(string placement) => Find(dicPLGift, placement, PLGiftDefault);

    public AdPlacementFull? getPlNtFull(string placement, bool is4Show) => FindFull(dicPLNtFull, placement.WithPrefix("full_"), is4Show);
    public AdPlacementFull? getPlNtIcFull(string placement, bool is4Show) =>
        FindFull(dicPLNtIcFull, placement.WithPrefix("full_"), is4Show);
    public AdPlacementFull? getPlFull(string placement, bool is4Show) => FindFull(dicPLFull, placement, is4Show);
    public AdPlacementFull? getPlFullRwInter(string placement, bool is4Show) => FindFull(dicPLFullRwInter, placement, is4Show);
    public AdPlacementFull? getPlFullRwRw(string placement, bool is4Show) => FindFull(dicPLFullRwRw, placement, is4Show);

    static T? Find<T>(OrderedDictionary<string, T> dic, string name, string fallback) where T : class =>
        dic.GetValueOrDefault(name) ?? dic.GetValueOrDefault(fallback);

    static AdPlacementFull? FindFull(OrderedDictionary<string, AdPlacementFull> dic, string name, bool is4Show)
    {
        var found = dic.GetValueOrDefault(name);
        if (found == null && name.StartsWith("full_2_", StringComparison.Ordinal)) found = dic.GetValueOrDefault(PLFull2Default);
        found ??= dic.GetValueOrDefault(PLFullDefault);
        if (!is4Show || found is { isloaded: true }) return found;

        // Any other loaded ad of the kind can be shown instead; the last one in the table is used.
        foreach (var record in dic.Values)
            if (record.isloaded)
                found = record;
        return found;
    }
}
