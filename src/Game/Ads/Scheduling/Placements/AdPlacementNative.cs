namespace duzero.sdk;

/// <summary>A placement of a native ad: a widget inside a screen, a banner, an expanding card or a rectangle.</summary>
public sealed class AdPlacementNative : AdPlacementWidget
{
    public bool hasLoaded;

    /// <summary>True while the ad isn't included in <see cref="AdsHelper.ntclCountShowing"/>.</summary>
    public bool flagCountShow = true;

    public void coppyFrom(AdPlacementNative other)
    {
        placement = other.placement;
        isShow = other.isShow;
        adECPM.coppyIdSFrom(other.adECPM);
    }
}
