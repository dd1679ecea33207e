using duzero.plugin.Android;

namespace duzero.sdk;

/// <summary>
/// Base of the myTarget and Yandex networks: one banner, one interstitial and one rewarded ad at a time, each loaded from a
/// list of ids in the profile, in descending order of price floor.
/// </summary>
public abstract class FloorNetwork : AdNetwork, IFloorNetwork
{
    /// <summary>A shorter list of ids counts as empty.</summary>
    const int MinStepsLength = 3;

    readonly AdMediation mediation;
    float _membnDxCenter;

    protected FloorNetwork(AdMediation mediation, Func<string, AdEvents> eventsOf, bool staysLoadedWhileShown = false)
    {
        this.mediation = mediation;
        full = new(this, "interstitial", dicPLFull, eventsOf("onInterstitial"))
        {
            Mediation = mediation,
            Find = getPlFull,
            Request = (_, id) => PlugIn.loadFull(id),
            Open = _ => PlugIn.showFull(),
            Discard = _ => PlugIn.clearCurrFull(),
            StaysLoadedWhileShown = staysLoadedWhileShown,
            Closed = onFullClose,
        };
        gift = new(this, "rewarded", dicPLGift, eventsOf("onReward"))
        {
            Mediation = mediation,
            Find = (placement, _) => getPlGift(placement),
            Request = (_, id) => PlugIn.loadGift(id),
            Open = _ => PlugIn.showGift(),
            Discard = _ => PlugIn.clearCurrGift(),
            PaysReward = true,
            StaysLoadedWhileShown = staysLoadedWhileShown,
            Closed = onGiftClose,
        };
        banner = new(this, "banner", dicPLBanner, eventsOf("onBN"))
        {
            Mediation = mediation,
            Find = placement => getPlBanner(placement, 0),
            Request = RequestBanner,
            Hide = () => PlugIn.hideBanner(),
            Appeared = _ =>
            {
                if (advhelper.bnCurrShow == adsType) advhelper.hideOtherBanner(adsType);
            },
            Loaded = OnBannerLoaded,
            Failed = _ => advhelper.onBannerLoadFail(adsType),
            ReportsScreen = true,
        };
    }

    protected abstract FloorPlugIn PlugIn { get; }

    /// <summary>Built-in ids, for a profile without any.</summary>
    protected abstract (string Banner, string Full, string Gift) BuiltIn { get; }

    /// <summary>Returns the profile's list of banner ids.</summary>
    protected abstract ref string BannerSteps(ObjectAdsCf config);

    /// <summary>Returns the profile's list of interstitial ids.</summary>
    protected abstract ref string FullSteps(ObjectAdsCf config);

    /// <summary>Returns the profile's list of ids for rewarded ads.</summary>
    protected abstract ref string GiftSteps(ObjectAdsCf config);

    protected override void SetUp()
    {
        PlugIn.Initialize();
        initBanner();
        initFull();
        initGift();
        fullAdNetwork = mediation.Name;
        giftAdNetwork = mediation.Name;
    }

    public void initBanner() => SetOnlyPlacement(dicPLBanner, PLBnDefault, StepsOr(ref BannerSteps(advhelper.currConfig), BuiltIn.Banner));
    public void initFull() => SetOnlyPlacement(dicPLFull, PLFullDefault, StepsOr(ref FullSteps(advhelper.currConfig), BuiltIn.Full));
    public void initGift() => SetOnlyPlacement(dicPLGift, PLGiftDefault, StepsOr(ref GiftSteps(advhelper.currConfig), BuiltIn.Gift));

    public override bool showBanner(string placement, int pos, int width, int maxH, AdCallBack? cb, float dxCenter, bool highP)
    {
        bnWidth = width;
        _membnDxCenter = dxCenter;
        return banner!.Show(placement, pos, ShowLoadedBanner, cb);
    }

    bool ShowLoadedBanner(AdPlacementBanner ad)
    {
        if (ad.isLoading)
        {
            PlugIn.setBannerPos(ad.posBanner, bnWidth, _membnDxCenter);
            return false;
        }
        if (ad.adECPM.list.Find(id => id.isLoaded) is not { } loaded) return false;
        Display(ad, loaded.adsId);
        return true;
    }

    void RequestBanner(string placement, string id)
    {
        var ad = dicPLBanner[placement];
        Display(ad, id);
        // The plug-in can only load a banner by showing it, so hide it until the game requests it.
        if (!ad.isShow) PlugIn.hideBanner();
        // The plug-in neither reloads an id that it already holds nor sends a callback for it.
        if (ad.adECPM.list.Exists(item => item.adsId == id && item.isLoaded))
            AdsProcessCB.Instance().Enqueue(() => banner!.HandleEvent("Loaded", new AdReport(placement, id)));
    }

    void OnBannerLoaded(AdPlacementBanner ad)
    {
        ad.setStateAd4Id(ad.requestedId, isloading: false, isloaded: true, mediation.Name);
        if (ad.isShow) Display(ad, ad.requestedId);
        advhelper.onBannerLoadOk(adsType);
    }

    void Display(AdPlacementBanner ad, string id) =>
        PlugIn.showBanner(id, ad.posBanner, bnWidth, (int)advhelper.bnOrien, SdkUtil.isiPad(), _membnDxCenter);

    /// <summary>Returns a list of ids from the profile, which is first set to the built-in list if it is empty.</summary>
    static string StepsOr(ref string steps, string builtIn)
    {
        if (steps.Length < MinStepsLength) steps = builtIn;
        return steps;
    }
}
