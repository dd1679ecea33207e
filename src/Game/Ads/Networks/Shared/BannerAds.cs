namespace duzero.sdk;

/// <summary>
/// A kind of ad that is shown beside the game. The plug-in can be asked to show one before any is loaded; it then appears as
/// soon as it loads. A clock runs while an ad is on the screen, and triggers its replacement.
/// </summary>
public sealed class BannerAds<T>(AdsBase network, string format, OrderedDictionary<string, T> table, AdEvents? events = null)
    : AdWaterfall<T>(network, format, table, events) where T : AdPlacementWidget
{
    const float ReloadDelay = 0.1f;

    /// <summary>A shorter reload time disables the clock.</summary>
    const int MinReloadTime = 5;

    public required Func<string, T?> Find { get; init; }
    public required Action Hide { get; init; }

    /// <summary>Called when an ad appears, or when a new one loads while it is on the screen.</summary>
    public Action<T> Appeared { get; init; } = static _ => { };
    public Action<T> Loaded { get; init; } = static _ => { };

    /// <summary>Called when all ids of a placement have failed.</summary>
    public Action<T> Failed { get; init; } = static _ => { };

    /// <summary>Called when the player or the plug-in expands the ad.</summary>
    public Action<AdReport>? Opened { get; init; }

    /// <summary>Called when the player or the plug-in collapses the ad.</summary>
    public Action<AdReport>? Closed { get; init; }
    public Action<AdReport>? FailedToShow { get; init; }
    public Action Clicked { get; init; } = static () => { };

    /// <summary>Whether a load ends after the high-priority ids.</summary>
    public bool OnlyHighPriority { get; set; }

    /// <summary>Seconds for which the current ad has been on the screen; negative while the clock is stopped.</summary>
    public float Clock { get; set; } = -1;

    protected override (string EventName, Action<AdReport>? Handler)[] Listeners =>
        [.. base.Listeners, ("Impresstion", OnImpression), ("Showed", Opened), ("Dismissed", Closed), ("FailedToShow", FailedToShow)];

    static long Now => Time.UtcNow.ToUnixTimeSeconds();

    /// <summary>Loads a placement unless it is already loading or, if <paramref name="reload"/> is false, loaded.</summary>
    public void Load(string placement, AdCallBack? cb, bool reload = false)
    {
        if (Find(placement) is not { } ad)
        {
            AdsBase.Notify(cb, AD_State.AD_LOAD_FAIL);
        }
        else if (ad.isLoading)
        {
            ad.cbLoad += cb;
        }
        else if (reload || !ad.isloaded)
        {
            Clock = -1;
            Begin(ad, placement, cb);
        }
        else
        {
            AdsBase.Notify(cb, AD_State.AD_LOAD_OK);
        }
    }

    /// <summary>Shows a placement, and loads an ad if none is ready. Returns true if an ad is on the screen and none is loading.</summary>
    /// <param name="show">Asks the plug-in to show an ad; returns whether it appears.</param>
    /// <param name="reloadAge">Age in seconds from which a loaded ad is replaced immediately.</param>
    public bool Show(string placement, int position, Func<T, bool> show, AdCallBack? cb, int reloadAge = int.MaxValue)
    {
        if (Find(placement) is not { } ad)
        {
            AdsBase.Notify(cb, AD_State.AD_LOAD_FAIL);
            return false;
        }
        ad.isShow = true;
        ad.posBanner = position;
        ad.setSetPlacementShow(placement);
        ad.isRealShow = show(ad);
        if (ad.isRealShow) Appeared(ad);
        if (ad.isLoading || !ad.isRealShow)
        {
            Load(placement, cb, reload: true);
            return false;
        }
        if (Now - LoadedAt(ad) >= reloadAge) Reload(ad);
        AdsBase.Notify(cb, AD_State.AD_SHOW);
        return true;
    }

    public void HideAll()
    {
        foreach (var ad in Table.Values)
        {
            ad.isShow = false;
            ad.isRealShow = false;
        }
        Hide();
    }

    /// <summary>Hides the ads and marks them as not loaded.</summary>
    public void DestroyAll()
    {
        HideAll();
        foreach (var ad in Table.Values) ad.isloaded = false;
    }

    /// <summary>Advances the clock while a placement is shown, and loads a new ad when it reaches <paramref name="reloadTime"/>.</summary>
    public void Advance(string placement, int reloadTime)
    {
        if (Clock < 0 || reloadTime < MinReloadTime || Find(placement) is not { isRealShow: true } ad) return;
        Clock += Time.Delta;
        if (Clock >= reloadTime) Reload(ad);
    }

    void Reload(T ad)
    {
        ad.isLoading = true;
        Clock = -1;
        Network.After(ReloadDelay, () =>
        {
            ad.countLoad = 0;
            ad.adECPM.idxCurrEcpm = 0;
            TryLoad(ad);
        });
    }

    protected override void OnLoaded(AdReport report)
    {
        if (!Table.TryGetValue(report.Placement, out var ad)) return;
        ad.adECPM.list.Find(item => item.adsId == IdOf(report))?.timeShow = Now;
        if (ad.isShow)
        {
            Clock = 0;
            ad.isRealShow = true;
            Appeared(ad);
        }
        base.OnLoaded(report);
        Loaded(ad);
    }

    protected override void OnClicked()
    {
        SDKManager.Instance?.onClickAd();
        Clicked();
    }

    protected override bool CanTry(T ad, int index) => !OnlyHighPriority || index <= ad.adECPM.idxHighPriority;

    protected override void GiveUp(T ad)
    {
        var ranOut = ad.adECPM.idxCurrEcpm >= ad.adECPM.list.Count - 1;
        ad.adECPM.idxCurrEcpm = 0;
        var currentRequest = ad.requestCount;
        AdsProcessCB.Instance().Enqueue(() =>
        {
            // A newer request reports its own result.
            if (ad.requestCount != currentRequest) return;
            CompleteLoad(ad, AD_State.AD_LOAD_FAIL);
            if (ranOut) Failed(ad);
        });
    }

    // A placement whose ids have changed has to load again, but only once.
    void OnImpression(AdReport report)
    {
        if (!HasNewIds || !Table.TryGetValue(report.Placement, out var ad) || ad.isCheckNewIds) return;
        ad.isloaded = false;
        ad.isCheckNewIds = true;
    }

    static long LoadedAt(T ad) => ad.adECPM.idxCurrEcpm < ad.adECPM.list.Count ? ad.adECPM.list[ad.adECPM.idxCurrEcpm].timeShow : 0;
}
