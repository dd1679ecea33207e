namespace duzero.sdk;

/// <summary>A placement of an ad that stands beside the game.</summary>
public abstract class AdPlacementWidget : AdPlacementBase
{
    /// <summary>The scheduler wants it on the screen.</summary>
    public bool isShow;

    /// <summary>It is on the screen.</summary>
    public bool isRealShow;
    public int posBanner;
}
