namespace duzero.sdk;

/// <summary>
/// Fills a frame with a native ad. The networks don't serve any yet, so it advertises the publisher's other games in rotation;
/// if there are none, the frame stays hidden.
/// </summary>
public sealed class AdsNativeWrapper : Component
{
    const int MinRefreshTime = 20, MinRefreshTimeWhenEnable = 15;

    public required E_PlacementNative placement;
    public required AdsNativeObject adNativeObject;
    public MyAdNativeOrient AdOrientation = MyAdNativeOrient.Horizontal;

    /// <summary>Show flag of a placement without settings.</summary>
    public int defaultShow = 1;

    /// <summary>Ads with the same number, from 1 on, share a layer; any other ad has its own.</summary>
    public int layerObject = -1;
    public int timeRefresh = 45;

    /// <summary>Age in seconds up to which a network's ad is kept when the frame is shown again.</summary>
    public int timeRefreshWhenEnable = 60;
    public int timeDelayShow;
    public bool stillShowWhenRmAd = true;

    bool isStart;

    /// <summary>Whether the frame shows a network's ad.</summary>
    bool isLoaed;

    /// <summary>Whether the frame shows one of the publisher's games.</summary>
    bool isShowDuZero;
    long tLoadAd;
    float tCount4CheckRefresh;

    bool IsOff =>
        (AdsHelper.isRemoveAds(0) && !stillShowWhenRmAd)
        || AdsHelper.Instance?.getCfAdsPlacement(placement.ToString(), defaultShow) is { flagShow: 0 };

    protected override void OnEnable()
    {
        LayerNativeOb.checkAddLayer(this);
        AdsHelper.CBRemoveAds += showAds;
        if (isStart && !(isLoaed && IsYoungerThan(Math.Max(timeRefreshWhenEnable, MinRefreshTimeWhenEnable)))) getAd();
        showAds();
    }

    protected override void OnStart()
    {
        isStart = true;
        checkShowStart();
    }

    void checkShowStart()
    {
        if (timeDelayShow < 1) getAd();
        else After(timeDelayShow, getAd);
    }

    protected override void OnFrame()
    {
        if (!isLoaed && !isShowDuZero) return;
        tCount4CheckRefresh += Time.Delta;
        if (tCount4CheckRefresh < 1) return;
        tCount4CheckRefresh = 0;
        if (IsYoungerThan(Math.Max(timeRefresh, MinRefreshTime))) return;
        if (isShowDuZero) getPromo();
        else getAd();
    }

    protected override void OnDisable()
    {
        LayerNativeOb.checkRemoveLayer(this);
        AdsHelper.CBRemoveAds -= showAds;
    }

    protected override void OnDestroy() => AdsHelper.Instance?.freeNative(adNativeObject);

    bool IsYoungerThan(int seconds) => SdkUtil.SteadyMilis() - tLoadAd < seconds * 1000L;

    void getAd()
    {
        if (isLoaed) tLoadAd = SdkUtil.SteadyMilis();
        if (IsOff || (!isLoaed && !isShowDuZero)) getPromo();
        AdsHelper.Instance?.showNative(placement.ToString(), adNativeObject, isLoaed, stillShowWhenRmAd, OnAdState, defaultShow);
    }

    void OnAdState(AD_State state)
    {
        if (IsDestroyed) return;
        if (state == AD_State.AD_LOAD_FAIL && !isLoaed) getPromo();
        if (state != AD_State.AD_LOAD_OK) return;
        tLoadAd = SdkUtil.SteadyMilis();
        isLoaed = true;
        isShowDuZero = false;
        adNativeObject.switchAdType(0);
        showAds();
    }

    void showAds() => adNativeObject.Owner.ActiveSelf = !IsOff && (isLoaed || isShowDuZero);

    void getPromo()
    {
        tLoadAd = SdkUtil.SteadyMilis();
        if (IsOff)
        {
            isShowDuZero = false;
            adNativeObject.Owner.ActiveSelf = false;
        }
        else if (FIRhelper.Instance?.getGame4Native(AdOrientation) is { } game)
        {
            loadAndShowPromo(game);
        }
    }

    void loadAndShowPromo(PromoGameOb game)
    {
        if (AdOrientation == MyAdNativeOrient.Horizontal) ImageLoader.loadImageTexture(game.imgH, 556, 256, OnLoaded);
        else ImageLoader.loadImageTexture(game.imgV, 256, 292, OnLoaded);

        void OnLoaded(Sprite? content) => downicGame(game, content);
    }

    /// <summary>Loads the game's icon after its image, if the frame has room for one.</summary>
    void downicGame(PromoGameOb game, Sprite? content)
    {
        if (IsDestroyed || content == null) return;
        if (adNativeObject.isActiveIcon) ImageLoader.loadImageTexture(game.getImg(0), 100, 100, icon => pushPromoGame(game, icon, content));
        else pushPromoGame(game, null, content);
    }

    /// <summary>Shows a game whose images have loaded.</summary>
    public void pushPromoGame(PromoGameOb game, Sprite? icon, Sprite content)
    {
        if (IsDestroyed || IsOff || isLoaed) return;
        tLoadAd = SdkUtil.SteadyMilis();
        isShowDuZero = true;
        adNativeObject.pushPromoToNative(game, icon, content);
        adNativeObject.switchAdType(1);
    }
}
