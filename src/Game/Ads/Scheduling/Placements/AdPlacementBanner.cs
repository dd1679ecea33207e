namespace duzero.sdk;

/// <summary>A placement of a plain, collapsible or rectangle banner.</summary>
public sealed class AdPlacementBanner : AdPlacementBase
{
    /// <summary>The scheduler wants it on the screen.</summary>
    public bool isShow;

    /// <summary>It is on the screen.</summary>
    public bool isRealShow;
    public int posBanner;

    /// <summary>The network's banner object.</summary>
    public object? banner;
}
