namespace duzero.sdk;

// Native ads: the widget inside screens, the rectangle and the expanding card over the game.
public sealed partial class AdsHelper
{
    readonly List<AdsBase> listStepShowNative = [];

    /// <summary>
    /// Hides the widget if its placement is off. Otherwise the widget shows promotions by itself; <paramref name="cb"/> is never called.
    /// </summary>
    public void showNative(string placement, AdsNativeObject? obAds, bool isRefresh, bool stillShowWhenRmAd, AdCallBack? cb, int dfShow)
    {
        var isOff = (isRemoveAds(0) && !stillShowWhenRmAd) || getCfAdsPlacement(placement.WithPrefix("nt_"), dfShow) is { flagShow: 0 };
        if (isOff && obAds.Exists()) obAds.Owner.ActiveSelf = false;
        else if (!isOff && listStepShowNative.Count == 0) initListNative();
    }

    public void loadNative(string placement, bool stillShowWhenRmAd)
    {
        if ((!isRemoveAds(0) || stillShowWhenRmAd) && listStepShowNative.Count == 0) initListNative();
    }

    public void loadNative4NextShow(string placement, bool stillShowWhenRmAd) => loadNative(placement + "_more", stillShowWhenRmAd);

    public void freeNative(AdsNativeObject ad) { }

    /// <summary>Fills the list of networks for native ads. Only the main one serves them, whatever order the profile gives.</summary>
    void initListNative()
    {
        listStepShowNative.Clear();
        if (listAds.TryGetValue(AdCode.AdMob, out var network)) listStepShowNative.Add(network);
    }

    public void loadRectNt(string placement)
    {
        placement = placement.WithPrefix("rectnt_");
        if (IsRectNtOn(placement) && adsAdmobMy.Exists()) adsAdmobMy.loadRectNt(placement, null);
    }

    public void showRectNt(string placement, int pos, int orien, float width, float height, float dx2, float dy)
    {
        placement = placement.WithPrefix("rectnt_");
        if (IsRectNtOn(placement) && adsAdmobMy.Exists())
            adsAdmobMy.showRectNt(placement, pos, orien, width, height, dx2, dy, null);
    }

    bool IsRectNtOn(string placement) =>
        !isRemoveAds(0) && !isNoAdsTime() && !isDisableAds(3) && getCfAdsPlacement(placement, 1) is not { flagShow: 0 };

    public void hideRectNt()
    {
        if (adsAdmobMy.Exists()) adsAdmobMy.hideRectNt();
    }

    public void hideNtCl()
    {
        if (adsAdmobMy.Exists()) adsAdmobMy.hideNtCl();
    }

    public void loadNativeCl4NextShow(string placement)
    {
        if (adsAdmobMy.Exists()) adsAdmobMy.loadNtCl(CollapseName(placement), null);
    }
}
