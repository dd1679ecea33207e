namespace duzero.sdk;

/// <summary>How a network is named in reports, and how its revenue is reported.</summary>
/// <param name="SourceOf">Returns the short name of the network that served an ad.</param>
public sealed record AdMediation(string Name, Func<string, string> SourceOf)
{
    const double Billion = 1e9;

    public static readonly AdMediation AdMob = new("admob", FIRhelper.getAdsourceAdmob)
    {
        RevenueEvent = "Paid",
        Post = static e => FIRhelper.logEventAdsPaidAdmob(e.Placement, e.Format, e.Source, e.Report.AdsId, e.Value, e.Report.Value,
            e.Report.Currency),
    };

    public static readonly AdMediation Max = new("applovin", FIRhelper.getAdsourceMax)
    {
        RevenueEvent = "Paid",
        Post = static e => FIRhelper.logEventAdsPaidMax(e.Placement, e.Format, e.Source, e.Report.AdsId, e.Value / Billion, "", ""),
    };

    public static readonly AdMediation Meta = new("facebook", static _ => "facebook")
    {
        RevenueEvent = "Impresstion",
        Post = static e => FIRhelper.logEventAdsPaidFb(e.Placement, e.Format, e.Report.AdsId, e.Value / Billion),
    };

    public static readonly AdMediation LevelPlay = new("iron", FIRhelper.getAdsourceIron);
    public static readonly AdMediation MyTarget = new("mytarget", static _ => "mytarget");
    public static readonly AdMediation Yandex = new("yandex", static _ => "yandex");

    /// <summary>The ad event that counts as revenue; empty if the network doesn't report any, or does so elsewhere.</summary>
    public string RevenueEvent { get; init; } = "";

    /// <summary>Reports revenue to the analytics services.</summary>
    public Action<PaidImpression> Post { get; init; } = static _ => { };
}
