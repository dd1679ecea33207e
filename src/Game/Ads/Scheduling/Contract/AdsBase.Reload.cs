namespace duzero.sdk;

/// <summary>Loads the next ad after one has ended.</summary>
public abstract partial class AdsBase
{
    protected const float ReloadDelay = 2;

    /// <summary>Called by the network whenever an interstitial ends.</summary>
    public void onFullClose(string placement)
    {
        var next = advhelper.isFullLoadWhenClose && placement != PLFullSplash ? placement : PLFullDefault;
        AdsProcessCB.Instance()
            .Enqueue(() => advhelper.loadFull4ThisTurn(next, false, advhelper.levelCurr4Full, 0, false, null), ReloadDelay);
    }

    /// <summary>Called by the network whenever a rewarded ad ends.</summary>
    public void onGiftClose(string placement)
    {
        if (!advhelper.isGiftLoadWhenClose) return;
        AdsProcessCB.Instance().Enqueue(() => advhelper.loadGift4ThisTurn(placement, advhelper.levelCurr4Gift, null), ReloadDelay);
    }
}
