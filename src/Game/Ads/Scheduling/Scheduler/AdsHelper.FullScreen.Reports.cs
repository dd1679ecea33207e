using System.Globalization;
using System.Net.NetworkInformation;
using static duzero.sdk.AdCode;

namespace duzero.sdk;

// Analytics events for full-screen ads, and the comparison of network names.
public sealed partial class AdsHelper
{
    /// <summary>Suffixes of event names, by the code of the ad network.</summary>
    static readonly Dictionary<int, string> eventSuffixes = new()
    {
        [LowFloor] = "10", [LevelPlayRewarded] = "rwrw3",
        [AdMobNative] = "nt", [AdMobOpenAd] = "open", [AdMobRewardedInterstitial] = "rwinter0", [AdMobRewarded] = "rwrw0",
        [MaxNative] = "nt6", [MaxOpenAd] = "open6", [MaxRewarded] = "rwrw6",
        [MetaNative] = "nt1", [MetaNativeAlias] = "nt1",
    };

    /// <summary>Words that occur in the network names of each company.</summary>
    static readonly string[][] networkFamilies =
    [
        ["google", "admob", "admanager"], ["applovin", "max"], ["fb", "facebook", "meta"],
        ["mintegral"], ["pangle", "bytedance"], ["vungle", "liftoff"],
    ];

    static bool IsOnline => NetworkInterface.GetIsNetworkAvailable();

    /// <summary>Full-screen ads shown since the game was installed.</summary>
    static int countTotalShowAds { get => Prefs.GetInt("mem_count_to_show"); set => Prefs.SetInt("mem_count_to_show", value); }

    public static void logCountTotal()
    {
        countTotalShowAds++;
        var count = countTotalShowAds;
        var name = string.Create(CultureInfo.InvariantCulture, $"show_ads_total_{count:000}");
        FIRhelper.logEvent(name);
        if (count is 3 or 5 or 15 || count % 10 == 0) AppsFlyerHelperScript.logEvent(name);
    }

    static void Log4Err(string name) => FIRhelper.logEvent4CheckErr(name);

    /// <summary>Returns whether two network names belong to the same company.</summary>
    static bool checkAdShowIsSame(string? namefg1, string? fullgiftadnet)
    {
        if (namefg1 is not { Length: >= 2 } || fullgiftadnet is not { Length: >= 2 }) return false;
        var family = Array.Find(networkFamilies, words => ContainsAny(fullgiftadnet, words));
        return family != null && ContainsAny(namefg1, family);
    }

    static bool ContainsAny(string name, string[] words) =>
        Array.Exists(words, word => name.Contains(word, StringComparison.OrdinalIgnoreCase));
}
