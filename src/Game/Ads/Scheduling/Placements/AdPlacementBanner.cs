namespace duzero.sdk;

/// <summary>A placement of a plain, collapsible or rectangle banner.</summary>
public sealed class AdPlacementBanner : AdPlacementWidget
{
    /// <summary>The network's banner object.</summary>
    public object? banner;
}
