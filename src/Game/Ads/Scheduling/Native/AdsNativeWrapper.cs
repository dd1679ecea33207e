namespace duzero.sdk;

/// <summary>
/// Fills a frame of a screen with a native ad. The networks deliver none so far, so it advertises the maker's other games
/// and changes them from time to time; without any the frame stays away.
/// </summary>
public sealed class AdsNativeWrapper : Component
{
    const int ShortestRefresh = 20;

    // Set by the layout
    public E_PlacementNative placement;
    public AdsNativeObject adNativeObject = null!;
    public MyAdNativeOrient AdOrientation = MyAdNativeOrient.Horizontal;

    /// <summary>Show flag of a placement without settings.</summary>
    public int defaultShow = 1;

    /// <summary>Ads of one number from 1 on lie on one layer; the others each on their own.</summary>
    public int layerObject = -1;
    public int timeRefresh = 45;
    public int timeDelayShow;
    public bool stillShowWhenRmAd = true;

    bool isStart;
    bool isShowDuZero;
    long tLoadAd;
    float tCount4CheckRefresh;

    protected override void OnEnable()
    {
        LayerNativeOb.Add(this);
        if (isStart) getAd();
        else adNativeObject.Owner.ActiveSelf = false;
    }

    protected override void OnStart()
    {
        isStart = true;
        if (timeDelayShow < 1) getAd();
        else After(timeDelayShow, getAd);
    }

    protected override void OnFrame()
    {
        if (!isShowDuZero) return;
        tCount4CheckRefresh += Time.Delta;
        if (tCount4CheckRefresh < 1) return;
        tCount4CheckRefresh = 0;
        if (GameHelper.CurrentTimeMilisReal() - tLoadAd >= Math.Max(timeRefresh, ShortestRefresh) * 1000L) getPromo();
    }

    protected override void OnDisable() => LayerNativeOb.Remove(this);

    void getAd()
    {
        AdsHelper.Instance.OrNull()?.showNative(placement.ToString(), adNativeObject, false, stillShowWhenRmAd, null, defaultShow);
        if (!isShowDuZero || IsOff) getPromo();
    }

    bool IsOff =>
        (AdsHelper.isRemoveAds(0) && !stillShowWhenRmAd)
        || AdsHelper.Instance.OrNull()?.getCfAdsPlacement(placement.ToString(), defaultShow) is { flagShow: 0 };

    void getPromo()
    {
        tLoadAd = GameHelper.CurrentTimeMilisReal();
        if (IsOff) adNativeObject.Owner.ActiveSelf = isShowDuZero = false;
        else if (FIRhelper.Instance.OrNull()?.getGame4Native(AdOrientation) is { } game) LoadPicture(game);
    }

    void LoadPicture(PromoGameOb game)
    {
        if (AdOrientation == MyAdNativeOrient.Horizontal) ImageLoader.loadImageTexture(game.imgH, 556, 256, Loaded);
        else ImageLoader.loadImageTexture(game.imgV, 256, 292, Loaded);

        void Loaded(Sprite? picture)
        {
            if (IsDestroyed || picture == null) return;
            if (adNativeObject.isActiveIcon) ImageLoader.loadImageTexture(game.getImg(0), 100, 100, icon => pushPromoGame(game, icon, picture));
            else pushPromoGame(game, null, picture);
        }
    }

    /// <summary>Shows a game whose pictures are there.</summary>
    public void pushPromoGame(PromoGameOb game, Sprite? icon, Sprite content)
    {
        if (IsDestroyed || IsOff) return;
        tLoadAd = GameHelper.CurrentTimeMilisReal();
        isShowDuZero = true;
        adNativeObject.pushPromoToNative(game, icon, content);
    }
}
