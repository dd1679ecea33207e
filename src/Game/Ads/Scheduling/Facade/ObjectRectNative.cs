using Ads;
using duzero.sdk;

/// <summary>Shows a rectangle ad or the panel's own native ad while a panel is open, depending on the games' ad switches.</summary>
public sealed class ObjectRectNative : Component
{
    /// <summary>Placement of the rectangle ad, including the prefix for its kind.</summary>
    public string place = AdsBase.PLRectDefault;

    /// <summary>Distance of the rectangle ad from the bottom, as a fraction of the screen's height.</summary>
    public float DyVer = 0.2f;

    public SceneObject? objNative;

    /// <summary>The panel's window, which moves up for the rectangle.</summary>
    public SceneObject? window;

    protected override void OnEnable()
    {
        var isRectangle = ConfigNewAds.cf_ads.cf_showRectReviveOutOfTime == 1;
        AdSpace.MakeRoom(window, isRectangle);
        if (objNative.Exists()) objNative.ActiveSelf = !isRectangle;
        if (isRectangle) AdsHelperWrapper.ShowAdsRect(place, AD_BANNER_POS.BOTTOM, DyVer);
        else AdsHelperWrapper.HideBannerRect();
    }

    // The next screen may already be open and show its own rectangle ad.
    protected override void OnDisable()
    {
        if (AdsHelper.Instance?.memPlacementRect == place) AdsHelperWrapper.HideBannerRect();
    }
}
