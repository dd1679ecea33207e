namespace duzero.sdk;

// Rewarded interstitials, and rewarded ads shown as interstitials.
public sealed partial class AdsAdmobMy
{
    public override void tryLoadFullRwInter(AdPlacementFull adpl) => fullRwInter.TryLoad(adpl);
    public override void loadFullRwInter(string placement, AdCallBack? cb) => fullRwInter.Load(placement, cb);

    public override bool showFullRwInter(string placement, float timeDelay, bool isShow2, AdCallBack? cb)
    {
        isFull2 = isShow2;
        return fullRwInter.Show(placement, DelayOf(timeDelay), cb);
    }

    public override void tryLoadFullRwRw(AdPlacementFull adpl) => fullRwRw.TryLoad(adpl);
    public override void loadFullRwRw(string placement, AdCallBack? cb) => fullRwRw.Load(placement, cb);

    public override bool showFullRwRw(string placement, float timeDelay, bool isShow2, AdCallBack? cb)
    {
        isFull2 = isShow2;
        return fullRwRw.Show(placement, DelayOf(timeDelay), cb);
    }
}
