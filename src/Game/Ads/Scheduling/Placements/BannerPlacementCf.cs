namespace duzero.sdk;

/// <summary>Reload settings of a banner placement.</summary>
public sealed class BannerPlacementCf
{
    public int status = 1;
    public int timeAutoReload;
    public int timeChangeCl = 20;
}
