namespace duzero.sdk;

/// <summary>The next ad after one has ended.</summary>
public abstract partial class AdsBase
{
    protected const float ReloadDelay = 2;

    /// <summary>For the adapter to call after every end of an interstitial.</summary>
    public void onFullClose(string placement)
    {
        var next = advhelper.isFullLoadWhenClose && placement != PLFullSplash ? placement : PLFullDefault;
        advhelper.After(ReloadDelay, () => advhelper.loadFull4ThisTurn(next, false, advhelper.levelCurr4Full, 0, false, null), unscaled: true);
    }

    /// <summary>For the adapter to call after every end of a rewarded ad.</summary>
    public void onGiftClose(string placement)
    {
        if (!advhelper.isGiftLoadWhenClose) return;
        advhelper.After(ReloadDelay, () => advhelper.loadGift4ThisTurn(placement, advhelper.levelCurr4Gift, null), unscaled: true);
    }
}
