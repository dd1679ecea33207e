namespace duzero.sdk;

/// <summary>How reports name a network, and how its earnings are told.</summary>
/// <param name="SourceOf">The short name for whoever served an ad.</param>
public sealed record AdMediation(string Name, Func<string, string> SourceOf)
{
    const double Billion = 1e9;

    /// <summary>The ads' event that means money; none where a network doesn't say what it pays, or says it elsewhere.</summary>
    public string EarnsAt { get; init; } = "";

    /// <summary>Tells the analytics services.</summary>
    public Action<AdEarning> Post { get; init; } = static _ => { };

    public static readonly AdMediation
        AdMob = new("admob", FIRhelper.getAdsourceAdmob)
        {
            EarnsAt = "Paid",
            Post = static e => FIRhelper.logEventAdsPaidAdmob(e.Placement, e.Format, e.Source, e.Report.AdsId, e.Value, e.Report.Value, e.Report.Currency),
        },
        Max = new("applovin", FIRhelper.getAdsourceMax)
        {
            EarnsAt = "Paid",
            Post = static e => FIRhelper.logEventAdsPaidMax(e.Placement, e.Format, e.Source, e.Report.AdsId, e.Value / Billion, "", ""),
        },
        Meta = new("facebook", static _ => "facebook")
        {
            EarnsAt = "Impresstion",
            Post = static e => FIRhelper.logEventAdsPaidFb(e.Placement, e.Format, e.Report.AdsId, e.Value / Billion),
        },
        LevelPlay = new("iron", FIRhelper.getAdsourceIron),
        MyTarget = new("mytarget", static _ => "mytarget"),
        Yandex = new("yandex", static _ => "yandex");
}
