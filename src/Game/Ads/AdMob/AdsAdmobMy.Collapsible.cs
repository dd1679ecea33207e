namespace duzero.sdk;

/// <summary>Banners that unfold into a large ad, and fold again or give way to a plain banner.</summary>
public sealed partial class AdsAdmobMy
{
    /// <summary>What a placement's settings want after an ad was folded.</summary>
    const int ReloadWhenFolded = 1, ReplaceWhenFolded = 2;

    float collapsibleOffset;
    int afterFolding;
    int unfolded;
    bool wasClicked, isCollapsibleUp;

    /// <summary>Seconds until a plain banner takes over are counted from here; negative while nothing counts.</summary>
    float switchClock = -1;

    public override void tryLoadCollapseBanner(AdPlacementBanner adpl) => collapsible.TryLoad(adpl);
    public override void loadCollapseBanner(string placement, AdCallBack? cb) => collapsible.Load(placement, cb, again: true);
    public override bool showCollapseBanner(string placement, int pos, int width, int maxH, float dxCenter, AdCallBack? cb)
    {
        (bnClWidth, collapsibleOffset) = (width, dxCenter);
        afterFolding = advhelper.getCfAdsPlacement(placement, -1)?.flagShow ?? -1;
        return collapsible.Show(placement, pos, ad => Bridge.showBannerCl(ad.placement, pos, width, maxH, (int)advhelper.bnOrien, dxCenter), cb, advhelper.currConfig.timeReloadBanner);
    }

    public override void hideCollapseBanner()
    {
        collapsible.HideAll();
        ForgetFolding();
    }

    public override void destroyCollapseBanner()
    {
        collapsible.DestroyAll();
        Bridge.destroyBannerCl();
        ForgetFolding();
    }

    void OnCollapsibleAppeared()
    {
        isCollapsibleUp = true;
        wasClicked = false;
        switchClock = 0;
    }

    void OnUnfolded(AdReport report)
    {
        advhelper.isBannerClExpand = true;
        if (wasClicked) return;
        unfolded++;
        if (advhelper.currConfig.typeAutoReloadBannerCl == 0) collapsible.Clock = -1;
        FIRhelper.logEvent("show_ads_banner_cletr");
    }

    void OnFolded(AdReport report)
    {
        if (!dicPLCl.TryGetValue(report.Placement, out var ad)) return;
        advhelper.isBannerClExpand = false;
        unfolded = Math.Max(unfolded - 1, 0);
        if (afterFolding == ReloadWhenFolded && advhelper.currConfig.typeAutoReloadBannerCl == 0 && unfolded == 0) collapsible.Clock = 0;
        if (afterFolding == ReplaceWhenFolded) ReplaceCollapsible(ad.showPl ?? ad.placement, ad.posBanner);
    }

    void AdvanceSwitch(int switchTime)
    {
        if (afterFolding != ReplaceWhenFolded || switchClock < 0 || switchTime <= 4 || !isCollapsibleUp) return;
        switchClock += Time.Delta;
        if (switchClock >= switchTime && getPlBanner(advhelper.memPlacementBn, 1) is { } ad) ReplaceCollapsible(advhelper.memPlacementBn, ad.posBanner);
    }

    void ReplaceFailedCollapsible(AdPlacementBanner ad)
    {
        if (isCollapsibleUp) return;
        var isWanted = ad.isShow;
        advhelper.hideBannerCollapse(false);
        if (isWanted) ShowPlainBanner(ad.loadPl ?? ad.placement, ad.posBanner);
    }

    void ReplaceCollapsible(string placement, int position)
    {
        collapsible.Clock = switchClock = -1;
        advhelper.hideBannerCollapse(false);
        ShowPlainBanner(placement, position);
    }

    void ForgetFolding()
    {
        isCollapsibleUp = advhelper.isBannerClExpand = false;
        unfolded = 0;
        switchClock = -1;
    }
}
