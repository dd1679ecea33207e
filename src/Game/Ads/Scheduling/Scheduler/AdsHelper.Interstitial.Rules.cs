namespace duzero.sdk;

// When an interstitial may show.
public sealed partial class AdsHelper
{
    /// <summary>From this number of calls between two interstitials on, a rule disables them.</summary>
    const int DisablingCallCount = 1_000_000;

    /// <summary>Above this gap between two interstitials, in milliseconds, a rule disables them.</summary>
    const int DisablingGap = 99_999_999;

    /// <summary>Gap between two interstitials on the splash, in milliseconds.</summary>
    const long SplashGap = 5000;

    /// <summary>Result of <see cref="checkShowFull"/> and <see cref="checkShowFull2"/>: an ad may show now.</summary>
    const int MayShow = 1;

    /// <summary>Result of <see cref="checkShowFull"/> and <see cref="checkShowFull2"/>: the last ad or the start was too recent.</summary>
    const int TooSoon = 2;

    /// <summary>Result of <see cref="checkShowFull"/>: only a native or low-floor ad may show now.</summary>
    const int MayShowNative = 3;

    /// <summary>When the current gap between interstitials began. A rewarded ad may move it to a later time.</summary>
    long tFullShow;

    /// <summary>When the last interstitial of any kind was on the screen.</summary>
    long tFullImgShow;

    /// <summary>Calls counted since the last interstitial. Starts high, so that the first one of a run always passes.</summary>
    int deltaloverCountFull = 100;
    int fullMemLv4CountLose = -1;
    int fullStoreCountLose;

    bool AreInterstitialsOff => isRemoveAds(0) || isNoAdsTime() || isDisableAds(1);

    int GapBetweenInterstitials => currConfig.getDayImpact() is { deltaTime: > 1000 } rule ? rule.deltaTime : fullDeltalTimeCurr;

    public void setTimeShowFull()
    {
        tFullShow = SdkUtil.SteadyMilis();
        tFullImgShow = tFullShow;
    }

    /// <summary>
    /// Returns whether an interstitial may show: <see cref="MayShow"/>, <see cref="TooSoon"/>, <see cref="MayShowNative"/>,
    /// 0 if it is too early in the game, or -1 if no more may show today. On the splash, 0 means too soon.
    /// </summary>
    public int checkShowFull(string placement, bool isSplash, int level, bool isCheckDeltaTime)
    {
        var now = SdkUtil.SteadyMilis();
        if (isSplash) return now - tFullShow > SplashGap ? MayShow : 0;
        if (Sessions < currConfig.fullSessionStart || level < currConfig.fullLevelStart || PlaySeconds < currConfig.fullTimeStart) return 0;
        if (countFullShowOfDay < 1) return -1;
        if (!isCheckDeltaTime) return MayShow;
        var gap = GapBetweenInterstitials;
        if (gap > DisablingGap) return -1;
        if (now - tFullShow >= gap) return MayShow;
        return now - tFullImgShow < currConfig.fullImgDeltatime ? TooSoon : MayShowNative;
    }

    /// <summary>
    /// Returns whether <see cref="showFull"/> would probably show an ad now, without changing any count.
    /// Some of its rules aren't checked, such as those for losses and for the number of calls on certain days.
    /// </summary>
    public bool checkFullWillShow(string placement, bool isSplash, int level, bool isShowOnPlaying, bool ischecknumover)
    {
        if (AreInterstitialsOff || (isShowOnPlaying && currConfig.fullShowPlaying != 1) || IsOtherAdShowing()) return false;
        if (ischecknumover && !isSplash && deltaloverCountFull + 1 < CallsForInterstitial(level)) return false;
        return checkShowFull(placement, isSplash, level, isCheckDeltaTime: true) is MayShow or MayShowNative
            && isFull4Show(placement, isOpenAds: false, isAll: true);
    }

    int CallsForInterstitial(int level) =>
        currConfig.fullListIntervalShow.Find(range => range.startlevel <= level && level <= range.endLevel)?.deltal4Show
            ?? currConfig.fullDefaultNumover;

    bool PassesCallCount(int level)
    {
        deltaloverCountFull++;
        var calls = currConfig.getDayImpact() is { deltaCall: >= 1 } rule ? rule.deltaCall : CallsForInterstitial(level);
        return calls < DisablingCallCount && deltaloverCountFull >= calls;
    }

    /// <summary>
    /// Returns whether the player has lost often enough for an interstitial. If one is due on every n-th loss, this is the case
    /// from the n-th loss of a level on, until one shows.
    /// </summary>
    bool PassesLossCount(int level, int countLose)
    {
        var losses = currConfig.fullDeltaLose;
        var hasRule = countLose >= 1 && losses >= 2;
        if (!hasRule || level != fullMemLv4CountLose)
        {
            fullMemLv4CountLose = level;
            fullStoreCountLose = 0;
        }
        if (!hasRule) return true;
        var current = countLose % losses == 0 ? losses : countLose % losses;
        if (fullStoreCountLose + current < losses) return false;
        fullStoreCountLose = losses;
        return true;
    }
}
