using duzero.sdk;

/// <summary>The games' interface to ads: a placement name, and a callback for what happens afterwards.</summary>
public static partial class AdsHelperWrapper
{
    /// <summary>High enough to pass any level limit.</summary>
    const int AnyLevel = 99;

    static AdsHelperWrapper() => Statics.OnReset(() =>
    {
        countShowFull = 0;
        IsRewardOK = false;
        AdsPace = 15;
    });

    /// <summary>Full-screen ads shown since the last rewarded request.</summary>
    public static int countShowFull;

    /// <summary>Whether to pay the reward even if the ad ends without one.</summary>
    public static bool IsRewardOK { get; set; }
    public static int AdsPace { get; set; } = 15;

    static AdsHelper? Ads => AdsHelper.Instance.OrNull();

    /// <summary>
    /// Shows a rewarded ad. If it returns 0, the action receives AD_REWARD_OK when the reward is earned, and AD_REWARD_FAIL
    /// once when the ad ends, even after a reward. If negative, the request was refused and the action is never called.
    /// </summary>
    public static int ShowGift(string placement, Action<AD_State>? action)
    {
        countShowFull = 0;
        var isPaid = false;
        var result = Ads?.showGift(placement, GameRes.GetLevel(Level_type.Adventure), false, OnAdState, false, true, true) ?? -2;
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
                    LogEventHub.LogAdsInterstitial_Banner(LogEvent.all_action_show_inter, placement, TrackingController.CurrentLevel,
                        countShowFull - 1);
            }
        }
    }

    /// <summary>
    /// Shows an interstitial. The close action runs once: when the ad ends, or immediately if none shows, which returns false.
    /// </summary>
    public static bool ShowFull(string placement, int countLose, Action? onAdsClose, int level)
    {
        Log.Info("Logg: try show full ad in ads helper");
        var isShown = Ads?.showFull(placement, level == -1 ? AnyLevel : level, countLose, 0, 0, false, true, true, OnAdState, true, true)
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
}
