namespace duzero.sdk;

/// <summary>A placement of a native kind: widget, banner-native, collapse, rectangle.</summary>
public sealed class AdPlacementNative : AdPlacementWidget
{
    public bool hasLoaded;

    /// <summary>The next appearance of a collapse ad still has to be counted.</summary>
    public bool flagCountShow = true;

    public void coppyFrom(AdPlacementNative other)
    {
        placement = other.placement;
        isShow = other.isShow;
        adECPM.coppyIdSFrom(other.adECPM);
    }
}
