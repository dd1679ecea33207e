namespace duzero.sdk;

// Names of ad formats and ad networks as used in reports.
public sealed partial class FIRhelper
{
    static readonly string[] formats =
    [
        "banner", "banner_collapse", "banner_rect", "native_full", "interstitial", "rewarded", "native_collapse", "openad",
        "native_rect", "native_full", "native_banner", "rewarded_interstitial", "native_custome",
    ];

    static readonly (string Part, string Name)[] admobSources =
    [
        ("pangle", "pangle"), ("applovin", "applovin"), ("chartboost", "chartboost"), ("facebook", "facebook"), ("fyber", "fyber"),
        ("mytarget", "mytarget"), ("unity", "unity"), ("vungle", "vungle"), ("ironsource", "ironsource"), ("mintegral", "mintegral"),
        ("google ad manager", "gam"), ("admob", "admob"),
    ];

    static readonly (string Part, string Name)[] otherSources =
    [
        ("pangle", "pangle"), ("applovin", "applovin"), ("chartboost", "chartboost"), ("facebook", "facebook"),
        ("fyber", "fyber"), ("dt exchange", "fyber"), ("mytarget", "mytarget"), ("vk ad network", "mytarget"),
        ("unity", "unity"), ("vungle", "vungle"), ("liftoff", "vungle"), ("ironsource", "ironsource"),
        ("mintegral", "mintegral"), ("google ad manager", "gam"), ("admob", "admob"), ("bigo", "bigo"), ("bıgo", "bigo"),
    ];

    public static string getAdformatAdmob(int typeAds) => typeAds >= 0 && typeAds < formats.Length ? formats[typeAds] : $"unknow_{typeAds}";
    public static string getAdsourceAdmob(string? source) => ShortName(source, admobSources);
    public static string getAdsourceMax(string? source) => ShortName(source, otherSources);
    public static string getAdsourceIron(string? source) => ShortName(source, otherSources);

    static string ShortName(string? source, (string Part, string Name)[] sources)
    {
        if (source == null) return "adsource_null";
        source = source.ToLowerInvariant();
        foreach (var (part, name) in sources)
        {
            if (source.Contains(part, StringComparison.Ordinal))
                return name;
        }
        return source;
    }
}
