namespace duzero.sdk;

/// <summary>
/// The main ad network. It offers thirteen kinds of ads, each a record of its own (see the constructor); two routines,
/// <see cref="FullScreenAds"/> and <see cref="BannerAds{T}"/>, serve them all.
/// </summary>
public sealed partial class AdsAdmobMy : AdsBase, INativeTapRules
{
    /// <summary>The tables are still to be built.</summary>
    bool isdoinit = true;

    static AdsAdmobMyBridge Bridge => AdsAdmobMyBridge.Instance!;

    public override string getname() => "adsmobMy";

    public override void AdsAwake() => isEnable = true;

    protected override void OnStart()
    {
        foreach (var kind in kinds) kind.Subscribe();
        InitAds();
    }

    protected override void OnDestroy()
    {
        foreach (var kind in kinds) kind.Unsubscribe();
    }

    public override void InitAds()
    {
        isEnable = true;
        if (!isdoinit) return;
        isdoinit = false;
        Bridge.setLog(SdkUtil.isLog());
        targetTing(Prefs.GetString("cf_admob_targeting", "0,0,3"));
        foreach (var table in tables)
        {
            table.Clear();
            table.Build(advhelper.currConfig);
        }
        fullAdNetwork = fullRwInterAdNetwork = fullRwRwAdNetwork = giftAdNetwork = "admob";
    }
}
