/*
 * Turns the revenue of a shown ad into an "ad_impression" analytics event. One log method for each
 * ad platform fixes the platform's name and, except for admob, the currency "USD";
 * getParamAdrevenue then builds the parameters that go to logEvent. The format and source helpers
 * shorten a format number or a network's name to a label. The log methods don't call these helpers
 * but take finished strings, so labels have to be made before the call.
 */
namespace duzero.sdk;

public sealed partial class FIRhelper
{
    /// <summary>Shares of a native ad's value that are reported for a second full-screen ad and on the splash.</summary>
    public static float perPostAdsNtFull2 = 1;
    public static float perPostAdsNtSplash = 1;

    const double AdmobRevenewDivide = 1_000_000_000;

    /// <summary>
    /// The position is the ad type's number, so a name inserted in the middle would shift the names
    /// of later types. Types 3 and 9 both report "native_full".
    /// </summary>
    static readonly string[] formats =
    [
        "banner", "banner_collapse", "banner_rect", "native_full", "interstitial", "rewarded", "native_collapse", "openad",
        "native_rect", "native_full", "native_banner", "rewarded_interstitial", "native_custome",
    ];

    /// <summary>
    /// Parts must be lower case, because ShortName lowers the source before it compares. Order
    /// matters too: a source that contains both "applovin" and "admob" is reported as "applovin",
    /// which stands earlier.
    /// </summary>
    static readonly (string Part, string Name)[] admobSources =
    [
        ("pangle", "pangle"), ("applovin", "applovin"), ("chartboost", "chartboost"), ("facebook", "facebook"), ("fyber", "fyber"),
        ("mytarget", "mytarget"), ("unity", "unity"), ("vungle", "vungle"), ("ironsource", "ironsource"), ("mintegral", "mintegral"),
        ("google ad manager", "gam"), ("admob", "admob"),
    ];

    /// <summary>
    /// Several parts may lead to one name, so "DT Exchange" counts as "fyber" and "Liftoff" as
    /// "vungle". The spelling with a dotless ı needs its own entry, since lowering leaves that
    /// letter as it is and the comparison is ordinal.
    /// </summary>
    static readonly (string Part, string Name)[] otherSources =
    [
        ("pangle", "pangle"), ("applovin", "applovin"), ("chartboost", "chartboost"), ("facebook", "facebook"), ("fyber", "fyber"), ("dt exchange", "fyber"),
        ("mytarget", "mytarget"), ("vk ad network", "mytarget"), ("unity", "unity"), ("vungle", "vungle"), ("liftoff", "vungle"),
        ("ironsource", "ironsource"), ("mintegral", "mintegral"), ("google ad manager", "gam"), ("admob", "admob"), ("bigo", "bigo"), ("bıgo", "bigo"),
    ];

    /// <summary>
    /// Types 0 to 12 have a name; others keep their number, so 13 gives "unknow_13" and doesn't
    /// throw.
    /// </summary>
    public static string getAdformatAdmob(int typeAds) => typeAds >= 0 && typeAds < formats.Length ? formats[typeAds] : $"unknow_{typeAds}";
    public static string getAdsourceAdmob(string? source) => ShortName(source, admobSources);
    public static string getAdsourceMax(string? source) => ShortName(source, otherSources);
    public static string getAdsourceIron(string? source) => ShortName(source, otherSources);

    public static void logEventAdsPaidAdmob(string placement, string adformat, string adSource, string adunitId, long vaMicros, long originVaM, string currencyCode) =>
        logEvent("ad_impression", getParamAdrevenue("admob", adSource, adunitId, adformat, vaMicros / AdmobRevenewDivide, currencyCode));

    /// <summary>
    /// Lowering with the invariant culture gives "BANNER" the same label under every device
    /// language.
    /// </summary>
    public static void logEventAdsPaidFb(string placement, string adformat, string adunitId, double rrevenue) =>
        logEvent("ad_impression", getParamAdrevenue("facebook", "facebook", adunitId, adformat.ToLowerInvariant(), rrevenue, "USD"));

    public static void logEventAdsPaidMax(string placement, string adformat, string adSource, string adunitId, double rrevenue, string adUnitIdentifier, string countrycode) =>
        logEvent("ad_impression", getParamAdrevenue("AppLovin", adSource, adunitId, adformat.ToLowerInvariant(), rrevenue, "USD"));

    public static void logEventAdsPaidIron(string placement, string adformat, string adSource, string adunitId, double rrevenue, string countrycode) =>
        logEvent("ad_impression", getParamAdrevenue("ironSource", adSource, adunitId, adformat, rrevenue, "USD"));

    public static Dictionary<string, object> getParamAdrevenue(string adPlatform, string adSource, string adunitId, string adformat, double revenue, string currency) => new()
    {
        ["ad_platform"] = adPlatform,
        ["ad_format"] = adformat,
        ["ad_source"] = adSource,
        ["ad_unit_name"] = adunitId,
        ["value"] = revenue,
        ["currency"] = currency,
    };

    /// <summary>Chooses the revenue threshold of a country's group; all countries share the default one so far.</summary>
    public static void checkGroupTier(string countrycode) { }

    /// <summary>
    /// Returns the name of the first entry whose part occurs anywhere in the source, regardless of
    /// case.
    /// </summary>
    static string ShortName(string? source, (string Part, string Name)[] known)
    {
        if (source == null) return "adsource_null";
        source = source.ToLowerInvariant();
        foreach (var (part, name) in known)
            if (source.Contains(part, StringComparison.Ordinal))
                return name;
        // An unlisted network is still reported, under its own lowered name: "NewNet" gives
        // "newnet".
        return source;
    }
}
