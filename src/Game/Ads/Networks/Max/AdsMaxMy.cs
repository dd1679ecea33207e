using duzero.plugin.Android;

namespace duzero.sdk;

/// <summary>The MAX mediation: app-open ads and full-screen native ads.</summary>
public sealed class AdsMaxMy : AdNetwork, INativeTapRules
{
    const float PlugInStartDelay = 2;

    public AdsMaxMy()
    {
        openAd = new(this, "openad", dicPLOpenAd, AdsMaxMyBridge.OpenAd)
        {
            Mediation = AdMediation.Max,
            Find = (placement, _) => getPlOpenAd(placement),
            Request = (placement, id) => PlugIn.loadOpenAd(placement, id),
            Open = placement => PlugIn.showOpenAd(placement),
            ServedBy = network => fullAdNetwork = network,
            Count = (_, report) => Count(report, isOpenAd2 ? [] : ["show_ads_total_imp", "show_ads_full_imp", "show_ads_full_imp_6_oad"]),
            Closed = onFullClose,
        };
        nativeFull = new(this, "native_full", dicPLNtFull, AdsMaxMyBridge.NativeFull)
        {
            Mediation = AdMediation.Max,
            Find = getPlNtFull,
            Request = (placement, id) => PlugIn.loadNativeFull(placement, id),
            Count = (_, report) => Count(report, isFullNt2 ? [] : ["show_ads_total_imp", "show_ads_full_imp", "show_ads_full_imp_6_nt"]),
            Clicked = () => FIRhelper.logEvent(isFullNt2 ? "show_ads_full2_nt6_click" : "show_ads_full_nt6_click"),
            Closed = onFullClose,
        };
    }

    static AdsMaxMyAndroid PlugIn => AdsMaxMyBridge.PlugIn;
    protected override bool HasPlugIn => AdsMaxMyBridge.HasPlugIn;

    public override string getname() => "adsmaxMy";

    protected override void SetUp()
    {
        PlugIn.setTestDevices(AdIdsConfig.MaxTestDevices);
        AdsProcessCB.Instance().Enqueue(PlugIn.Initialize, PlugInStartDelay);
        SetOnlyPlacement(dicPLOpenAd, PLOpenDefault, nativeId);
        SetOnlyPlacement(dicPLNtFull, PLFullDefault, nativeFullId);
        setCfNtFull(Prefs.GetString(PrefKeys.NativeFullScreenClicks, "30,50,60,2,10"));
        fullAdNetwork = "max";
        giftAdNetwork = "max";
    }

    public override bool showNativeFull(string placement, float timeDelay, int timeNtDl, bool isHideBtClose, bool isShow2, int timeClose,
        bool isAutoCloseWhenClick, AdCallBack? cb)
    {
        isFullNt2 = isShow2;
        return nativeFull!.Show(placement, DelayOf(timeDelay), name => PlugIn.showNativeFull(name, timeClose, timeNtDl), cb);
    }

    public void setCfNtFull(string? scfntfullClick) => NativeTaps.Read(scfntfullClick, [30, 50, 60, 2, 10], PlugIn.setCfNtFull);
}
