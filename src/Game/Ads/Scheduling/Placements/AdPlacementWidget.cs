namespace duzero.sdk;

/// <summary>A placement of an ad that is shown beside the game.</summary>
public abstract class AdPlacementWidget : AdPlacementBase
{
    /// <summary>Whether the ad should be on the screen.</summary>
    public bool isShow;

    /// <summary>Whether the ad is actually on the screen.</summary>
    public bool isRealShow;

    /// <summary>Number of an <see cref="AD_BANNER_POS"/>.</summary>
    public int posBanner;
}
