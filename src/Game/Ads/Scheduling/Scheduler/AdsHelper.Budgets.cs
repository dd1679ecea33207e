using System.Globalization;

namespace duzero.sdk;

// How many ads are left today, and how many were ever shown.
public sealed partial class AdsHelper
{
    const string KeyFullLeft = "mem_ads_count_showFull";
    const string KeyGiftLeft = "mem_ads_count_showGift";
    const string KeyFullShown = "count_full_4_point", KeyGiftShown = "count_gift_4_point";
    const string KeyLastPoints = "point_last_log_vipads";

    const int LowPoint4LogVipAds = 15;
    const int StepPoint4LogVipAds = 5;

    int countFullShowOfDay;
    int countGiftShowOfDay;

    /// <summary>Number of interstitials ever shown to the player.</summary>
    internal static int FullShown => Prefs.GetInt(KeyFullShown);

    void checkTotalShowGiftFull()
    {
        isNewlogFirtOpen = Prefs.GetInt(PrefKeys.AppOpenRule, AppConfig.open_newlogic);
        if (SDKManager.Instance is { flagNewDay: true })
        {
            Prefs.SetInt(KeyFullLeft, currConfig.fullTotalOfday);
            Prefs.SetInt(KeyGiftLeft, currConfig.giftTotalOfday);
        }
        countFullShowOfDay = Prefs.GetInt(KeyFullLeft, currConfig.fullTotalOfday);
        countGiftShowOfDay = Prefs.GetInt(KeyGiftLeft, currConfig.giftTotalOfday);
    }

    void subCountShowFull() => Decrement(ref countFullShowOfDay, KeyFullLeft);
    void subCountShowGift() => Decrement(ref countGiftShowOfDay, KeyGiftLeft);

    static void Decrement(ref int remaining, string key)
    {
        if (remaining <= 0) return;
        remaining--;
        Prefs.SetInt(key, remaining);
    }

    /// <summary>Logs players who watch many ads, once per step of points. An interstitial counts 2 points, a rewarded ad 3.</summary>
    void checkLogVipAds()
    {
        var points = 2 * FullShown + 3 * Prefs.GetInt(KeyGiftShown);
        if (points <= LowPoint4LogVipAds) return;
        points -= points % StepPoint4LogVipAds;
        if (points == Prefs.GetInt(KeyLastPoints)) return;
        Prefs.SetInt(KeyLastPoints, points);
        FIRhelper.logEvent(string.Create(CultureInfo.InvariantCulture, $"SR_{points:000}"));
    }
}
