using duzero.sdk;

/// <summary>On a panel: while it is up it shows a rectangle ad or the panel's own native ad, as the games' ad switches say.</summary>
public sealed class ObjectRectNative : Component
{
    /// <summary>Placement of the rectangle ad, with its kind in front.</summary>
    public string place = AdsBase.PLRectDefault;

    /// <summary>Height of the rectangle ad, as a share of the screen.</summary>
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

    // The screen that follows may be up already, with a rectangle of its own.
    protected override void OnDisable()
    {
        if (AdsHelper.Instance.OrNull()?.memPlacementRect == place) AdsHelperWrapper.HideBannerRect();
    }
}
