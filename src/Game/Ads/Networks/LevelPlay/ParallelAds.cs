namespace duzero.sdk;

/// <summary>
/// Full-screen ads that load all their ids in parallel and show the first loaded one in the list. A load ends with its first
/// success or its last failure.
/// </summary>
public sealed class ParallelAds(AdsBase network, string format, OrderedDictionary<string, AdPlacementFull> table)
    : FullScreenAds(network, format, table)
{
    /// <summary>Returns the id whose ad is shown next, or null.</summary>
    public static AdECPMItem? FirstLoaded(AdPlacementFull ad) => ad.adECPM.list.Find(id => id.isLoaded);

    public override void Load(string placement, AdCallBack? cb)
    {
        // A loaded ad answers the request, but the other ids are loaded as well.
        if (Find(placement, false) is { isloaded: true } ad) RequestAll(ad);
        base.Load(placement, cb);
    }

    public override void TryLoad(AdPlacementFull ad)
    {
        ad.isLoading = true;
        RequestAll(ad);
        // The SDK still holds an ad that was dropped, so it can be shown.
        ad.isloaded = FirstLoaded(ad) != null;
        if (ad.isloaded || !ad.adECPM.list.Exists(id => id.isLoading)) EndLoad(ad);
    }

    void RequestAll(AdPlacementFull ad)
    {
        if (!Network.isEnable) return;
        foreach (var id in ad.adECPM.list)
        {
            if (id.isLoading || id.isLoaded) continue;
            id.isLoading = true;
            AdsHelper.onAdLoad(ad.loadPl ?? ad.placement, Format, id.adsId, Mediation.Name);
            Request(ad.placement, id.adsId);
            var requestedAd = id.adObject;
            AdsProcessCB.Instance().Enqueue(() =>
            {
                if (id.isLoading && id.adObject == requestedAd) OnLoadFail(new AdReport(ad.placement, id.adsId) { Error = "no answer" });
            }, LoadTimeout);
        }
    }

    protected override void OnLoaded(AdReport report)
    {
        var ad = Table.GetValueOrDefault(report.Placement);
        if (ad == null || !ad.containAdsId(report.AdsId)) return;
        ad.setStateAd4Id(report.AdsId, isloading: false, isloaded: true, report.Network);
        base.OnLoaded(report);
    }

    protected override void OnLoadFail(AdReport report)
    {
        if (Table.GetValueOrDefault(report.Placement) is not { } ad) return;
        AdsHelper.onAdLoadResult(ad.loadPl ?? ad.placement, Format, report.AdsId, Mediation.Name, "", loadResult: false);
        ad.setStateAd4Id(report.AdsId, isloading: false, isloaded: false, "");
        if (ad.isLoading && !ad.adECPM.list.Exists(id => id.isLoading)) EndLoad(ad);
    }

    protected override void UseUp(AdPlacementFull ad)
    {
        FirstLoaded(ad)?.isLoaded = false;
        ad.isloaded = FirstLoaded(ad) != null;
    }

    static void EndLoad(AdPlacementFull ad)
    {
        ad.isLoading = false;
        var cb = ad.cbLoad;
        ad.cbLoad = null;
        AdsBase.Notify(cb, ad.isloaded ? AD_State.AD_LOAD_OK : AD_State.AD_LOAD_FAIL);
    }
}
