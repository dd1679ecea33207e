using duzero.sdk;

namespace Hub;

/// <summary>Shows an offer only until ads are removed.</summary>
public sealed class NoAdsOffer : Component
{
    public required SceneObject offer;

    protected override void OnEnable()
    {
        AdsHelper.CBRemoveAds += Refresh;
        Refresh();
    }

    protected override void OnDisable() => AdsHelper.CBRemoveAds -= Refresh;

    void Refresh() => offer.ActiveSelf = !AdsHelper.isRemoveAds(0);
}
