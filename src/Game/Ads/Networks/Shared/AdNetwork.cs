namespace duzero.sdk;

/// <summary>
/// What the networks share: each sets up the kinds of ads that it serves in its constructor, and what it doesn't serve is refused.
/// One without its plug-in is never enabled, so the scheduler passes over it.
/// </summary>
public abstract class AdNetwork : AdsBase
{
    const float OpenAdDelay = 0.1f;

    protected FullScreenAds? openAd, nativeFull, nativeIcFull, full, gift;
    protected BannerAds<AdPlacementBanner>? banner;

    /// <summary>The scheduler hasn't started it yet.</summary>
    bool isdoinit = true;

    /// <summary>Whether there is anything behind it.</summary>
    protected abstract bool HasPlugIn { get; }

    protected virtual IAdKind?[] Kinds => [openAd, nativeFull, nativeIcFull, full, gift, banner];

    /// <summary>Builds the placements and wakes the plug-in, once.</summary>
    protected abstract void SetUp();

    // Whether it has a plug-in is found out when it starts; the game's first picture doesn't wait for that.
    public override void AdsAwake() => isEnable = true;

    protected override void OnDestroy()
    {
        foreach (var kind in Kinds) kind?.Unsubscribe();
    }

    public override void InitAds()
    {
        isEnable = HasPlugIn;
        if (!isdoinit) return;
        isdoinit = false;
        foreach (var kind in Kinds) kind?.Subscribe();
        SetUp();
    }

    public override void tryLoadOpenAd(AdPlacementFull adpl) => TryLoad(openAd, adpl);
    public override void loadOpenAd(string placement, AdCallBack? cb) => Load(openAd, placement, cb);

    /// <summary>The delay only decides whether the ad comes at once or through the queue.</summary>
    public override bool showOpenAd(string placement, float timeDelay, bool isShow2, bool isDelay, AdCallBack? cb)
    {
        isOpenAd2 = isShow2;
        float? delay = isDelay ? OpenAdDelay : timeDelay > 0 ? 0 : null;
        return openAd?.Show(placement, delay, cb, tried: () => SDKManager.Instance.OrNull()?.closeWaitShowFull()) ?? false;
    }

    public override void tryLoadNativeFull(AdPlacementFull adpl) => TryLoad(nativeFull, adpl);
    public override void loadNativeFull(string placement, AdCallBack? cb) => Load(nativeFull, placement, cb);
    public override void tryLoadNativeIcFull(AdPlacementFull adpl) => TryLoad(nativeIcFull, adpl);
    public override void loadNativeIcFull(string placement, AdCallBack? cb) => Load(nativeIcFull, placement, cb);

    public override int getFullLoaded(string placement) => full?.Readiness(placement) ?? 0;
    public override void clearCurrFull(string placement) => full?.Drop(placement);
    public override void tryLoadFull(AdPlacementFull adpl) => TryLoad(full, adpl);
    public override void loadFull(string placement, AdCallBack? cb) => Load(full, placement, cb);
    public override bool showFull(string placement, float timeDelay, bool isShow2, AdCallBack? cb)
    {
        isFull2 = isShow2;
        return full?.Show(placement, DelayOf(timeDelay), cb) ?? false;
    }

    public override int getGiftLoaded(string placement) => gift?.Readiness(placement) ?? 0;
    public override void clearCurrGift(string placement) => gift?.Drop(placement);
    public override void tryloadGift(AdPlacementFull adpl) => TryLoad(gift, adpl);
    public override void loadGift(string placement, AdCallBack? cb) => Load(gift, placement, cb);
    public override bool showGift(string placement, float timeDelay, AdCallBack? cb) => gift?.Show(placement, DelayOf(timeDelay), cb) ?? false;

    public override void tryLoadBanner(AdPlacementBanner adpl)
    {
        if (banner == null) Refuse(adpl);
        else banner.TryLoad(adpl);
    }

    public override void loadBanner(string placement, AdCallBack? cb)
    {
        if (banner == null) Refuse(cb);
        else banner.Load(placement, cb);
    }

    public override bool showBanner(string placement, int pos, int width, int maxH, AdCallBack? cb, float dxCenter, bool highP) => Refuse(cb);
    public override void hideBanner() => banner?.HideAll();
    public override void destroyBanner() => banner?.DestroyAll();

    /// <summary>Counts an impression; gives its value.</summary>
    protected static long Count(AdReport report, params ReadOnlySpan<string> events)
    {
        foreach (var name in events) FIRhelper.logEvent(name);
        return report.Value;
    }

    /// <summary>Null shows at once.</summary>
    protected static float? DelayOf(float seconds) => seconds > 0 ? seconds : null;

    static void TryLoad(FullScreenAds? ads, AdPlacementFull adpl)
    {
        if (ads == null) Refuse(adpl);
        else ads.TryLoad(adpl);
    }

    static void Load(FullScreenAds? ads, string placement, AdCallBack? cb)
    {
        if (ads == null) Refuse(cb);
        else ads.Load(placement, cb);
    }
}
