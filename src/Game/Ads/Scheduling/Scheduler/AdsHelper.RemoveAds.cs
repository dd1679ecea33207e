namespace duzero.sdk;

// Ads removed by purchases: for good, by a subscription, or for some hours.
public sealed partial class AdsHelper
{
    const string KeyRemovedAt = "key_mem_rm_timebuy_ads";
    const string KeyRemovedHours = "key_mem_rm_time_ads";
    internal const Removal RewardedRemovals = Removal.AllAds | Removal.Subscription;

    /// <summary>Purchase times up to this value are invalid.</summary>
    const int MaxInvalidTime = 9999;

    /// <summary>Unix time at which the timed removal started, or 0.</summary>
    long flagTimeRmAd;

    /// <summary>Length of the timed removal in seconds.</summary>
    long timeRmAd;
    float time4CheckTimeRm;

    bool isSwitchedOff;

    /// <summary>Raised when ads are removed or restored.</summary>
    public static event Action? CBRemoveAds;

    static Removal Removed => (Removal)Prefs.GetInt(PrefKeys.AdsRemoved);

    /// <summary>Returns whether ads are removed or, for 1, whether rewarded ads are.</summary>
    public static bool isRemoveAds(int flagCheckGift)
    {
        Instance?.ReadTimedRemoval();
        return flagCheckGift == 1 ? (Removed & RewardedRemovals) != 0 : Removed > 0;
    }

    /// <summary>Records a purchase that removes ads, for good (0 hours) or for some hours from a Unix time on.</summary>
    /// <param name="flag">What to remove, as a <see cref="Removal"/>; for a timed removal, any positive value.</param>
    public static void setRemoveAds(int flag, int timeRemoveHours, int timeBuy)
    {
        if (flag < 1) return;
        if (timeRemoveHours > 0)
        {
            if (timeBuy <= MaxInvalidTime) timeBuy = (int)(GameHelper.CurrentTimeMilisReal() / 1000);
            Prefs.SetInt(KeyRemovedHours, timeRemoveHours);
            Prefs.SetInt(KeyRemovedAt, timeBuy);
            flag = (int)Removal.Timed;
        }
        Store(Removed | (Removal)flag);
        if (Instance is not { } ads) return;
        ads.flagTimeRmAd = 0;
        ads.ReadTimedRemoval();
        ads.HideAllBanners();
        AdAudioHelper.hide();
    }

    /// <summary>Restores the ads that a subscription had removed. Called when it has ended.</summary>
    public static void resetAdsSub() => Store(Removed & ~Removal.Subscription);

    /// <summary>Ends the timed removal.</summary>
    public void ResetAdsTime()
    {
        flagTimeRmAd = 0;
        timeRmAd = 0;
        Prefs.SetInt(KeyRemovedAt, 0);
        Prefs.SetInt(KeyRemovedHours, 0);
        Store(Removed & ~Removal.Timed);
    }

    /// <summary>Returns the Unix time in milliseconds at which a timed removal was bought, or 0.</summary>
    public static long timePurchaseRemoveAdWithTime() => Removed > 0 ? Prefs.GetInt(KeyRemovedAt) * 1000L : 0;

    /// <summary>Returns whether a kind of ad is disabled: 0 banners, 1 interstitials, 2 rewarded ads, 3 rectangle natives.</summary>
    public bool isDisableAds(int flag) => isSwitchedOff || (currConfig.maskAdsStatus & (1 << flag)) == 0;

    /// <summary>Disables all ads for this run, whatever the profile says.</summary>
    public void SwitchOff()
    {
        isSwitchedOff = true;
        HideAllBanners();
    }

    void ReadTimedRemoval()
    {
        if (!Removed.HasFlag(Removal.Timed))
        {
            flagTimeRmAd = 0;
            timeRmAd = 0;
        }
        else if (flagTimeRmAd < 1)
        {
            flagTimeRmAd = Prefs.GetInt(KeyRemovedAt);
            timeRmAd = Prefs.GetInt(KeyRemovedHours) * 3600L;
        }
    }

    void CheckTimedRemoval()
    {
        if (flagTimeRmAd < 1 || timeRmAd < 1) return;
        time4CheckTimeRm += Time.Delta;
        if (time4CheckTimeRm < CheckInterval) return;
        time4CheckTimeRm = 0;
        if (GameHelper.CurrentTimeMilisReal() / 1000 - flagTimeRmAd >= timeRmAd) ResetAdsTime();
    }

    static void Store(Removal removal)
    {
        Prefs.SetInt(PrefKeys.AdsRemoved, (int)removal);
        Prefs.Save();
        CBRemoveAds?.Invoke();
    }

    /// <summary>What removed the ads. <see cref="AllAds"/> and <see cref="Subscription"/> include rewarded ads.</summary>
    [Flags]
    internal enum Removal { Ads = 1, AllAds = 2, Subscription = 4, Timed = 8 }
}
