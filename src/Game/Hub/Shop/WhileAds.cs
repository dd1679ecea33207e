using duzero.sdk;

/// <summary>Shows an offer only until ads are removed.</summary>
public sealed class WhileAds : Component
{
    public SceneObject offer = null!;

    protected override void OnEnable()
    {
        AdsHelper.CBRemoveAds += Look;
        Look();
    }

    protected override void OnDisable() => AdsHelper.CBRemoveAds -= Look;

    void Look() => offer.ActiveSelf = !AdsHelper.isRemoveAds(0);
}
