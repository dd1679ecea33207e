namespace duzero.sdk;

/// <summary>Numbers of interstitials and rewarded ads shown so far, stored for analytics reports. Nothing reads them yet.</summary>
public sealed class AnalyticCommonParam
{
    static readonly AnalyticCommonParam instance = new();

    public int countShowAdsFull
    {
        get => Prefs.GetInt("analy_pr_countShowAdsFull");
        set => Prefs.SetInt("analy_pr_countShowAdsFull", value);
    }

    public int countShowAdsGift
    {
        get => Prefs.GetInt("analy_pr_countShowAdsGift");
        set => Prefs.SetInt("analy_pr_countShowAdsGift", value);
    }

    public static AnalyticCommonParam Instance() => instance;
}
