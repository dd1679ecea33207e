namespace duzero.sdk;

/// <summary>
/// Base of the ad networks. Each sets up the kinds of ads that it serves in its constructor; requests for any other kind are
/// refused. A network whose plug-in is missing is disabled when it starts, so that the scheduler skips it.
/// </summary>
public abstract class AdNetwork : AdsBase
{
    const float OpenAdDelay = 0.1f;

    protected FullScreenAds? openAd, nativeFull, nativeIcFull, full, gift;
    protected BannerAds<AdPlacementBanner>? banner;

    /// <summary>Whether the scheduler has yet to start the network.</summary>
    bool isdoinit = true;

    /// <summary>Whether the phone has the network's plug-in.</summary>
    protected abstract bool HasPlugIn { get; }

    protected virtual IAdKind?[] Kinds => [openAd, nativeFull, nativeIcFull, full, gift, banner];

    /// <summary>Builds the placements and initialises the plug-in. Called once.</summary>
    protected abstract void SetUp();

    // Only InitAds looks for the plug-in, so that the first frame doesn't have to wait for it.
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

    /// <summary>Shows an app-open ad. The delay only decides whether it shows immediately or through the queue.</summary>
    public override bool showOpenAd(string placement, float timeDelay, bool isShow2, bool isDelay, AdCallBack? cb)
    {
        isOpenAd2 = isShow2;
        float? delay = timeDelay > 0 ? 0 : null;
        if (isDelay) delay = OpenAdDelay;
        return openAd?.Show(placement, delay, cb, afterAttempt: () => SDKManager.Instance?.closeWaitShowFull()) ?? false;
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
    public override bool showGift(string placement, float timeDelay, AdCallBack? cb) =>
        gift?.Show(placement, DelayOf(timeDelay), cb) ?? false;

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

    public override bool showBanner(string placement, int pos, int width, int maxH, AdCallBack? cb, float dxCenter, bool highP) =>
        Refuse(cb);
    public override void hideBanner() => banner?.HideAll();
    public override void destroyBanner() => banner?.DestroyAll();

    /// <summary>Logs the events of an impression and returns its value.</summary>
    protected static long Count(AdReport report, params ReadOnlySpan<string> events)
    {
        foreach (var name in events) FIRhelper.logEvent(name);
        return report.Value;
    }

    /// <summary>Converts a delay for <see cref="FullScreenAds"/>, where null shows the ad immediately.</summary>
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
