using static duzero.sdk.AdCode;

namespace duzero.sdk;

// The banner at the edge of the screen, or the native card that expands in its place.
public sealed partial class AdsHelper
{
    /// <summary>Placement of the last banner that the game requested.</summary>
    public string memPlacementBn = "";
    public AD_BANNER_POS bnPos;
    public int bnWidth;
    public int bnMaxH = -2;
    public float bnDxCenter;
    int bnNmFlagCl;

    /// <summary>The network whose banner is shown; <see cref="AdMobNative"/> is the main network's native one.</summary>
    public int bnCurrShow = -1;

    /// <summary>0: requests for an expanding ad show the collapsible banner instead of the native card.</summary>
    public int useNativeCollapse = 1;

    /// <summary>Image of the publisher's own banner, from the remote settings.</summary>
    public string imgBanner = "";

    /// <summary>Link of the publisher's own banner, from the remote settings.</summary>
    public string actionBanner = "";

    bool isWaitShowBanner;

    /// <summary>Seconds since the last check whether banners may start; negative if no request is waiting for that.</summary>
    float bnIsWaitSessionAndStart = -1;

    /// <summary>Raised with the kind and the bounds of a banner on the screen.</summary>
    public static event Action<int, Box>? CBGetHighBanner;

    public App_Open_ad_Orien bnOrien { get; set; }

    /// <summary>Whether the game has requested a banner.</summary>
    public bool isShowBanner { get; set; }

    bool AreBannersOff => isRemoveAds(0) || isNoAdsTime() || isDisableAds(0);

    bool IsTooEarlyForBanners => Sessions < currConfig.bnSessionShow || PlaySeconds < currConfig.bnTimeStartShow;

    /// <summary>Shows a banner. If it is too early for one, it appears later.</summary>
    /// <param name="flagCollapse">0: plain; 1: expanding, without a close button; 2: with one.</param>
    /// <param name="lvShow">-1 for the player's level.</param>
    public void showBanner(string placement, AD_BANNER_POS location, App_Open_ad_Orien orien, int flagCollapse, int width, int maxH,
        float dxCenter, int dfFlagShow, int lvShow)
    {
        if (flagCollapse >= 1 && useNativeCollapse == 0)
        {
            showBannerCollapse(placement, location, orien, width, maxH, dxCenter, dfFlagShow, lvShow);
            return;
        }
        placement = BannerName(placement);
        if (AreBannersOff) return;
        memPlacementBn = placement;
        bnPos = location;
        bnOrien = orien;
        bnNmFlagCl = flagCollapse;
        bnWidth = width;
        bnMaxH = maxH;
        bnDxCenter = dxCenter;
        isShowBanner = true;
        bnIsWaitSessionAndStart = IsTooEarlyForBanners ? 0 : -1;
        if (bnIsWaitSessionAndStart == 0) return;

        var level = lvShow == -1 ? GameRes.GetLevel(Level_type.Normal) : lvShow;
        if (!IsPlacementOn(placement, dfFlagShow, level)) return;
        if (SdkUtil.getAndroidBuildVersion() < Prefs.GetInt(PrefKeys.BannerAndroidVersion)) return;

        bnIsCl = false;
        isWaitShowBanner = !isInitSuc;
        if (isWaitShowBanner) return;
        statusShowBannerAfterCloseNtCl = 0;
        var mayExpand = flagCollapse > 0 && Allows(ExtraAds.CollapsibleBanners)
            && IsPlacementOn(CollapseName(placement), dfFlagShow, level);
        if (mayExpand && ShowCard())
        {
            statusShowBannerAfterCloseNtCl = 1;
            isPreBannerWhenCloseNtCl = false;
            loadBanner(placement, orien, isCollapse: true, width, dxCenter, dfFlagShow, lvShow);
            return;
        }
        isPreBannerWhenCloseNtCl = true;
        showBNCircle(placement, maxH);

        bool ShowCard()
        {
            if (!adsAdmobMy.Exists()) return false;
            var isShown = adsAdmobMy.showNtCl(CollapseName(placement), (int)location, width, dxCenter,
                isHideBtClose: flagCollapse != 2, null);
            // If no new card can be shown, one that is already open stays.
            return isShown || ntclCountShowing > 0;
        }
    }

