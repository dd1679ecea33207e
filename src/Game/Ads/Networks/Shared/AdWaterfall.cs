namespace duzero.sdk;

/// <summary>
/// One kind of ad of one network. A load requests a placement's ad unit ids one after another until one succeeds, and calls
/// back once. Every step is reported to the scheduler.
/// </summary>
public abstract class AdWaterfall<T>(AdsBase network, string format, OrderedDictionary<string, T> table, AdEvents? events = null) : IAdKind
    where T : AdPlacementBase
{
    /// <summary>Seconds after which a request that the plug-in doesn't answer counts as failed.</summary>
    protected const float LoadTimeout = 60;

    /// <summary>Asks the plug-in to load an ad, given the placement and the ad unit id.</summary>
    public required Action<string, string> Request { get; init; }

    /// <summary>Whether a text can be an id of this network.</summary>
    public Func<string, bool> IsId { get; init; } = static _ => true;

    public AdMediation Mediation { get; init; } = AdMediation.AdMob;

    /// <summary>Counts a paid impression of a placement, and returns the value to report, if any.</summary>
    public Func<string, AdReport, long?> Count { get; init; } = static (_, report) => report.Value;

    /// <summary>Called with the plug-in's name for the network that served a loaded ad.</summary>
    public Action<string> ServedBy { get; init; } = static _ => { };

    /// <summary>Whether clicks and revenue are reported under the game's current screen instead of the requested placement.</summary>
    public bool ReportsScreen { get; init; }

    /// <summary>Whether remote settings added ids; a load in progress then restarts with them.</summary>
    public bool HasNewIds { get; set; }

    protected AdsBase Network => network;
    protected string Format => format;
    protected OrderedDictionary<string, T> Table => table;

    /// <summary>Handlers for the plug-in's events, by event name.</summary>
    protected virtual (string EventName, Action<AdReport>? Handler)[] Listeners =>
        [("Loaded", OnLoaded), ("LoadFail", OnLoadFail), ("Click", OnClick), (Mediation.RevenueEvent, OnPaid)];

    public void Subscribe()
    {
        foreach (var (eventName, handler) in Listeners) events?.Add(eventName, handler);
    }

    public void Unsubscribe()
    {
        foreach (var (eventName, handler) in Listeners) events?.Remove(eventName, handler);
    }

    /// <summary>Handles an event that doesn't come from a bridge.</summary>
    public void HandleEvent(string eventName, AdReport report) =>
        Array.Find(Listeners, listener => listener.EventName == eventName).Handler?.Invoke(report);

    /// <summary>Starts a load from the first id. A callback that is still pending receives a failure.</summary>
    protected void Begin(T ad, string placement, AdCallBack? cb)
    {
        var previousCallback = ad.cbLoad;
        ad.cbLoad = cb;
        ad.countLoad = 0;
        ad.adECPM.idxCurrEcpm = 0;
        ad.setSetPlacementLoad(placement);
        HasNewIds = false;
        TryLoad(ad);
        AdsBase.Notify(previousCallback, AD_State.AD_LOAD_FAIL);
    }

    /// <summary>Requests the current id, or the next valid one.</summary>
    public virtual void TryLoad(T ad)
    {
        var ids = ad.adECPM;
        if (ids.idxCurrEcpm >= ids.list.Count) ids.idxCurrEcpm = 0;
        var next = network.isEnable ? ids.list.FindIndex(ids.idxCurrEcpm, item => IsId(item.adsId)) : -1;
        ad.isloaded = false;
        ad.isLoading = next >= 0;
        ad.requestCount++;
        if (next < 0)
        {
            GiveUp(ad);
            return;
        }

        ids.idxCurrEcpm = next;
        ad.isAdHigh = ids.idxHighPriority >= next;
        ad.requestedId = ids.list[next].adsId;
        AdsHelper.onAdLoad(ad.loadPl ?? ad.placement, format, ad.requestedId, Mediation.Name);
        var currentRequest = ad.requestCount;
        AdsProcessCB.Instance().Enqueue(() =>
        {
            if (ad.isLoading && ad.requestCount == currentRequest)
                OnLoadFail(new AdReport(ad.placement, ad.requestedId) { Error = "no answer" });
        }, LoadTimeout);
        Request(ad.placement, ad.requestedId);
    }

    /// <summary>Called when no id is left to request.</summary>
    protected abstract void GiveUp(T ad);

    /// <summary>Returns whether a failed load may continue with the id at an index.</summary>
    protected virtual bool CanTry(T ad, int index) => true;

    protected virtual void OnLoaded(AdReport report)
    {
        var source = Mediation.SourceOf(TestAds.StripSuffix(report.Network));
        if (!table.TryGetValue(report.Placement, out var ad)) return;
        AdsHelper.onAdLoadResult(ad.loadPl ?? ad.placement, format, IdOf(report), Mediation.Name, source, loadResult: true);
        ServedBy(report.Network);
        HasNewIds = false;
        ad.isLoading = false;
        ad.isloaded = true;
        ad.countLoad = 0;
        CompleteLoad(ad, AD_State.AD_LOAD_OK);
    }

    protected virtual void OnLoadFail(AdReport report)
    {
        if (!table.TryGetValue(report.Placement, out var ad)) return;
        AdsHelper.onAdLoadResult(ad.loadPl ?? ad.placement, format, IdOf(report), Mediation.Name, "", loadResult: false);
        if (!ad.isLoading || ad.requestedId != IdOf(report)) return;

        ad.isLoading = false;
        var ids = ad.adECPM;
        var next = HasNewIds ? 0 : ids.idxCurrEcpm + 1;
        HasNewIds = false;
        if (next < ids.list.Count && CanTry(ad, next))
        {
            ids.idxCurrEcpm = next;
            TryLoad(ad);
        }
        else
        {
            GiveUp(ad);
        }
    }

    protected static void CompleteLoad(T ad, AD_State state)
    {
        var cb = ad.cbLoad;
        ad.cbLoad = null;
        cb?.Invoke(state);
    }

    // Called on the plug-in's thread.
    void OnClick(AdReport report)
    {
        if (!AdsProcessCB.Exists()) return;
        AdsProcessCB.Instance().Enqueue(() =>
        {
            OnClicked();
            AdsHelper.onAdClick(ReportedPlacement(report), format, Mediation.Name, Mediation.SourceOf(report.Network), IdOf(report));
        });
    }

    protected abstract void OnClicked();

    void OnPaid(AdReport report)
    {
        var placement = ReportedPlacement(report);
        if (Count(placement, report) is not { } value) return;
        var source = Mediation.SourceOf(report.Network);
        Mediation.Post(new(placement, format, source, value, report));
        // Only the main network reports its value as an integer.
        AdsHelper.onAdImpresstion(placement, report.AdsId, format, Mediation.Name, source, value / 1e9f,
            Mediation == AdMediation.AdMob ? report.Value : -1);
    }

    /// <summary>Returns the ad unit id of a report, or the requested one, since some plug-ins don't repeat it.</summary>
    protected string IdOf(AdReport report) =>
        report.AdsId != "" ? report.AdsId : table.GetValueOrDefault(report.Placement)?.requestedId ?? "";

    protected string ReportedPlacement(AdReport report)
    {
        var name = !ReportsScreen && table.TryGetValue(report.Placement, out var ad) ? ad.showPl : SDKManager.Instance?.currPlacement;
        return name is { Length: >= 2 } ? name : report.Placement;
    }
}
