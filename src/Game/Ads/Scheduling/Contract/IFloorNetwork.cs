namespace duzero.sdk;

/// <summary>A network that takes its ad unit ids from the profile and can take them anew.</summary>
public interface IFloorNetwork
{
    void initBanner();
    void initFull();
    void initGift();
}
