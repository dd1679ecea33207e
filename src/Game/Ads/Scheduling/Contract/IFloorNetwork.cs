namespace duzero.sdk;

/// <summary>A network that reads its ad unit ids from the profile and can reload them.</summary>
public interface IFloorNetwork
{
    void initBanner();
    void initFull();
    void initGift();
}
