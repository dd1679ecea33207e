using duzero.sdk;

/// <summary>The games' way to ads: a placement name and what should happen afterwards.</summary>
public static class AdsHelperWrapper
{
    static AdsHelperWrapper() => Statics.OnReset(() => { countShowFull = 0; IsRewardOK = false; AdsPace = 15; });

    /// <summary>Full-screen ads shown since the last rewarded request.</summary>
    public static int countShowFull;
    public static bool IsRewardOK { get; set; }
    public static int AdsPace { get; set; } = 15;

    /// <summary>
    /// Asks for a rewarded ad. 0: the action hears AD_REWARD_OK when the reward is earned and AD_REWARD_FAIL once when the ad ends
    /// (also after a reward). Negative: refused, and the action is never called.
    /// </summary>
    public static int ShowGift(string placement, Action<AD_State>? action) => -2;

    /// <summary>Asks for an interstitial. The close action always runs once: when the ad ends, or at once when none shows (false).</summary>
    public static bool ShowFull(string placement, int countLose, Action? onAdsClose, int level)
    {
        onAdsClose?.Invoke();
        return false;
    }

    public static void SetBannerShowState(bool showState, string placement) { }
    public static void ShowBanner(string placement, int dfFlapShow) { }
    public static void HideBanner() { }
    public static void ShowAdsRect(string placement, AD_BANNER_POS position, float dyC) { }
    public static void HideBannerRect() { }

    /// <summary>1 shows the collapsible banner (true), 0 the plain one, any other hides the banners.</summary>
    public static bool ShowBannerConfig(string placement, int state) => state == 1;
}
