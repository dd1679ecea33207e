/*
 * Runs low-floor interstitials beside the main network. The constructor gives the full-screen
 * logic its plug-in calls, and set-up then fills dicPLFull through initIdLow, which may be called
 * again with another list.
 */
using duzero.plugin.Android;

namespace duzero.sdk;

/// <summary>A second instance of the main network for low-floor interstitials, with its own placements and plug-in object.</summary>
public sealed class AdsAdmobMyLow : AdNetwork
{
    /// <summary>
    /// When isFull2 is set, Count receives an empty list, so such a show is not added to the three
    /// counters named here.
    /// </summary>
    public AdsAdmobMyLow() => full = new(this, "interstitial", dicPLFull, AdsAdmobMyLowBridge.Events)
    {
        Find = getPlFull,
        Request = (placement, id) => PlugIn.loadFull(placement, id),
        Open = placement => PlugIn.showFull(placement, 0),
        Discard = placement => PlugIn.clearCurrFull(placement),
        IsId = AdsAdmobMy.IsAdMobId,
        Count = (_, report) => Count(report, isFull2 ? [] : ["show_ads_total_imp", "show_ads_full_imp", "show_ads_full_imp_10"]),
        Closed = onFullClose,
    };

    static AdsAdmobMyLowAndroid PlugIn => AdsAdmobMyLowBridge.PlugIn;
    protected override bool HasPlugIn => AdsAdmobMyLowBridge.HasPlugIn;

    public override string getname() => "adsmobMyLow";

    protected override void SetUp()
    {
        fullAdNetwork = "admob";
        giftAdNetwork = "admob";
        // The built-in list is used when no list is stored.
        initIdLow(Prefs.GetString(PrefKeys.LowFloorPlacements, AdIdsConfig.AdmobPlFullImg));
    }

    /// <summary>Applies a list of placements. Loaded ads are kept.</summary>
    public void initIdLow(string slid)
    {
        var table = new AdTable<AdPlacementFull>(this, dicPLFull, full)
        {
            Title = "full admobmyLow init ids",
            Failure = "full admobmyLow initFull",
            Setting = _ => slid,
            BuiltIn = AdIdsConfig.AdmobPlFullImg,
            AfterBuild = isNamed =>
            {
                // A list that doesn't name PLFull2Default still gets that placement, based on
                // PLFullDefault; a list that names it keeps its own entry.
                if (!isNamed(PLFull2Default)) AdTwins.CreateOrUpdate(dicPLFull, PLFullDefault, PLFull2Default);
            },
        };
        table.Build(advhelper.currConfig);
    }
}
