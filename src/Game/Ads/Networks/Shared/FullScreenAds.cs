namespace duzero.sdk;

/// <summary>
/// A kind of ad that fills the screen. An accepted show ends exactly once, with AD_CLOSE or AD_SHOW_FAIL, even if the plug-in
/// repeats a callback. A rewarded ad reports its reward just before that.
/// </summary>
public class FullScreenAds(AdsBase network, string format, OrderedDictionary<string, AdPlacementFull> table, AdEvents? events = null)
    : AdWaterfall<AdPlacementFull>(network, format, table, events)
{
    const float RetryDelay = 1;

    /// <summary>Asks the plug-in to show a placement; returns false if nothing appears.</summary>
    public Func<string, bool> Open { get; init; } = static _ => false;

    /// <summary>Makes the plug-in discard the ad that it has loaded for a placement.</summary>
    public Action<string> Discard { get; init; } = static _ => { };

    /// <summary>Seconds to wait for a reward that is only reported after the ad has closed.</summary>
    public float RewardGrace { get; init; } = 0.5f;

    /// <summary>Finds a placement's record; the second argument is true to show it, false to load it.</summary>
    public required Func<string, bool, AdPlacementFull?> Find { get; init; }
    public bool PaysReward { get; init; }

    /// <summary>Whether an ad counts as loaded until it has ended.</summary>
    public bool StaysLoadedWhileShown { get; init; }
    public Action Clicked { get; init; } = static () => { };

    /// <summary>Called after an ad has ended, to load the next one.</summary>
    public required Action<string> Closed { get; init; }

    protected override (string EventName, Action<AdReport>? Handler)[] Listeners =>
    [
        .. base.Listeners,
        ("Showed", OnShowed), ("FailedToShow", OnFailedToShow),
        ("Reward", OnReward), ("Dismissed", OnDismissed), ("FinishShow", OnFinishShow),
    ];

    /// <summary>Returns 0 if nothing is loaded, 1 if an ad is, 2 if it comes from a high-priority id.</summary>
    public int Readiness(string placement)
    {
        if (Find(placement, true) is not { isloaded: true } ad) return 0;
        return ad.isAdHigh && ad.adECPM.idxCurrEcpm <= ad.adECPM.idxHighPriority ? 2 : 1;
    }

    /// <summary>Loads a placement unless it is already loaded. Fails while its ad is on the screen.</summary>
    public virtual void Load(string placement, AdCallBack? cb)
    {
        if (Find(placement, false) is not { } ad) AdsBase.Notify(cb, AD_State.AD_LOAD_FAIL);
        else if (ad.isloaded) AdsBase.Notify(cb, AD_State.AD_LOAD_OK);
        else if (ad.isLoading) ad.cbLoad += cb;
        else if (ad.getShowing()) AdsBase.Notify(cb, AD_State.AD_LOAD_FAIL);
        else Begin(ad, placement, cb);
    }

    public override void TryLoad(AdPlacementFull ad)
    {
        if (ad.countLoad < Network.toTryLoad) base.TryLoad(ad);
        else CompleteLoad(ad, AD_State.AD_LOAD_FAIL);
    }

    protected override void GiveUp(AdPlacementFull ad)
    {
        var currentRequest = ad.requestCount;
        AdsProcessCB.Instance().Enqueue(() =>
        {
            if (ad.requestCount != currentRequest || ad.isloaded) return;
            ad.countLoad++;
            TryLoad(ad);
        }, RetryDelay);
    }

    /// <summary>Drops a loaded ad that isn't a high-priority one.</summary>
    public void Drop(string placement)
    {
        if (Readiness(placement) != 1 || Find(placement, true) is not { } ad) return;
        Discard(ad.placement);
        ad.isAdHigh = false;
        ad.isloaded = false;
    }

    public bool Show(string placement, float? delay, AdCallBack? cb, Action? afterAttempt = null) =>
        Show(placement, delay, Open, cb, afterAttempt);

    /// <summary>Shows a loaded ad, immediately if <paramref name="delay"/> is null. If it returns false, no callback follows.</summary>
    /// <param name="show">Asks the plug-in to show a placement.</param>
    public bool Show(string placement, float? delay, Func<string, bool> show, AdCallBack? cb, Action? afterAttempt = null)
    {
        var ad = Find(placement, true);
        if (ad is not { isloaded: true } || ad.getShowing()) return false;
        ad.countLoad = 0;
        ad.setSetPlacementShow(placement);
        if (delay is not { } seconds) return Start(ad, placement, show, cb);
        ad.setShowing(true);
        AdsProcessCB.Instance().Enqueue(() =>
        {
            if (!Start(ad, placement, show, cb)) cb?.Invoke(AD_State.AD_SHOW_FAIL);
            afterAttempt?.Invoke();
        }, seconds);
        return true;
    }

    bool Start(AdPlacementFull ad, string placement, Func<string, bool> show, AdCallBack? cb)
    {
        AdsHelper.onAdShowStart(placement, Format, Mediation.Name, "");
        var accepted = show(ad.placement);
        ad.setShowing(accepted);
        if (!accepted || !StaysLoadedWhileShown) UseUp(ad);
        if (!accepted) return false;
        ad.cbShow = cb ?? (static _ => { });
        ad.isAddCondition = false;
        if (PaysReward) Network.isRewardCom = false;
        return true;
    }

    /// <summary>Marks the ad as used, so that the next load fetches a new one.</summary>
    protected virtual void UseUp(AdPlacementFull ad) => ad.isloaded = false;

    protected override void OnClicked() => Clicked();

    void OnShowed(AdReport report) => Notify(AdOf(report), AD_State.AD_SHOW);

    void OnReward(AdReport report)
    {
        if (AdOf(report) is not { cbShow: not null } ad) return;
        Network.isRewardCom = true;
        if (ad.isAddCondition) Close(ad, report);
    }

    void OnFailedToShow(AdReport report)
    {
        var ad = AdOf(report);
        if (HasEnded(ad)) return;
        if (PaysReward) Notify(ad, AD_State.AD_REWARD_FAIL);
        Notify(ad, AD_State.AD_SHOW_FAIL);
        End(ad, report, wasShown: false);
    }

    void OnDismissed(AdReport report)
    {
        var ad = AdOf(report);
        if (HasEnded(ad)) return;
        ad?.isAddCondition = true;
        if (!PaysReward || Network.isRewardCom) Close(ad, report);
        else AdsProcessCB.Instance().Enqueue(() => Close(ad, report), RewardGrace);
    }

    void OnFinishShow(AdReport report) => Network.advhelper.onCloseFullGift(true);

    void Close(AdPlacementFull? ad, AdReport report)
    {
        if (ad is { isAddCondition: false }) return;
        if (PaysReward) Notify(ad, Network.isRewardCom ? AD_State.AD_REWARD_OK : AD_State.AD_REWARD_FAIL);
        Notify(ad, AD_State.AD_CLOSE);
        End(ad, report, wasShown: true);
        if (PaysReward) Network.isRewardCom = false;
    }

    void End(AdPlacementFull? ad, AdReport report, bool wasShown)
    {
        ad?.cbShow = null;
        ad?.isAddCondition = false;
        ad?.setShowing(false);
        if (StaysLoadedWhileShown && ad != null) UseUp(ad);
        AdsHelper.onAdShowEnd(ReportedPlacement(report), Format, Mediation.Name, Mediation.SourceOf(report.Network), IdOf(report), wasShown,
            wasShown ? "" : report.Error);
        Closed(report.Placement);
    }

    // Returns null if the plug-in reports an unknown placement. The end of the ad is handled even then.
    AdPlacementFull? AdOf(AdReport report) => Table.GetValueOrDefault(report.Placement);

    static bool HasEnded(AdPlacementFull? ad) => ad is { cbShow: null } or { isAddCondition: true };

    static void Notify(AdPlacementFull? ad, AD_State state) => AdsBase.Notify(ad?.cbShow, state);
}
