using System.Globalization;
using Platform;

namespace duzero.sdk;

/// <summary>Events sent to the attribution service.</summary>
public sealed partial class AppsFlyerHelperScript
{
    public static void logEvent(string eventName, Dictionary<string, string>? dicPrams = null) =>
        Attribution.Service.LogEvent(eventName, dicPrams ?? []);

    public static void logPurchase(string sku, string value, string currency) =>
        logEvent("af_purchase", new() { ["af_content_id"] = sku, ["af_currency"] = currency, ["af_revenue"] = value });

    public static void logAdRevenue(string placement, AFMediationNetwork mediaNet, string adSource, string adformat, string adunitId,
        string countrycode, double revenue, string currency)
    {
        var isSupported = mediaNet is AFMediationNetwork.IronSource or AFMediationNetwork.ApplovinMax or AFMediationNetwork.Custom or AFMediationNetwork.DirectMonetization;
        var parameters = new Dictionary<string, string> { ["placement"] = placement, ["ad_type"] = adformat, ["ad_unit"] = adunitId };
        if (countrycode != "") parameters["country"] = countrycode;
        Attribution.Service.LogAdRevenue(adSource, (long)(isSupported ? mediaNet : AFMediationNetwork.GoogleAdMob), currency, revenue,
            parameters);
    }

    /// <summary>Logs a reached level, and a second event for levels that match the rules.</summary>
    public static void logLevelAchieve(int lv, string? rules)
    {
        var parameters = new Dictionary<string, string> { ["af_level"] = lv.ToString(CultureInfo.InvariantCulture) };
        logEvent("af_level_achieved", parameters);
        if (isMatchRules(lv, rules)) logEvent(string.Create(CultureInfo.InvariantCulture, $"Level_success_{lv:0000}"), parameters);
    }

    /// <summary>
    /// Rules are "start-end:step", joined by ','. In the first range that contains the level, both ends and multiples of the step match.
    /// </summary>
    public static bool isMatchRules(int lv, string? rules)
    {
        static int Number(string? text) => int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : 0;
        foreach (var rule in rules?.Split(',') ?? [])
        {
            if (rule.Split(':') is not [var range, var every]) continue;
            var bounds = range.Split('-');
            var start = Number(bounds[0]);
            var end = Number(bounds.ElementAtOrDefault(1));
            var step = Number(every);
            if (start < 1 || lv < start || (end >= 1 && lv > end)) continue;
            return lv == start || lv == end || (step != 0 && lv % step == 0);
        }
        return false;
    }
}
