namespace duzero.sdk;

/// <summary>Placeholder for the main network without its plug-in. It reads the placements but never has an ad.</summary>
public sealed class AdsAdmob : AbsentNetwork
{
    public override string getname() => "adsmob";

    public override void InitAds()
    {
        initBanners();
        Fill(dicPLFull, "initFull", c => c.adCfPlacementFull, EntriesFor(AdIdsConfig.AdmobPlFullAll, PLFullDefault));
        Fill(dicPLGift, "initgift", c => c.adCfPlacementGift, EntriesFor(AdIdsConfig.AdmobPlGift, PLGiftDefault));
        fullAdNetwork = "admob";
        giftAdNetwork = "admob";
    }

    public override void tryLoadCollapseBanner(AdPlacementBanner adpl) => Refuse(adpl);
    public override void loadCollapseBanner(string placement, AdCallBack? cb) => Refuse(cb);
    public override void tryLoadRectBanner(AdPlacementBanner adpl) => Refuse(adpl);
    public override void loadRectBanner(string placement, AdCallBack? cb) => Refuse(cb);
    public override bool showNative(string placement, AdsNativeObject ad, bool isRefresh, AdCallBack? cb) => Refuse(cb);

    void initBanners()
    {
        if (adsType != 0)
        {
            dicPLRect.Clear();
            SetOnlyPlacement(dicPLBanner, PLFullDefault, bannerId);
            SetOnlyPlacement(dicPLCl, PLFullDefault, bannerCollapseId);
            return;
        }
        if (getPlBanner(advhelper.memPlacementBn, 0) is { isLoading: true })
        {
            Log.Info("mysdk: ads admob0 bn initBanner waitReinitBanner isprocessing");
            return;
        }
        var config = advhelper.currConfig;
        Fill(dicPLBanner, "bn adCfPlacementBanner", c => c.adCfPlacementBanner,
            config.adCfPlacementBanner == "" ? "" : EntriesFor(AdIdsConfig.AdmobPlBanner, PLBnDefault));
        Fill(dicPLCl, "cl adCfPlacementCollapse", c => c.adCfPlacementCollapse,
            config.adCfPlacementCollapse == "" ? "" : EntriesFor(AdIdsConfig.AdmobPlCl, PLClDefault));
        Fill(dicPLRect, "rect adCfPlacementRect", c => c.adCfPlacementRect, config.adCfPlacementRect == "" ? "" : AdIdsConfig.AdmobPlRect);
    }

    void Fill<T>(OrderedDictionary<string, T> records, string title, Func<ObjectAdsCf, string> setting, string builtIn)
        where T : AdPlacementBase, new()
    {
        records.Clear();
        new AdTable<T>(this, records, ads: null)
        {
            Title = $"admob{adsType} {title}",
            Failure = "admob " + title,
            Setting = setting,
            BuiltIn = builtIn,
        }.Build(advhelper.currConfig);
    }

    /// <summary>Returns the entries of a built-in list that name a placement.</summary>
    static string EntriesFor(string entries, string placement) =>
        string.Join('#', entries.Split('#').Where(entry => entry.Contains(placement, StringComparison.Ordinal)));
}
