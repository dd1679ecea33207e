using System.Globalization;
using MyJson;

namespace duzero.sdk;

// Settings of individual placements.
public sealed partial class AdsHelper
{
    readonly Dictionary<string, AdCfPlacement> listAdCf = [];

    /// <summary>
    /// Returns the settings of exactly this placement. If there are none, a <paramref name="dfValue"/> of 0 or more creates
    /// some with that flag.
    /// </summary>
    public AdCfPlacement? getCfAdsPlacement(string pl, int dfValue)
    {
        if (listAdCf.TryGetValue(pl, out var settings)) return settings;
        if (dfValue < 0) return null;
        settings = new AdCfPlacement { flagShow = dfValue };
        listAdCf.Add(pl, settings);
        return settings;
    }

    public void resetCfAdsPlacement()
    {
        foreach (var settings in listAdCf.Values) settings.countshow = 0;
    }

    /// <summary>Merges settings from JSON, whose keys are placement names separated by ','.</summary>
    public void parserConfigAdsPlacement(string obj)
    {
        try
        {
            foreach (var (names, values) in ObjectOf(JsonDecoder.DecodeText(obj)))
                Merge(names.Split(',', StringSplitOptions.RemoveEmptyEntries), ObjectOf(values));
        }
        catch (Exception e) when (e is InvalidCastException or FormatException or OverflowException)
        {
            Log.Error("mysdk: ads helper parserConfigAdsPlacement ex=" + e);
        }

        static Dictionary<string, object?> ObjectOf(object? value) =>
            value as Dictionary<string, object?> ?? throw new FormatException("expected a JSON object");
    }

    void Merge(string[] names, Dictionary<string, object?> values)
    {
        if (names.Length == 0) return;
        var first = getCfAdsPlacement(names[0], new AdCfPlacement().flagShow)!;
        foreach (var (key, value) in values)
        {
            switch (key)
            {
                case "flag": first.flagShow = Number(value); break;
                case "lv": first.lvStart = Number(value); break;
                case "num": first.maxShow = Number(value); break;
                case "del_time": first.delTime = Number(value); break;
                case "over": first.numOver = Number(value); break;
                case "apply_interval": first.apply_interval = Number(value); break;
                case "type_ad": first.typeAd = Number(value); break;
            }
        }
        foreach (var name in names.Skip(1)) listAdCf.TryAdd(name, new AdCfPlacement(first));

        static int Number(object? value) => Convert.ToInt32(value, CultureInfo.InvariantCulture);
    }

    void LoadPlacementSettings()
    {
        var text = Prefs.GetString(PrefKeys.AdPlacements);
        if (text == "") text = Assets.Text("cfadsplacement.json") ?? "";
        if (text.Length > 3) parserConfigAdsPlacement(text);
    }
}
