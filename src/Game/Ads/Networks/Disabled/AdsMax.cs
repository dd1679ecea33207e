namespace duzero.sdk;

/// <summary>Placeholder for a mediation that isn't part of this build. It maps the names of the networks behind it to codes.</summary>
public sealed class AdsMax : AbsentNetwork
{
    const int DefaultCode = 6;

    static readonly (string Part, int Code)[] networks =
    [
        ("Google AdMob", 0), ("Facebook", 1), ("AdColony", 40), ("Chartboost", 41), ("Fyber", 42), ("Google Ad Manager", 43),
        ("InMobis", 44), ("IronSource", 3), ("Mintegral", 45), ("Tapjoy", 46), ("Pangle", 47),
    ];

    public override string getname() => "max";
    public override void InitAds() { }

    /// <summary>Returns the ad unit ids of all its banners, interstitials and rewarded ads.</summary>
    public string[] getAllAdUnitIds() => [.. IdsOf(dicPLBanner.Values), .. IdsOf(dicPLFull.Values), .. IdsOf(dicPLGift.Values)];

    public string getAdUnitIdDisableB2B() => string.Join(',', IdsOf(dicPLFull.Values).Concat(IdsOf(dicPLGift.Values)));

    public int getAdsType(string? adsname)
    {
        foreach (var (part, code) in networks)
        {
            if (adsname != null && adsname.Contains(part, StringComparison.Ordinal))
                return code;
        }
        return DefaultCode;
    }

    static IEnumerable<string> IdsOf(IEnumerable<AdPlacementBase> placements) =>
        placements.SelectMany(p => p.adECPM.list).Select(item => item.adsId);
}
