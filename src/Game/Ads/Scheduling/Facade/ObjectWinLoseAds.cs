using Ads;
using duzero.sdk;

/// <summary>
/// Shows ads while a win or lose screen is open: the plain banner with a rectangle ad, or expanding banners followed by the
/// rectangle, depending on the games' ad switches.
/// </summary>
public sealed class ObjectWinLoseAds : Component
{
    const string PlainBanner = "win_lose";
    const float DefaultDistance = 0.2f;

    /// <summary>The screen's window, which moves up for the ads.</summary>
    public SceneObject? window;

    /// <summary>Placement of the first expanding banner, including the prefix for its kind, because events contain it.</summary>
    public string place = "cl_win_lose1";

    /// <summary>Placement of the second expanding banner.</summary>
    public string place1 = "cl_win_lose2";
    public string rectPlacement = AdsBase.PLRectDefault;

    /// <summary>The screen's own native ad, which is hidden in favour of the others.</summary>
    public SceneObject? objNative;

    /// <summary>Distance of the rectangle ad from the bottom, as a fraction of the screen's height.</summary>
    public float DyVer = 0.3f;

    /// <summary>Seconds until the expanding banner replaces the rectangle.</summary>
    float timeOffRect;

    /// <summary>Whether the rectangle is shown and will be replaced.</summary>
    bool isRect;

    /// <summary>Expanded banners still open.</summary>
    int countCol;

    protected override void OnEnable()
    {
        HideNative();
        var cf = ConfigNewAds.cf_ads;
        AdSpace.MakeRoom(window, cf.cf_showAdsWinLose is >= 1 and <= 3);
        switch (cf.cf_showAdsWinLose)
        {
            case 1: ShowAlternating(cf); break;
            case 2: ShowAlways(cf); break;
            case 3: ShowRectangleFirst(cf); break;
            default: AdsHelperWrapper.HideBannerRect(); break;
        }
    }

    protected override void OnDisable()
    {
        AdsHelper.CB4BnCl -= OnBannerState;
        AdsHelperWrapper.HideBannerRect();
        AdsHelperWrapper.ShowBanner(AdsHelperWrapper.GameBanner, 0);
    }

    protected override void OnFrame()
    {
        if (!isRect) return;
        timeOffRect -= Time.Delta;
        if (timeOffRect > 0) return;
        isRect = false;
        ShowExpanding(ConfigNewAds.cf_ads);
        AdsHelperWrapper.HideBannerRect();
        HideNative();
    }

    void ShowAlternating(ConfigNewAds.ConfigAdsNew cf)
    {
        if (!AdsHelperWrapper.ShowBannerConfig(place, ConfigNewAds.IsShowBannerCollapse()))
        {
            ShowRectangle(cf);
            return;
        }
        if (cf.cf_showCollapesWinLose == 2)
        {
            Subscribe();
            countCol = 2;
            AdsHelperWrapper.ShowBanner(place1, 1);
        }
        AdsHelperWrapper.HideBannerRect();
    }

    void ShowAlways(ConfigNewAds.ConfigAdsNew cf)
    {
        if (cf.cf_showCollapesWinLose is 1 or 2)
        {
            ShowExpanding(cf);
            AdsHelperWrapper.HideBannerRect();
            return;
        }
        AdsHelperWrapper.ShowBanner(place, 0);
        ShowRectangle(cf);
    }

    void ShowRectangleFirst(ConfigNewAds.ConfigAdsNew cf)
    {
        var isDue = ConfigNewAds.IsShowTH3() >= 1;
        ShowRectangle(cf);
        if (!isDue) return;
        isRect = cf.cf_showRectFirst >= 1;
        if (isRect) timeOffRect = cf.cf_timeOffRect;
        else ShowExpanding(cf);
    }

    void ShowExpanding(ConfigNewAds.ConfigAdsNew cf)
    {
        Subscribe();
        AdsHelperWrapper.ShowBanner(place, 1);
        if (cf.cf_showCollapesWinLose != 2) return;
        countCol = 2;
        AdsHelperWrapper.ShowBanner(place1, 1);
    }

    void ShowRectangle(ConfigNewAds.ConfigAdsNew cf)
    {
        if (cf.cf_showRectInWinLose != 1)
        {
            AdsHelperWrapper.HideBannerRect();
            return;
        }
        HideNative();
        AdsHelperWrapper.ShowAdsRect(rectPlacement, AD_BANNER_POS.BOTTOM, DyVer > 0 ? DyVer : DefaultDistance);
    }

    void Subscribe()
    {
        AdsHelper.CB4BnCl -= OnBannerState;
        AdsHelper.CB4BnCl += OnBannerState;
    }

    /// <summary>Shows the rectangle when the last expanded banner has closed.</summary>
    void OnBannerState(string placement, AD_State state)
    {
        if (state != AD_State.AD_CLOSE) return;
        countCol--;
        var cf = ConfigNewAds.cf_ads;
        var areAllClosed = cf.cf_showCollapesWinLose switch
        {
            1 => placement == place,
            2 => countCol <= 0,
            _ => false,
        };
        if (!areAllClosed) return;
        AdsHelper.CB4BnCl -= OnBannerState;
        ShowRectangle(cf);
        AdsHelperWrapper.ShowBanner(PlainBanner, 0);
    }

    void HideNative()
    {
        if (objNative.Exists()) objNative.ActiveSelf = false;
    }
}
