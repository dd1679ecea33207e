namespace duzero.sdk;

// Banners and rectangles at the edge of the screen, and their native counterparts.
public sealed partial class AdsAdmobMy
{
    public override bool showBanner(string placement, int pos, int width, int maxH, AdCallBack? cb, float dxCenter, bool highP)
    {
        bnWidth = width;
        banner!.OnlyHighPriority = highP;
        bannerNative.OnlyHighPriority = highP;
        return banner.Show(placement, pos, ad => Bridge.showBanner(ad.placement, pos, width, maxH, (int)advhelper.bnOrien, dxCenter), cb,
            advhelper.currConfig.timeReloadBanner);
    }

    public override void tryLoadRectBanner(AdPlacementBanner adpl) => rectangle.TryLoad(adpl);
    public override void loadRectBanner(string placement, AdCallBack? cb) => rectangle.Load(placement, cb, reload: true);

    public override bool showRectBanner(string placement, int pos, float width, int maxH, float dxCenter, float dyVertical, AdCallBack? cb)
    {
        bnRectWidth = width;
        return rectangle.Show(placement, pos, ad => Bridge.showBannerRect(ad.placement, pos, width, maxH, dxCenter, dyVertical), cb,
            advhelper.currConfig.timeReloadBanner);
    }

    public override void hideRectBanner() => rectangle.HideAll();
    public override void destroyRectBanner() => rectangle.DestroyAll();

    public override void tryLoadBnNt(AdPlacementNative adpl) => bannerNative.TryLoad(adpl);
    public override void loadBnNt(string placement, AdCallBack? cb) => bannerNative.Load(placement, cb);

    public override bool showBnNt(string placement, int pos, int width, int maxH, AdCallBack? cb, float dxCenter)
    {
        bnWidth = width;
        var refreshTime = Prefs.GetInt(PrefKeys.NativeBannerRefresh, 20);
        return bannerNative.Show(placement, pos,
            ad => Bridge.showBnNt(ad.placement, pos, width, maxH, (int)advhelper.bnOrien, dxCenter, refreshTime), cb);
    }

    public override void hideBnNt() => bannerNative.HideAll();
    public override void destroyBnNt() => bannerNative.HideAll();

    public override void tryLoadRectNt(AdPlacementNative adpl) => rectangleNative.TryLoad(adpl);
    public override void loadRectNt(string placement, AdCallBack? cb) => rectangleNative.Load(placement, cb, reload: true);

    public override bool showRectNt(string placement, int pos, int orien, float width, float height, float dx, float dy, AdCallBack? cb)
    {
        rectntWith = width;
        rectntHeight = height;
        rectntdx = dx;
        rectntdy = dy;
        return rectangleNative.Show(placement, pos, ad => Bridge.showRectNt(ad.placement, pos, orien, width, height, dx, dy), cb);
    }

    public override void hideRectNt() => rectangleNative.HideAll();

    protected override void OnFrame()
    {
        var config = advhelper.currConfig;
        banner!.Advance(advhelper.memPlacementBn, config.timeAutoReloadBanner);
        AdvanceSwitch(config.timeChangeCl2Banner);
        collapsible.Advance(advhelper.memPlacementCl, config.timeAutoReloadBannerCl);
        rectangle.Advance(advhelper.memPlacementRect, config.timeAutoReloadBanner);
    }

    void HideOthers(int code)
    {
        if (advhelper.bnCurrShow == code) advhelper.hideOtherBanner(code);
    }

    /// <summary>Shows a plain banner in place of a collapsible one.</summary>
    void ShowPlainBanner(string placement, AD_BANNER_POS position) =>
        advhelper.showBanner(placement, position, advhelper.bnOrien, 0, bnClWidth, advhelper.bnMaxH, bnClDxCenter, 1, -1);
}
