namespace duzero.sdk;

/// <summary>Keeps the place of a network that this build doesn't have: it refuses everything and is never enabled, so the scheduler passes over it.</summary>
public abstract class AbsentNetwork : AdsBase
{
    public override void AdsAwake() { }

    public override void tryLoadBanner(AdPlacementBanner adpl) => Refuse(adpl);
    public override void tryLoadFull(AdPlacementFull adpl) => Refuse(adpl);
    public override void tryloadGift(AdPlacementFull adpl) => Refuse(adpl);
    public override void loadBanner(string placement, AdCallBack? cb) => Refuse(cb);
    public override void loadFull(string placement, AdCallBack? cb) => Refuse(cb);
    public override void loadGift(string placement, AdCallBack? cb) => Refuse(cb);
    public override bool showBanner(string placement, int pos, int width, int maxH, AdCallBack? cb, float dxCenter, bool highP) => Refuse(cb);
    public override bool showGift(string placement, float timeDelay, AdCallBack? cb) => false;
    public override int getFullLoaded(string placement) => 0;
    public override int getGiftLoaded(string placement) => 0;
    public override void clearCurrFull(string placement) { }
    public override void clearCurrGift(string placement) { }
    public override void hideBanner() { }
    public override void destroyBanner() { }

    public override bool showFull(string placement, float timeDelay, bool isShow2, AdCallBack? cb)
    {
        isFull2 = isShow2;
        return false;
    }
}
