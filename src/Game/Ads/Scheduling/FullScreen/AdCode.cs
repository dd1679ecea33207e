namespace duzero.sdk;

/// <summary>Codes of full-screen ads in network orders, remote settings and reports.</summary>
static class AdCode
{
    /// <summary>Codes of the networks, which stand for their interstitials.</summary>
    public const int AdMob = 0, Meta = 1, LevelPlay = 3, Max = 6, MyTarget = 8, Yandex = 9, LowFloor = 10, MaxLow = 11, TopOn = 12;

    /// <summary>Stands for the native ads of <see cref="Max"/>.</summary>
    public const int MaxNative = 60;

    /// <summary>Other kinds of ads that some of the networks have.</summary>
    public const int
        AdMobNative = 20, AdMobOpenAd = 21, AdMobRewardedInterstitial = 24, AdMobRewarded = 25, LevelPlayRewarded = 30,
        MaxOpenAd = 61, MaxRewarded = 62, MetaNative = 70, MetaNativeAlias = 71;
}
