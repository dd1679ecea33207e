using duzero.sdk;

/// <summary>On a panel: while it is up it shows a rectangle ad or the panel's own native ad, as the games' ad switches say.</summary>
public sealed class ObjectRectNative : Component
{
    const float Height = 0.2f;

    public string place = AdsBase.PLRectDefault;
    public SceneObject? objNative;

    protected override void OnEnable()
    {
        var isRectangle = ConfigNewAds.cf_ads.cf_showRectReviveOutOfTime == 1;
        if (objNative.Exists()) objNative.ActiveSelf = !isRectangle;
        if (isRectangle) AdsHelperWrapper.ShowAdsRect(place, AD_BANNER_POS.BOTTOM, Height);
        else AdsHelperWrapper.HideBannerRect();
    }

    protected override void OnDisable() => AdsHelperWrapper.HideBannerRect();
}
