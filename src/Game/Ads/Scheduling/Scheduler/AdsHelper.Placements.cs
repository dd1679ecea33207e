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
        return listAdCf[pl] = new AdCfPlacement { flagShow = dfValue };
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
            foreach (var (names, values) in (Dictionary<string, object?>)JsonDecoder.DecodeText(obj)!)
            {
                Merge(names.Split(',', StringSplitOptions.RemoveEmptyEntries),
                    values as Dictionary<string, object?> ?? throw new FormatException($"expected an object for {names}"));
            }
        }
        catch (Exception e) when (e is NullReferenceException or InvalidCastException or FormatException or OverflowException)
        {
            Log.Error("mysdk: ads helper parserConfigAdsPlacement ex=" + e);
        }
    }

    void Merge(string[] names, Dictionary<string, object?> values)
    {
        if (names.Length == 0) return;
        var first = getCfAdsPlacement(names[0], new AdCfPlacement().flagShow)!;
        foreach (var (key, value) in values)
        {
            if (key is not ("flag" or "lv" or "num" or "del_time" or "over" or "apply_interval" or "type_ad")) continue;
            var number = Convert.ToInt32(value, CultureInfo.InvariantCulture);
            switch (key)
            {
                case "flag": first.flagShow = number; break;
                case "lv": first.lvStart = number; break;
                case "num": first.maxShow = number; break;
                case "del_time": first.delTime = number; break;
                case "over": first.numOver = number; break;
                case "apply_interval": first.apply_interval = number; break;
                case "type_ad": first.typeAd = number; break;
            }
        }
        foreach (var name in names.Skip(1)) listAdCf.TryAdd(name, new AdCfPlacement(first));
    }

    void LoadPlacementSettings()
    {
        var text = Prefs.GetString(PrefKeys.AdPlacements);
        if (text == "") text = Assets.Text("cfadsplacement.json") ?? "";
        if (text.Length > 3) parserConfigAdsPlacement(text);
    }
}
