namespace duzero.sdk;

// Collapsible banners: they expand into a large ad, then collapse or are replaced by a plain banner.
public sealed partial class AdsAdmobMy
{
    /// <summary>Value of a placement's flagShow: when its ad has collapsed, a new one loads.</summary>
    const int ReloadWhenCollapsed = 1;

    /// <summary>Value of a placement's flagShow: when its ad has collapsed, a plain banner replaces it.</summary>
    const int ReplaceWhenCollapsed = 2;

    /// <summary>With a shorter switch time, no plain banner replaces the ad by itself.</summary>
    const int MinSwitchTime = 5;

    float bnClDxCenter;
    bool isShowingCollapse, wasClicked;

    /// <summary>Number of expanded ads that haven't collapsed yet.</summary>
    int StatusClViewShow;

    /// <summary>The flagShow of the current placement, or -1.</summary>
    int flagChangecl2Nm;

    /// <summary>Seconds counted towards the switch to a plain banner; negative while stopped.</summary>
    float tChangeCl2Nm = -1;

    public override void tryLoadCollapseBanner(AdPlacementBanner adpl) => collapsible.TryLoad(adpl);
    public override void loadCollapseBanner(string placement, AdCallBack? cb) => collapsible.Load(placement, cb, reload: true);

    public override bool showCollapseBanner(string placement, int pos, int width, int maxH, float dxCenter, AdCallBack? cb)
    {
        bnClWidth = width;
        bnClDxCenter = dxCenter;
        tChangeCl2Nm = -1;
        flagChangecl2Nm = advhelper.getCfAdsPlacement(placement, -1)?.flagShow ?? -1;
        return collapsible.Show(placement, pos, ad => Bridge.showBannerCl(ad.placement, pos, width, maxH, (int)advhelper.bnOrien, dxCenter),
            cb, advhelper.currConfig.timeReloadBanner);
    }

    public override void hideCollapseBanner()
    {
        collapsible.HideAll();
        ResetCollapse();
    }

    public override void destroyCollapseBanner()
    {
        collapsible.DestroyAll();
        Bridge.destroyBannerCl();
        ResetCollapse();
    }

    void OnCollapsibleAppeared()
    {
        isShowingCollapse = true;
        wasClicked = false;
        // A reloaded ad doesn't restart the countdown to the plain banner.
        tChangeCl2Nm = Math.Max(tChangeCl2Nm, 0);
    }

    void OnExpanded(AdReport report)
    {
        advhelper.isBannerClExpand = true;
        if (wasClicked) return;
        StatusClViewShow++;
        if (advhelper.currConfig.typeAutoReloadBannerCl == 0) collapsible.Clock = -1;
        FIRhelper.logEvent("show_ads_banner_cletr");
    }

    void OnCollapsed(AdReport report)
    {
        if (!dicPLCl.TryGetValue(report.Placement, out var ad)) return;
        advhelper.isBannerClExpand = false;
        StatusClViewShow = Math.Max(StatusClViewShow - 1, 0);
        if (flagChangecl2Nm == ReloadWhenCollapsed && advhelper.currConfig.typeAutoReloadBannerCl == 0 && StatusClViewShow == 0)
            collapsible.Clock = 0;
        if (flagChangecl2Nm == ReplaceWhenCollapsed) ReplaceCollapsible(ad.showPl ?? ad.placement, ad.posBanner);
    }

    /// <summary>Replaces an ad by a plain banner once it has been on the screen for some seconds.</summary>
    void AdvanceSwitch(int switchTime)
    {
        if (flagChangecl2Nm != ReplaceWhenCollapsed || tChangeCl2Nm < 0 || switchTime < MinSwitchTime || !isShowingCollapse) return;
        tChangeCl2Nm += Time.Delta;
        if (tChangeCl2Nm >= switchTime && getPlBanner(advhelper.memPlacementBn, 1) is { } ad)
            ReplaceCollapsible(advhelper.memPlacementBn, ad.posBanner);
    }

    void ReplaceFailedCollapsible(AdPlacementBanner ad)
    {
        if (isShowingCollapse) return;
        var isRequested = ad.isShow;
        advhelper.hideBannerCollapse(false);
        if (isRequested) ShowPlainBanner(ad.loadPl ?? ad.placement, (AD_BANNER_POS)ad.posBanner);
    }

    void ReplaceCollapsible(string placement, int position)
    {
        collapsible.Clock = -1;
        tChangeCl2Nm = -1;
        advhelper.hideBannerCollapse(false);
        ShowPlainBanner(placement, position == 0 ? AD_BANNER_POS.TOP : AD_BANNER_POS.BOTTOM);
    }

    void ResetCollapse()
    {
        isShowingCollapse = false;
        advhelper.isBannerClExpand = false;
        StatusClViewShow = 0;
        tChangeCl2Nm = -1;
    }
}
