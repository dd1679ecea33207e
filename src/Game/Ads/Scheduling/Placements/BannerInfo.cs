namespace duzero.sdk;

/// <summary>State of one network's banner.</summary>
public sealed class BannerInfo
{
    public bool isBNLoading;
    public bool isBNloaded;
    public bool isBNShow;
    public bool isBNRealShow;
    public int posBanner;
    public object? banner;
}
