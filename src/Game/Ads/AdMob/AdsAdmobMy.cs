namespace duzero.sdk;

/// <summary>
/// The main ad network, AdMob. The constructor sets up its thirteen kinds of ads, all served by <see cref="FullScreenAds"/> and
/// <see cref="BannerAds{T}"/>.
/// </summary>
public sealed partial class AdsAdmobMy : AdNetwork, INativeTapRules
{
    /// <summary>Not directed at children, nobody under the age of consent, and rating 3; see <see cref="targetTing"/>.</summary>
    const string DefaultTargeting = "0,0,3";

    static AdsAdmobMyBridge Bridge => AdsAdmobMyBridge.Instance!;
    protected override bool HasPlugIn => AdsAdmobMyBridge.HasPlugIn;

    public override string getname() => "adsmobMy";

    protected override void SetUp()
    {
        Bridge.setLog(SdkUtil.isLog());
        UpdateTargeting();
        AdPrivacy.Changed += UpdateTargeting;
        foreach (var table in tables)
        {
            table.Clear();
            table.Build(advhelper.currConfig);
        }
        giftAdNetwork = "admob";
        fullRwRwAdNetwork = "admob";
        fullRwInterAdNetwork = "admob";
        fullAdNetwork = "admob";
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        AdPrivacy.Changed -= UpdateTargeting;
    }

    void UpdateTargeting() => targetTing(Prefs.GetString(PrefKeys.AdMobTargeting, DefaultTargeting));
}
