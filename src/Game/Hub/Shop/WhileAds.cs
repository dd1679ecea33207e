using duzero.sdk;

/// <summary>Shows an offer below it only as long as there are ads to be rid of.</summary>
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
