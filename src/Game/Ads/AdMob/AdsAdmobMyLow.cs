namespace duzero.sdk;

/// <summary>The main network once more, for interstitials that may pay little: its own placements, its own plug-in object.</summary>
public sealed class AdsAdmobMyLow : AdsBase
{
    readonly FullScreenAds full;

    public AdsAdmobMyLow() => full = new(this, "interstitial", dicPLFull, AdsAdmobMyLowBridge.Events)
    {
        Find = getPlFull,
        Request = (placement, id) => Bridge.loadFull(placement, id),
        IsId = AdsAdmobMy.IsAdMobId,
        Count = (_, report) => AdsAdmobMy.Count(report, isFull2 ? [] : ["show_ads_total_imp", "show_ads_full_imp", "show_ads_full_imp_10"]),
        Closed = onFullClose,
    };

    static AdsAdmobMyLowBridge Bridge => AdsAdmobMyLowBridge.Instance!;

    public override string getname() => "adsmobMyLow";
    public override void InitAds() => isEnable = true;
    public override void AdsAwake() => isEnable = true;

    protected override void OnStart()
    {
        full.Subscribe();
        fullAdNetwork = giftAdNetwork = "admob";
        initIdLow(Prefs.GetString("mem_ad_placement_low", AdIdsConfig.AdmobPlFullImg));
    }

    protected override void OnDestroy() => full.Unsubscribe();

    /// <summary>Takes up a text of placements; loaded ads stay.</summary>
    public void initIdLow(string slid) => new AdTable<AdPlacementFull>(this, dicPLFull, full)
    {
        Title = "full admobmyLow init ids",
        Failure = "full admobmyLow initFull",
        Setting = _ => slid,
        BuiltIn = AdIdsConfig.AdmobPlFullImg,
        Then = isNamed =>
        {
            if (!isNamed(PLFull2Default)) AdTwins.Renew(dicPLFull, PLFullDefault, PLFull2Default);
        },
    }.Build(advhelper.currConfig);

    public override int getFullLoaded(string placement) => full.Readiness(placement);
    public override void clearCurrFull(string placement) => full.Drop(placement, Bridge.clearCurrFull);
    public override void tryLoadFull(AdPlacementFull adpl) => full.TryLoad(adpl);
    public override void loadFull(string placement, AdCallBack? cb) => full.Load(placement, cb);
    public override bool showFull(string placement, float timeDelay, bool isShow2, AdCallBack? cb)
    {
        isFull2 = isShow2;
        return full.Show(placement, timeDelay > 0 ? timeDelay : null, name => Bridge.showFull(name, 0), cb);
    }

    // Nothing else is served.
    public override void tryLoadBanner(AdPlacementBanner adpl) => Refuse(adpl);
    public override void loadBanner(string placement, AdCallBack? cb) => Refuse(cb);
    public override bool showBanner(string placement, int pos, int width, int maxH, AdCallBack? cb, float dxCenter, bool highP) => false;
    public override void hideBanner() { }
    public override void destroyBanner() { }
    public override void clearCurrGift(string placement) { }
    public override void tryloadGift(AdPlacementFull adpl) => Refuse(adpl);
    public override void loadGift(string placement, AdCallBack? cb) => Refuse(cb);
    public override bool showGift(string placement, float timeDelay, AdCallBack? cb) => false;
    public override int getGiftLoaded(string placement) => 0;
}
