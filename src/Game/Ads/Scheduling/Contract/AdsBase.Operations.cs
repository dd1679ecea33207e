namespace duzero.sdk;

/// <summary>The operations of a network. The defaults are for kinds of ads that it doesn't serve.</summary>
public abstract partial class AdsBase
{
    public abstract string getname();

    public virtual void tryLoadOpenAd(AdPlacementFull adpl) { }
    public virtual void loadOpenAd(string placement, AdCallBack? cb) => Refuse(cb);
    public virtual bool showOpenAd(string placement, float timeDelay, bool isShow2, bool isDelay, AdCallBack? cb) => false;

    public abstract void tryLoadBanner(AdPlacementBanner adpl);
    public abstract void loadBanner(string placement, AdCallBack? cb);
    public abstract bool showBanner(string placement, int pos, int width, int maxH, AdCallBack? cb, float dxCenter, bool highP);
    public abstract void hideBanner();
    public abstract void destroyBanner();

    public virtual void tryLoadCollapseBanner(AdPlacementBanner adpl) { }
    public virtual void loadCollapseBanner(string placement, AdCallBack? cb) { }
    public virtual bool showCollapseBanner(string placement, int pos, int width, int maxH, float dxCenter, AdCallBack? cb) => Refuse(cb);
    public virtual void hideCollapseBanner() { }
    public virtual void destroyCollapseBanner() { }

    public virtual void tryLoadRectBanner(AdPlacementBanner adpl) { }
    public virtual void loadRectBanner(string placement, AdCallBack? cb) { }
    public virtual bool showRectBanner(string placement, int pos, float width, int maxH, float dxCenter, float dyVertical,
        AdCallBack? cb) =>
        Refuse(cb);
    public virtual void hideRectBanner() { }
    public virtual void destroyRectBanner() { }

    public virtual void tryLoadBnNt(AdPlacementNative adpl) { }
    public virtual bool showBnNt(string placement, int pos, int width, int maxH, AdCallBack? cb, float dxCenter) => false;
    public virtual void loadBnNt(string placement, AdCallBack? cb) { }
    public virtual void hideBnNt() { }
    public virtual void destroyBnNt() { }

    public virtual void tryLoadRectNt(AdPlacementNative adpl) { }
    public virtual bool showRectNt(string placement, int pos, int orien, float width, float height, float dx, float dy, AdCallBack? cb) =>
        false;
    public virtual void loadRectNt(string placement, AdCallBack? cb) { }
    public virtual void hideRectNt() { }

    public virtual void tryLoadNative(AdPlacementNative adpl, int idxId, AdsNativeObject ad, AdCallBack? cb) { }
    public virtual void loadNative(string placement, AdsNativeObject ad, AdCallBack? cb) { }
    public virtual bool showNative(string placement, AdsNativeObject ad, bool isRefresh, AdCallBack? cb) => false;
    public virtual void freeNative(AdsNativeObject adsNative) { }
    public virtual void freeAllNative() { }

    public virtual void tryLoadNtCl(AdPlacementNative adpl, AdCallBack? cb) { }
    public virtual void loadNtCl(string placement, AdCallBack? cb) { }
    public virtual bool showNtCl(string placement, int pos, int width, float dxCenter, bool isHideBtClose, AdCallBack? cb) => false;
    public virtual void hideNtCl() { }

    public virtual void tryLoadNativeFull(AdPlacementFull adpl) { }
    public virtual void loadNativeFull(string placement, AdCallBack? cb) { }
    public virtual bool showNativeFull(string placement, float timeDelay, int timeNtDl, bool isHideBtClose, bool isShow2, int timeClose,
        bool isAutoCloseWhenClick, AdCallBack? cb) =>
        false;

    public virtual void tryLoadNativeIcFull(AdPlacementFull adpl) { }
    public virtual void loadNativeIcFull(string placement, AdCallBack? cb) { }
    public virtual bool showNativeIcFull(string placement, float timeDelay, int timeNtDl, bool isHideBtClose, bool isShow2, int timeClose,
        bool isAutoCloseWhenClick, AdCallBack? cb) =>
        false;

    public virtual string getFullNetName() => fullAdNetwork;

    /// <summary>Drops a loaded interstitial that didn't come from a high-priority id.</summary>
    public abstract void clearCurrFull(string placement);
    public abstract void tryLoadFull(AdPlacementFull adpl);
    public abstract void loadFull(string placement, AdCallBack? cb);
    public abstract bool showFull(string placement, float timeDelay, bool isShow2, AdCallBack? cb);

    public virtual string getFullRwInterNetName() => fullRwInterAdNetwork;
    public virtual void tryLoadFullRwInter(AdPlacementFull adpl) { }
    public virtual void loadFullRwInter(string placement, AdCallBack? cb) { }
    public virtual bool showFullRwInter(string placement, float timeDelay, bool isShow2, AdCallBack? cb) => false;

    public virtual string getFullRwRwNetName() => fullRwRwAdNetwork;
    public virtual void tryLoadFullRwRw(AdPlacementFull adpl) { }
    public virtual void loadFullRwRw(string placement, AdCallBack? cb) { }
    public virtual bool showFullRwRw(string placement, float timeDelay, bool isShow2, AdCallBack? cb) => false;

    public virtual string getGiftNetName() => giftAdNetwork;

    /// <summary>Drops a loaded rewarded ad that didn't come from a high-priority id.</summary>
    public abstract void clearCurrGift(string placement);
    public abstract void tryloadGift(AdPlacementFull adpl);
    public abstract void loadGift(string placement, AdCallBack? cb);
    public abstract bool showGift(string placement, float timeDelay, AdCallBack? cb);

    /// <summary>Builds the placement tables, starts the network and sets <see cref="isEnable"/>.</summary>
    public abstract void InitAds();

    /// <summary>Called at the end of the network's creation.</summary>
    public abstract void AdsAwake();

    // 0: nothing loaded, 1: loaded, 2: loaded from a high-priority id (only by networks that distinguish the two).
    public virtual int getOpenAdLoaded(string placement) => IsLoaded(getPlOpenAd(placement));
    public virtual int getNativeFullLoaded(string placement) => IsLoaded(getPlNtFull(placement, true));
    public virtual int getNativeIcFullLoaded(string placement) => IsLoaded(getPlNtIcFull(placement, true));
    public virtual int getFullLoaded(string placement) => IsLoaded(getPlFull(placement, true));
    public virtual int getFullRwInterLoaded(string placement) => IsLoaded(getPlFullRwInter(placement, true));
    public virtual int getFullRwRwLoaded(string placement) => IsLoaded(getPlFullRwRw(placement, true));
    public virtual int getGiftLoaded(string placement) => IsLoaded(getPlGift(placement));

    static int IsLoaded(AdPlacementFull? adpl) => adpl is { isloaded: true } ? 1 : 0;

    protected static void Refuse(AdPlacementBase adpl)
    {
        var cb = adpl.cbLoad;
        adpl.cbLoad = null;
        Refuse(cb);
    }

    protected static bool Refuse(AdCallBack? cb)
    {
        Notify(cb, AD_State.AD_LOAD_FAIL);
        return false;
    }

    /// <summary>Queues a callback, so that it runs only after the call, when all state is up to date.</summary>
    internal static void Notify(AdCallBack? cb, AD_State state)
    {
        if (cb != null) AdsProcessCB.Instance().Enqueue(() => cb(state));
    }
}