    bool IsPlacementOn(string placement, int dfFlagShow, int level)
    {
        var settings = getCfAdsPlacement(placement, dfFlagShow);
        return settings == null || (settings.flagShow > 0 && level >= settings.lvStart);
    }

    /// <summary>Preloads a banner while another ad is in its place.</summary>
    public void loadBanner(string placement, App_Open_ad_Orien orien, bool isCollapse, int width, float dxCenter, int dfFlagShow,
        int lvShow)
    {
        if (IsTooEarlyForBanners) return;
        if (isCollapse && useNativeCollapse == 0)
        {
            loadBannerCollapse(placement, orien, width, dxCenter, dfFlagShow, lvShow);
            return;
        }
        if (!AreBannersOff) loadBnCircle(BannerName(placement));
    }

    public void hideBanner(int type, bool isOnlyBn)
    {
        isShowBanner = false;
        isWaitShowCollapseBanner = false;
        isWaitShowBanner = false;
        foreach (var network in listAds.Values) network.hideBanner();
        if (!adsAdmobMy.Exists()) return;
        adsAdmobMy.hideBnNt();
        if (!isOnlyBn) adsAdmobMy.hideNtCl();
    }

    public void HideAllBanners()
    {
        hideBannerRect();
        hideBannerCollapse(false);
        hideBanner(0, isOnlyBn: false);
    }

    public void destroyBanner()
    {
        isShowBanner = false;
        isWaitShowCollapseBanner = false;
        isWaitShowBanner = false;
        foreach (var network in listAds.Values)
        {
            network.hideBanner();
            network.destroyBanner();
        }
        if (adsAdmobMy.Exists()) adsAdmobMy.destroyBnNt();
    }

    /// <summary>Hides the banners of all other networks. Called when a network's banner appears.</summary>
    public void hideOtherBanner(int typeAdsShow)
    {
        foreach (var (code, network) in listAds)
        {
            if (code != typeAdsShow)
                network.hideBanner();
        }
        if (typeAdsShow != AdMobNative && adsAdmobMy.Exists()) adsAdmobMy.hideBnNt();
    }

    public void onGetBanner(int adType, Box bounds)
    {
        Log.Info($"aaaaa={bounds}");
        CBGetHighBanner?.Invoke(adType, bounds);
    }

    public float getBannerSize(int bannersize) => bannersize * Screen.Dpi / 160;

    void ReshowBanner(int flagCollapse) => showBanner(memPlacementBn, bnPos, bnOrien, flagCollapse, bnWidth, bnMaxH, bnDxCenter, 1, -1);

    void CheckDelayedBanner()
    {
        if (bnIsWaitSessionAndStart < 0 || !isShowBanner) return;
        bnIsWaitSessionAndStart += Time.Delta;
        if (bnIsWaitSessionAndStart < CheckInterval) return;
        bnIsWaitSessionAndStart = IsTooEarlyForBanners ? 0 : -1;
        if (bnIsWaitSessionAndStart < 0) ReshowBanner(bnNmFlagCl);
    }

    void ShowPendingBanners()
    {
        if (isWaitShowBanner) ReshowBanner(bnNmFlagCl);
        isWaitShowBanner = false;
        if (!isWaitShowCollapseBanner) return;
        isWaitShowCollapseBanner = false;
        showBannerCollapse(memPlacementCl, bnCollapsePos, bnOrien, bnClWidth, bnMaxH, bnClDxCenter, dfFlagShow: 1, lvShow: -1);
    }

    static string BannerName(string placement) => ReplacePrefix(placement, "cl_", "bn_");
    static string CollapseName(string placement) => ReplacePrefix(placement, "bn_", "cl_");

    static string ReplacePrefix(string placement, string from, string to) =>
        (placement.StartsWith(from, StringComparison.Ordinal) ? placement[from.Length..] : placement).WithPrefix(to);
}
