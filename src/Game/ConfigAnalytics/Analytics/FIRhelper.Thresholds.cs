using System.Globalization;

namespace duzero.sdk;

// Totals ad revenue and logs an event at each threshold. Settings give thresholds in ten-thousandths of a dollar.
public sealed partial class FIRhelper
{
    const float UnitsPerDollar = 10_000;
    const string KeyLifetime = "mem_tcpa_ltv_top";

    const string GroupTier1Code = ",AT,AU,CA,CH,DE,DK,FR,GB,JP,KR,NO,NZ,SE,TW,US,";
    const string GroupTier2Code = ",AE,BE,CN,CZ,ES,FI,HK,IE,IL,IS,IT,KW,LU,NL,PL,PR,SA,ZA,";

    /// <summary>Preference keys of the revenue since the last event, by payer.</summary>
    static readonly string[] sumKeys = ["mem_paid_admob_ltv", "mem_paid_fb_ltv", "mem_paid_max_ltv", "mem_paid_iron_ltv"];

    static readonly string[] topEvents =
    [
        "AdLTV_OnDay_Top50Peercent", "AdLTV_OnDay_Top40Peercent", "AdLTV_OnDay_Top30Peercent", "AdLTV_OnDay_Top20Peercent",
        "AdLTV_OnDay_Top10Peercent",
    ];

    /// <summary>Revenue at which an event is logged and the total restarts.</summary>
    public static float ValueDailyAdRevenew;

    /// <summary>The values of <see cref="ValueDailyAdRevenew"/> for each country group.</summary>
    public static float[] TroasTier = [];

    /// <summary>Zero-based index of the player's country group.</summary>
    public static int IdxTier;

    /// <summary>Thresholds for the lifetime revenue of an install, in ascending order.</summary>
    public static float[] AdTopThreshold = [];

    static void ResetThresholds()
    {
        ValueDailyAdRevenew = 0.04f;
        TroasTier = [0.1f, 0.04f, 0.01f];
        IdxTier = 1;
        AdTopThreshold = [0.047f, 0.066f, 0.097f, 0.135f, 0.234f];
    }

    static void ReadThresholds()
    {
        ValueDailyAdRevenew = Prefs.GetInt(PrefKeys.RevenueThreshold, 40) / UnitsPerDollar;
        parThresholdTroas(Prefs.GetString(PrefKeys.RevenueThresholdGroups, "1000,40,10"));
        parThresholdTop(Prefs.GetString(PrefKeys.TopThresholds, "470,660,920,1350,2340"));
    }

    public static void parThresholdTroas(string data)
    {
        if (Fill(TroasTier, data)) Log.Info("mysdk: fir parThresholdGroup data=" + data);
    }

    public static void parThresholdTop(string data)
    {
        if (Fill(AdTopThreshold, data)) Log.Info("mysdk: fir parThresholdTop data=" + data);
    }

    /// <summary>Chooses the threshold of a country's group, unless the remote settings give one for all countries.</summary>
    public static void checkGroupTier(string countrycode)
    {
        IdxTier = GroupOf(countrycode.ToUpperInvariant());
        var isFromGroup = Prefs.GetInt(PrefKeys.RevenueThreshold) < 1;
        if (isFromGroup) ValueDailyAdRevenew = TroasTier[IdxTier];
        var source = isFromGroup ? "get from group" : "has va from remote";
        Log.Info($"mysdk: fir check troas {source} IdxTroasTier={IdxTier} countrycode={countrycode}");
    }

    public static void logEventAdsPaid(Dictionary<string, object> paramspaid, double ltv, double newVa)
    {
        logEvent("ad_impression", paramspaid);
        if (ltv >= ValueDailyAdRevenew) logEventTroasAdrevenue(ltv);
        var previous = Prefs.GetFloat(KeyLifetime);
        var current = previous + (float)newVa;
        Prefs.SetFloat(KeyLifetime, current);
        logCustomTcpa(previous, current);
    }

    /// <summary>Adds revenue and returns the total of all payers, which restarts at 0 once it reaches the threshold.</summary>
    public static double calculatorDaily4Troas(int typeAd, double newrevenue)
    {
        var paid = Array.ConvertAll(sumKeys, key => (double)Prefs.GetFloat(key));
        // Older versions stored the main network's revenue without dividing it.
        if (paid[0] >= 1) paid[0] /= AdmobRevenewDivide;
        var total = paid.Sum() + newrevenue;
        if (total < ValueDailyAdRevenew) Prefs.SetFloat(sumKeys[typeAd - 1], (float)(paid[typeAd - 1] + newrevenue));
        else Prefs.Atomically(() => Array.ForEach(sumKeys, key => Prefs.SetFloat(key, 0)));
        return total;
    }

    public static void logEventTroasAdrevenue(double ltv)
    {
        var parameters = new Dictionary<string, object> { ["value"] = ltv, ["currency"] = Dollars };
        logEvent("Daily_Ads_Revenue", parameters);
        logEvent($"Daily_Ads_Revenue_{IdxTier + 1}", parameters);
    }

    public static void logCustomTcpa(float preva, float currVa)
    {
        for (var i = 0; i < topEvents.Length; i++)
        {
            if (preva >= AdTopThreshold[i] || currVa < AdTopThreshold[i]) continue;
            logEvent(topEvents[i], new() { ["value"] = AdTopThreshold[i], ["currency"] = Dollars });
            AppsFlyerHelperScript.logEvent(topEvents[i]);
        }
    }

    static int GroupOf(string countryCode)
    {
        if (GroupTier1Code.Contains(countryCode, StringComparison.Ordinal)) return 0;
        return GroupTier2Code.Contains(countryCode, StringComparison.Ordinal) ? 1 : 2;
    }

    /// <summary>Returns false if the list is too short or has an invalid entry; thresholds before that entry are still applied.</summary>
    static bool Fill(float[] thresholds, string data)
    {
        var parts = data.Split(',', StringSplitOptions.RemoveEmptyEntries);
        if (parts.Length < thresholds.Length) return false;
        for (var i = 0; i < thresholds.Length; i++)
        {
            if (!int.TryParse(parts[i], CultureInfo.InvariantCulture, out var value)) return false;
            thresholds[i] = value / UnitsPerDollar;
        }
        return true;
    }
}
