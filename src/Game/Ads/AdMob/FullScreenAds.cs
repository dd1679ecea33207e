namespace duzero.sdk;

/// <summary>
/// A kind of ad that takes the whole screen. A show that was accepted ends once, with AD_CLOSE or AD_SHOW_FAIL, whatever the
/// plug-in says twice; a rewarded one tells of its reward just before.
/// </summary>
public sealed class FullScreenAds(AdsBase network, string format, OrderedDictionary<string, AdPlacementFull> table, AdEvents events)
    : AdWaterfall<AdPlacementFull>(network, format, table, events)
{
    const float RetryDelay = 1;

    /// <summary>Some networks report the reward only after the ad has closed.</summary>
    const float RewardGrace = 0.5f;

    readonly AdEvents events = events;

    // The ad on the screen and what it has told so far.
    AdPlacementFull? current;
    bool wasShown, isEnding;

    /// <summary>Finds a placement's record, to load it or to show it.</summary>
    public required Func<string, bool, AdPlacementFull?> Find { get; init; }
    public bool PaysReward { get; init; }
    public Action Clicked { get; init; } = static () => { };

    /// <summary>Sees to the next ad after one has ended.</summary>
    public required Action<string> Closed { get; init; }

    public override void Subscribe()
    {
        base.Subscribe();
        events.Showed += OnShowed;
        events.FailedToShow += OnFailedToShow;
        events.Reward += OnReward;
        events.Dismissed += OnDismissed;
    }

    public override void Unsubscribe()
    {
        base.Unsubscribe();
        events.Showed -= OnShowed;
        events.FailedToShow -= OnFailedToShow;
        events.Reward -= OnReward;
        events.Dismissed -= OnDismissed;
    }

    /// <summary>0: nothing loaded, 1: loaded, 2: loaded from a high-priority id.</summary>
    public int Readiness(string placement)
    {
        if (Find(placement, true) is not { isloaded: true } ad) return 0;
        return ad.isAdHigh && ad.adECPM.idxCurrEcpm <= ad.adECPM.idxHighPriority ? 2 : 1;
    }

    /// <summary>Loads a placement; while it is loading, loaded or showing, the request is ignored.</summary>
    public void Load(string placement, AdCallBack? cb)
    {
        if (Find(placement, false) is not { } ad) cb?.Invoke(AD_State.AD_LOAD_FAIL);
        else if (!ad.isloaded && !ad.isLoading && !ad.getShowing()) Begin(ad, placement, cb);
    }

    public override void TryLoad(AdPlacementFull ad)
    {
        if (ad.countLoad < Network.toTryLoad) base.TryLoad(ad);
        else Answer(ad, AD_State.AD_LOAD_FAIL);
    }

    protected override void GiveUp(AdPlacementFull ad)
    {
        var asked = ad.askCount;
        AdsProcessCB.Instance().Enqueue(() =>
        {
            if (ad.askCount != asked || ad.isloaded) return;
            ad.countLoad++;
            TryLoad(ad);
        }, RetryDelay);
    }

    /// <summary>Drops a loaded ad that isn't a high-priority one.</summary>
    public void Drop(string placement, Action<string> drop)
    {
        if (Readiness(placement) != 1) return;
        drop(placement);
        var ad = Find(placement, true)!;
        ad.isAdHigh = ad.isloaded = false;
    }

    /// <summary>Shows a loaded ad, at once when <paramref name="delay"/> is null. False calls nothing.</summary>
    /// <param name="show">Asks the plug-in.</param>
    public bool Show(string placement, float? delay, Func<string, bool> show, AdCallBack? cb, Action? tried = null)
    {
        if (Find(placement, true) is not { isloaded: true } ad || ad.getShowing()) return false;
        ad.countLoad = 0;
        ad.setSetPlacementShow(placement);
        if (delay is not { } seconds) return Start(ad, placement, show, cb);
        ad.setShowing(true);
        AdsProcessCB.Instance().Enqueue(() =>
        {
            if (!Start(ad, placement, show, cb)) cb?.Invoke(AD_State.AD_SHOW_FAIL);
            tried?.Invoke();
        }, seconds);
        return true;
    }

    bool Start(AdPlacementFull ad, string placement, Func<string, bool> show, AdCallBack? cb)
    {
        AdsHelper.onAdShowStart(placement, Format, Mediation, "");
        var accepted = show(ad.placement);
        ad.setShowing(accepted);
        // Used up, or no longer there: either way the next load has to bring a new one.
        ad.isloaded = false;
        if (!accepted) return false;
        ad.cbShow = cb;
        current = ad;
        wasShown = Network.isRewardCom = isEnding = false;
        return true;
    }

    protected override void OnClicked() => Clicked();

    void OnShowed(AdReport report)
    {
        if (current == null || wasShown) return;
        wasShown = true;
        Tell(current.cbShow, AD_State.AD_SHOW);
    }

    void OnReward(AdReport report)
    {
        if (current == null) return;
        Network.isRewardCom = true;
        if (isEnding) Close(current, report);
    }

    void OnFailedToShow(AdReport report)
    {
        if (current is not { } ad || isEnding) return;
        var cb = End(ad, report, wasSeen: false);
        if (PaysReward) Tell(cb, AD_State.AD_REWARD_FAIL);
        Tell(cb, AD_State.AD_SHOW_FAIL);
    }

    void OnDismissed(AdReport report)
    {
        if (current is not { } ad || isEnding) return;
        isEnding = true;
        if (!PaysReward || Network.isRewardCom) Close(ad, report);
        else AdsProcessCB.Instance().Enqueue(() => Close(ad, report), RewardGrace);
    }

    void Close(AdPlacementFull ad, AdReport report)
    {
        if (current != ad || !isEnding) return;
        var reward = Network.isRewardCom ? AD_State.AD_REWARD_OK : AD_State.AD_REWARD_FAIL;
        Network.isRewardCom = false;
        var cb = End(ad, report, wasSeen: true);
        if (PaysReward) Tell(cb, reward);
        Tell(cb, AD_State.AD_CLOSE);
    }

    AdCallBack? End(AdPlacementFull ad, AdReport report, bool wasSeen)
    {
        var cb = ad.cbShow;
        ad.cbShow = null;
        ad.setShowing(false);
        current = null;
        AdsHelper.onAdShowEnd(ad.showPl ?? ad.placement, Format, Mediation, SourceOf(report.Network), report.AdsId, wasSeen, report.Error);
        Closed(ad.placement);
        return cb;
    }

    // Queued, so that the caller hears it after all bookkeeping is done.
    static void Tell(AdCallBack? cb, AD_State state)
    {
        if (cb != null) AdsProcessCB.Instance().Enqueue(() => cb(state));
    }
}
