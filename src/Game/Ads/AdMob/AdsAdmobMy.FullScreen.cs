namespace duzero.sdk;

public sealed partial class AdsAdmobMy
{
    const float OpenAdDelay = 0.1f;

    public override void tryLoadOpenAd(AdPlacementFull adpl) => openAd.TryLoad(adpl);
    public override void loadOpenAd(string placement, AdCallBack? cb) => openAd.Load(placement, cb);

    /// <summary>The delay only decides whether the ad comes at once or through the queue.</summary>
    public override bool showOpenAd(string placement, float timeDelay, bool isShow2, bool isDelay, AdCallBack? cb)
    {
        isOpenAd2 = isShow2;
        float? delay = isDelay ? OpenAdDelay : timeDelay > 0 ? 0 : null;
        return openAd.Show(placement, delay, Bridge.showOpenAd, cb, tried: () => SDKManager.Instance?.closeWaitShowFull());
    }

    public override void clearCurrFull(string placement) => full.Drop(placement, Bridge.clearCurrFull);
    public override void tryLoadFull(AdPlacementFull adpl) => full.TryLoad(adpl);
    public override void loadFull(string placement, AdCallBack? cb) => full.Load(placement, cb);
    public override bool showFull(string placement, float timeDelay, bool isShow2, AdCallBack? cb)
    {
        isFull2 = isShow2;
        return full.Show(placement, DelayOf(timeDelay), Bridge.showFull, cb);
    }

    public override void tryLoadFullRwInter(AdPlacementFull adpl) => fullRwInter.TryLoad(adpl);
    public override void loadFullRwInter(string placement, AdCallBack? cb) => fullRwInter.Load(placement, cb);
    public override bool showFullRwInter(string placement, float timeDelay, bool isShow2, AdCallBack? cb)
    {
        isFull2 = isShow2;
        return fullRwInter.Show(placement, DelayOf(timeDelay), Bridge.showFullRwInter, cb);
    }

    public override void tryLoadFullRwRw(AdPlacementFull adpl) => fullRwRw.TryLoad(adpl);
    public override void loadFullRwRw(string placement, AdCallBack? cb) => fullRwRw.Load(placement, cb);
    public override bool showFullRwRw(string placement, float timeDelay, bool isShow2, AdCallBack? cb)
    {
        isFull2 = isShow2;
        return fullRwRw.Show(placement, DelayOf(timeDelay), Bridge.showFullRwRw, cb);
    }

    public override void clearCurrGift(string placement) => gift.Drop(placement, Bridge.clearCurrGift);
    public override void tryloadGift(AdPlacementFull adpl) => gift.TryLoad(adpl);
    public override void loadGift(string placement, AdCallBack? cb) => gift.Load(placement, cb);
    public override bool showGift(string placement, float timeDelay, AdCallBack? cb) => gift.Show(placement, DelayOf(timeDelay), Bridge.showGift, cb);

    public override int getFullLoaded(string placement) => full.Readiness(placement);
    public override int getGiftLoaded(string placement) => gift.Readiness(placement);

    static float? DelayOf(float seconds) => seconds > 0 ? seconds : null;
}
