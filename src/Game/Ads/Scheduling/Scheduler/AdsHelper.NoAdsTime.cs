using Myapi;
using time;

namespace duzero.sdk;

/// <summary>Times without ads: an interval in online time, and the four hours after a marked moment.</summary>
public sealed partial class AdsHelper
{
    const string KeyInterval = "ads_remove_inval";
    const string KeyIntervalStart = "ads_remove_inval_tbegin";
    const string KeyNoAdsStart = "time_start_noads_fi";
    const int MinutesWithoutAds = 240;
    const int MostTries = 4;
    const int SecondsForOnlineTime = 10;

    int countTryCheckRemoveInterval;

    /// <summary>1 enables the interval.</summary>
    public int cfStatusRemoveAdsInterval { get; set; } = 1;

    /// <summary>Starts an interval without ads. The callback receives whether the online time was available.</summary>
    public void removeAdsWithTimeInterval(int timeIntervalInHour, Action<bool>? result) => AskOnlineTime(ok =>
    {
        result?.Invoke(ok);
        if (!ok || SDKManager.Instance.OrNull() is not { } manager) return;
        Prefs.SetInt(KeyInterval, timeIntervalInHour * 60);
        Prefs.SetInt(KeyIntervalStart, manager.timeOnline);
    });

    void checkRemoveAdsInterval()
    {
        if (Prefs.GetInt(KeyInterval) <= 0) return;
        countTryCheckRemoveInterval++;
        AskOnlineTime(ok =>
        {
            if (!ok && countTryCheckRemoveInterval < MostTries) After(60, checkRemoveAdsInterval);
        });
    }

    public bool isRemoveAdsInterval()
    {
        var length = Prefs.GetInt(KeyInterval);
        if (length < 1 || cfStatusRemoveAdsInterval != 1 || SDKManager.Instance.OrNull() is not { timeOnline: >= 1 } manager) return false;
        var passed = Minutes - manager.timeWhenGetOnline;
        return passed > 0 && passed < (long)Prefs.GetInt(KeyIntervalStart) + length - manager.timeOnline;
    }

    public void setStartTimeNoAds() => Prefs.SetInt(KeyNoAdsStart, Minutes);

    public bool isNoAdsTime() => Minutes - Prefs.GetInt(KeyNoAdsStart) <= MinutesWithoutAds;

    static int Minutes => (int)(SdkUtil.CurrentTimeMilis() / MGTime.Minute);

    static void AskOnlineTime(Action<bool> answer)
    {
        if (ApiManager.Instance.OrNull() is not { } backend)
        {
            answer(false);
            return;
        }
        backend.getTimeOnline((ok, milliseconds) =>
        {
            if (ok && SDKManager.Instance.OrNull() is { } manager)
            {
                manager.timeOnline = (int)(milliseconds / MGTime.Minute);
                manager.timeWhenGetOnline = Minutes;
            }
            answer(ok);
        }, SecondsForOnlineTime);
    }
}
