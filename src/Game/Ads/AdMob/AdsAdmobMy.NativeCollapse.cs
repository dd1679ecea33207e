namespace duzero.sdk;

// Large native ads that replace the banner until the last of them has closed.
public sealed partial class AdsAdmobMy
{
    public override void tryLoadNtCl(AdPlacementNative adpl, AdCallBack? cb) => nativeCollapse.TryLoad(adpl);
    public override void loadNtCl(string placement, AdCallBack? cb) => nativeCollapse.Load(placement, cb);

    public override bool showNtCl(string placement, int pos, int width, float dxCenter, bool isHideBtClose, AdCallBack? cb)
    {
        if (getPlNtCl(placement) is not { } ad) return Refuse(cb);
        // The banner that returns afterwards uses the same width and offset.
        bnClWidth = width;
        bnClDxCenter = dxCenter;
        ad.setSetPlacementShow(placement);
        ad.isloaded = false;
        // Even if the last load failed, the plug-in may still hold an ad from an earlier one.
        var isAccepted = ad.hasLoaded
            && Bridge.showNativeCl(ad.placement, pos, width, dxCenter, isHideBtClose, advhelper.isNtclCloseWhenClick > 0);
        // If the plug-in has no new ad, the previous one stays on the screen.
        ad.isShow |= isAccepted;
        return isAccepted;
    }

    public override void hideNtCl()
    {
        nativeCollapse.HideAll();
        foreach (var ad in dicPLNativeCl.Values) RemoveFromCount(ad);
    }

    void OnNativeCollapseShowed(AdReport report)
    {
        // An ad that was hidden before this callback arrived doesn't replace the banner.
        if (dicPLNativeCl.TryGetValue(report.Placement, out var ad) && ad.isShow)
        {
            if (ad.flagCountShow) advhelper.ntclCountShowing++;
            ad.flagCountShow = false;
            if (advhelper.isShowBanner)
            {
                advhelper.statusShowBannerAfterCloseNtCl = 1;
                advhelper.hideBanner(0, isOnlyBn: true);
            }
        }
        advhelper.onBnClCb(report.Placement, AD_State.AD_SHOW);
    }

    void OnNativeCollapseDismissed(AdReport report)
    {
        if (dicPLNativeCl.TryGetValue(report.Placement, out var ad))
        {
            RemoveFromCount(ad);
            if (advhelper.statusShowBannerAfterCloseNtCl == 1 && advhelper.ntclCountShowing < 1)
            {
                advhelper.ntclCountShowing = 0;
                advhelper.statusShowBannerAfterCloseNtCl = 0;
                advhelper.prebannerwhenCloseNtCl();
                ShowPlainBanner(advhelper.memPlacementBn, advhelper.bnPos);
            }
        }
        advhelper.onBnClCb(report.Placement, AD_State.AD_CLOSE);
    }

    void RemoveFromCount(AdPlacementNative ad)
    {
        if (!ad.flagCountShow) advhelper.ntclCountShowing--;
        ad.flagCountShow = true;
    }
}
