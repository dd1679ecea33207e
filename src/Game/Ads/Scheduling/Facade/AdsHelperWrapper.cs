using duzero.sdk;

/// <summary>The games' interface to ads: a placement name, and a callback for what happens afterwards.</summary>
public static class AdsHelperWrapper
{
    /// <summary>High enough to pass any level limit.</summary>
    const int AnyLevel = 99;

    /// <summary>Lets the network choose the size.</summary>
    const int AutoSize = -2;
    const int RectangleHeight = 300;
    const int DefaultPace = 15;

    /// <summary>Placement of the banner beside a game.</summary>
    public const string GameBanner = "mini_game";

    /// <summary>Full-screen ads shown since the last rewarded request.</summary>
    public static int countShowFull;

    static AdsHelperWrapper() => Statics.OnReset(() =>
    {
        countShowFull = 0;
        IsRewardOK = false;
        AdsPace = DefaultPace;
    });

    /// <summary>Whether to pay the reward even if the ad ends without one.</summary>
    public static bool IsRewardOK { get; set; }

    /// <summary>Nothing in the game uses this.</summary>
    public static int AdsPace { get; set; } = DefaultPace;

    static AdsHelper? Ads => AdsHelper.Instance;

    /// <summary>
    /// Shows a rewarded ad. If it returns 0, the action receives AD_REWARD_OK when the reward is earned, and AD_REWARD_FAIL
    /// once when the ad ends, even after a reward. If negative, the request was refused and the action is never called.
    /// </summary>
    public static int ShowGift(string placement, Action<AD_State>? action)
    {
        countShowFull = 0;
        var isPaid = false;
        var result = Ads?.showGift(placement, GameRes.GetLevel(Level_type.Adventure), isShowWait: false, OnAdState, isHideBtClose: false,
            isAllowShow2: true, isautoClosentfullwhenClick: true) ?? -2;
        if (result != 0)
        {
            Log.Info("No ads available!");
            Toast.Show("no_ad");
        }
        return result;

        void OnAdState(AD_State state)
        {
            if (state == AD_State.AD_REWARD_OK)
            {
                isPaid = true;
                action?.Invoke(state);
            }
            else if (IsEnd(state))
            {
                var callback = action;
                action = null;
                callback?.Invoke(IsRewardOK && !isPaid ? AD_State.AD_REWARD_OK : AD_State.AD_REWARD_FAIL);
                if (countShowFull >= 2)
                {
                    LogEventHub.LogAdsInterstitial_Banner(LogEvent.all_action_show_inter, placement,
                        TrackingController.CurrentLevel, countShowFull - 1);
                }
            }
        }
    }

    /// <summary>
    /// Shows an interstitial. The close action runs once: when the ad ends, or immediately if none shows, which returns false.
    /// </summary>
    public static bool ShowFull(string placement, int countLose, Action? onAdsClose, int level)
    {
        Log.Info("Logg: try show full ad in ads helper");
        var isShown = Ads?.showFull(placement, level == -1 ? AnyLevel : level, countLose, 0, 0, isWaitAd: false, isHideBtClose: true,
            ischecknumover: true, OnAdState, isCheckDeltaTime: true, isAllowShow2: true)
            ?? false;
        if (!isShown) onAdsClose?.Invoke();
        return isShown;

        void OnAdState(AD_State state)
        {
            Log.Info($"Logg: show full ad state: {state}");
            if (IsEnd(state)) onAdsClose?.Invoke();
        }
    }

    internal static bool IsEnd(AD_State state) =>
        state is AD_State.AD_SHOW_FAIL or AD_State.AD_CLOSE or AD_State.AD_SHOW_FAIL2 or AD_State.AD_CLOSE2;

    public static void SetBannerShowState(bool showState, string placement)
    {
        if (showState) Show(placement, flagCollapse: 1, dxCenter: 0);
        else HideBanner();
    }

    /// <summary>
    /// Shows a banner. If <paramref name="dfFlapShow"/> is above 0, the banner may expand, and is offset from the centre by that value.
    /// </summary>
    public static void ShowBanner(string placement, int dfFlapShow) =>
        Show(placement, flagCollapse: dfFlapShow > 0 ? 1 : 0, dxCenter: Math.Max(0, dfFlapShow));

    /// <summary>Shows the banner beside a game, as configured by the games' ad switches.</summary>
    public static void ShowGameBanner() => ShowBannerConfig(GameBanner, ConfigNewAds.cf_ads.cf_showCollapesMiniGame);

    public static void HideBanner()
    {
        Ads?.hideBannerCollapse(false);
        Ads?.hideBanner(1, isOnlyBn: false);
    }

    public static void ShowAdsRect(string placement, AD_BANNER_POS position, float dyC) =>
        Ads?.showBannerRect(placement, position, 0, RectangleHeight, 0, dyC, 1);

    public static void HideBannerRect() => Ads?.hideBannerRect();

    /// <summary>Shows an expanding banner for 1 (and returns true) or the plain one for 0. Any other value hides all banners.</summary>
    public static bool ShowBannerConfig(string placement, int state)
    {
        if (state is 0 or 1)
        {
            ShowBanner(placement, state);
            return state == 1;
        }
        Ads?.HideAllBanners();
        return false;
    }

    static void Show(string placement, int flagCollapse, float dxCenter)
    {
        // The plain banner replaces any expanding one.
        if (flagCollapse == 0)
        {
            Ads?.hideBannerCollapse(false);
            Ads?.hideNtCl();
        }
        Ads?.showBanner(placement, AD_BANNER_POS.BOTTOM, App_Open_ad_Orien.Orien_Portraid, flagCollapse, AutoSize, AutoSize, dxCenter,
            dfFlagShow: 1, lvShow: -1);
    }
}
