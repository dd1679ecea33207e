namespace duzero.sdk;

/// <summary>
/// Codes of full-screen ads in network orders, remote settings and reports. A network's own code stands for its interstitials.
/// </summary>
static class AdCode
{
    public const int AdMob = 0, Meta = 1, LevelPlay = 3, Max = 6, MyTarget = 8, Yandex = 9, LowFloor = 10, MaxLow = 11, TopOn = 12;

    /// <summary>Stands for the native ads of <see cref="Max"/>.</summary>
    public const int MaxNative = 60;

    public const int
        AdMobNative = 20, AdMobOpenAd = 21, AdMobRewardedInterstitial = 24, AdMobRewarded = 25, LevelPlayRewarded = 30,
        MaxOpenAd = 61, MaxRewarded = 62, MetaNative = 70, MetaNativeAlias = 71;
}
