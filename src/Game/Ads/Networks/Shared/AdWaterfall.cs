namespace duzero.sdk;

/// <summary>
/// One kind of ad of one network. A load asks for a placement's ad unit ids one after another until one delivers, and answers once.
/// The scheduler hears of every step.
/// </summary>
public abstract class AdWaterfall<T>(AdsBase network, string format, OrderedDictionary<string, T> table, AdEvents? events = null) : IAdKind where T : AdPlacementBase
{
    /// <summary>Seconds after which an id that the plug-in says nothing about counts as failed.</summary>
    protected const float LongestLoad = 60;

    /// <summary>Asks the plug-in for a placement and an id.</summary>
    public required Action<string, string> Request { get; init; }

    /// <summary>Whether a text can be an id of this network.</summary>
    public Func<string, bool> IsId { get; init; } = static _ => true;

    public AdMediation Mediation { get; init; } = AdMediation.AdMob;

    /// <summary>Counts a paid impression of a placement; gives the value to report, if any.</summary>
    public Func<string, AdReport, long?> Count { get; init; } = static (_, report) => report.Value;

    /// <summary>Hears which network a loaded ad comes from, as the plug-in names it.</summary>
    public Action<string> ServedBy { get; init; } = static _ => { };

    /// <summary>Clicks and payments are reported under the game's present screen instead of the name that was asked for.</summary>
    public bool ReportsScreen { get; init; }

    /// <summary>Remote settings brought new ids: a walk under way starts again with them.</summary>
    public bool HasNewIds { get; set; }

    protected AdsBase Network => network;
    protected string Format => format;
    protected OrderedDictionary<string, T> Table => table;

    /// <summary>What follows from the plug-in's events.</summary>
    protected virtual (string, Action<AdReport>?)[] Listeners => [("Loaded", OnLoaded), ("LoadFail", OnLoadFail), ("Click", OnClick), (Mediation.EarnsAt, OnEarned)];

    public void Subscribe()
    {
        foreach (var (what, listener) in Listeners) events?.Add(what, listener);
    }

    public void Unsubscribe()
    {
        foreach (var (what, listener) in Listeners) events?.Remove(what, listener);
    }

    /// <summary>For a network that speaks without a bridge.</summary>
    public void Hear(string what, AdReport report) => Array.Find(Listeners, listener => listener.Item1 == what).Item2?.Invoke(report);

    /// <summary>Starts a fresh walk.</summary>
    protected void Begin(T ad, string placement, AdCallBack? cb)
    {
        var unanswered = ad.cbLoad;
        ad.cbLoad = cb;
        ad.countLoad = 0;
        ad.adECPM.idxCurrEcpm = 0;
        ad.setSetPlacementLoad(placement);
        HasNewIds = false;
        TryLoad(ad);
        AdsBase.Tell(unanswered, AD_State.AD_LOAD_FAIL);
    }

    /// <summary>Asks for the present id, or for the next one that can be asked for.</summary>
    public virtual void TryLoad(T ad)
    {
        var ids = ad.adECPM;
        if (ids.idxCurrEcpm >= ids.list.Count) ids.idxCurrEcpm = 0;
        var next = network.isEnable ? ids.list.FindIndex(ids.idxCurrEcpm, item => IsId(item.adsId)) : -1;
        ad.isloaded = false;
        ad.isLoading = next >= 0;
        ad.askCount++;
        if (next < 0)
        {
            GiveUp(ad);
            return;
        }
        ids.idxCurrEcpm = next;
        ad.isAdHigh = ids.idxHighPriority >= next;
        ad.askedId = ids.list[next].adsId;
        AdsHelper.onAdLoad(ad.loadPl ?? ad.placement, format, ad.askedId, Mediation.Name);
        var asked = ad.askCount;
        AdsProcessCB.Instance().Enqueue(() =>
        {
            if (ad.isLoading && ad.askCount == asked) OnLoadFail(new AdReport(ad.placement, ad.askedId) { Error = "no answer" });
        }, LongestLoad);
        Request(ad.placement, ad.askedId);
    }

    /// <summary>No id is left.</summary>
    protected abstract void GiveUp(T ad);

    /// <summary>Whether a walk goes on to an id.</summary>
    protected virtual bool GoesOnTo(T ad, int index) => true;

    protected virtual void OnLoaded(AdReport report)
    {
        var source = Mediation.SourceOf(TestAds.Notice(report.Network));
        if (!table.TryGetValue(report.Placement, out var ad)) return;
        AdsHelper.onAdLoadResult(ad.loadPl ?? ad.placement, format, IdOf(report), Mediation.Name, source, true);
        ServedBy(report.Network);
        HasNewIds = false;
        ad.isLoading = false;
        ad.isloaded = true;
        ad.countLoad = 0;
        Answer(ad, AD_State.AD_LOAD_OK);
    }

    protected virtual void OnLoadFail(AdReport report)
    {
        if (!table.TryGetValue(report.Placement, out var ad)) return;
        AdsHelper.onAdLoadResult(ad.loadPl ?? ad.placement, format, IdOf(report), Mediation.Name, "", false);
        if (!ad.isLoading || ad.askedId != IdOf(report)) return;
        ad.isLoading = false;
        var ids = ad.adECPM;
        var next = HasNewIds ? 0 : ids.idxCurrEcpm + 1;
        HasNewIds = false;
        if (next < ids.list.Count && GoesOnTo(ad, next))
        {
            ids.idxCurrEcpm = next;
            TryLoad(ad);
        }
        else GiveUp(ad);
    }

    protected static void Answer(T ad, AD_State state)
    {
        var cb = ad.cbLoad;
        ad.cbLoad = null;
        cb?.Invoke(state);
    }

    // Clicks come on the plug-in's thread.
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

    void OnEarned(AdReport report)
    {
        var placement = ReportedPlacement(report);
        if (Count(placement, report) is not { } value) return;
        var source = Mediation.SourceOf(report.Network);
        Mediation.Post(new(placement, format, source, value, report));
        // Only the main network tells whole numbers.
        AdsHelper.onAdImpresstion(placement, report.AdsId, format, Mediation.Name, source, value / 1e9f, Mediation == AdMediation.AdMob ? report.Value : -1);
    }

    /// <summary>Some plug-ins don't repeat the id that they were asked for.</summary>
    protected string IdOf(AdReport report) => report.AdsId != "" ? report.AdsId : table.GetValueOrDefault(report.Placement)?.askedId ?? "";

    protected string ReportedPlacement(AdReport report)
    {
        var name = !ReportsScreen && table.TryGetValue(report.Placement, out var ad) ? ad.showPl : SDKManager.Instance?.currPlacement;
        return name is { Length: >= 2 } ? name : report.Placement;
    }
}
