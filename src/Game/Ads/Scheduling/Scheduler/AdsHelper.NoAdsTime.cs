using Myapi;
using time;

namespace duzero.sdk;

// Times without ads: an interval measured by the server's clock, and the four hours after setStartTimeNoAds.
public sealed partial class AdsHelper
{
    const string KeyInterval = "ads_remove_inval";
    const string KeyIntervalStart = "ads_remove_inval_tbegin";
    const string KeyNoAdsStart = "time_start_noads_fi";
    const int MinutesWithoutAds = 240;
    const int MaxTries = 4;
    const int SecondsBetweenTries = 60;
    const int TimeRequestTimeout = 10;

    int countTryCheckRemoveInterval;

    /// <summary>1 enables the interval.</summary>
    public int cfStatusRemoveAdsInterval { get; set; } = 1;

    /// <summary>The current time in minutes since 1970.</summary>
    static int Minutes => (int)(SdkUtil.CurrentTimeMilis() / MGTime.Minute);

    /// <summary>Starts an interval without ads. The callback receives whether the online time was available.</summary>
    public void removeAdsWithTimeInterval(int timeIntervalInHour, Action<bool>? result) => RequestOnlineTime(ok =>
    {
        result?.Invoke(ok);
        if (!ok || SDKManager.Instance is not { } manager) return;
        Prefs.SetInt(KeyInterval, timeIntervalInHour * 60);
        Prefs.SetInt(KeyIntervalStart, manager.timeOnline);
    });

    void checkRemoveAdsInterval()
    {
        if (Prefs.GetInt(KeyInterval) <= 0) return;
        countTryCheckRemoveInterval++;
        RequestOnlineTime(ok =>
        {
            if (!ok && countTryCheckRemoveInterval < MaxTries) After(SecondsBetweenTries, checkRemoveAdsInterval);
        });
    }

    public bool isRemoveAdsInterval()
    {
        var length = Prefs.GetInt(KeyInterval);
        if (length < 1 || cfStatusRemoveAdsInterval != 1 || SDKManager.Instance is not { timeOnline: >= 1 } manager) return false;
        var elapsed = Minutes - manager.timeWhenGetOnline;
        return elapsed > 0 && elapsed < (long)Prefs.GetInt(KeyIntervalStart) + length - manager.timeOnline;
    }

    public void setStartTimeNoAds() => Prefs.SetInt(KeyNoAdsStart, Minutes);

    public bool isNoAdsTime() => Minutes - Prefs.GetInt(KeyNoAdsStart) <= MinutesWithoutAds;

    static void RequestOnlineTime(Action<bool> callback)
    {
        if (ApiManager.Instance is not { } backend)
        {
            callback(false);
            return;
        }
        backend.getTimeOnline((ok, milliseconds) =>
        {
            if (ok && SDKManager.Instance is { } manager)
            {
                manager.timeOnline = (int)(milliseconds / MGTime.Minute);
                manager.timeWhenGetOnline = Minutes;
            }
            callback(ok);
        }, TimeRequestTimeout);
    }
}
