namespace duzero.sdk;

/// <summary>When an interstitial may show.</summary>
public sealed partial class AdsHelper
{
    const int NeverCalled = 1_000_000;
    const int NeverDue = 99_999_999;
    const long GapOfSplash = 5000;

    /// <summary>Times of the last interstitial and of the last full-screen ad that counts as a picture.</summary>
    long tFullShow, tFullImgShow;

    /// <summary>Counted calls since the last interstitial; the first of a run always passes.</summary>
    int deltaloverCountFull = 100;
    int fullMemLv4CountLose = -1;
    int fullStoreCountLose;

    public void setTimeShowFull() => tFullShow = tFullImgShow = SdkUtil.SteadyMilis();

    /// <summary>1: may show; 0: too early in the game; -1: none left today; 2: too soon; 3: too soon for all but native ads.</summary>
    public int checkShowFull(string placement, bool isSplash, int level, bool isCheckDeltaTime)
    {
        var now = SdkUtil.SteadyMilis();
        if (isSplash) return now - tFullShow > GapOfSplash ? 1 : 0;
        if (Sessions < currConfig.fullSessionStart || level < currConfig.fullLevelStart || PlaySeconds < currConfig.fullTimeStart) return 0;
        if (countFullShowOfDay < 1) return -1;
        if (!isCheckDeltaTime) return 1;
        var gap = GapBetweenInterstitials;
        if (gap > NeverDue) return -1;
        if (now - tFullShow >= gap) return 1;
        return now - tFullImgShow < currConfig.fullImgDeltatime ? 2 : 3;
    }

    /// <summary>Whether <see cref="showFull"/> would show one now; changes no count.</summary>
    public bool checkFullWillShow(string placement, bool isSplash, int level, bool isShowOnPlaying, bool ischecknumover)
    {
        if (AreInterstitialsOff || (isShowOnPlaying && currConfig.fullShowPlaying != 1) || IsOtherAdUp()) return false;
        if (ischecknumover && !isSplash && deltaloverCountFull + 1 < CallsForInterstitial(level)) return false;
        return checkShowFull(placement, isSplash, level, true) is 1 or 3 && isFull4Show(placement, false, true);
    }

    bool AreInterstitialsOff => isRemoveAds(0) || isNoAdsTime() || isDisableAds(1);

    int GapBetweenInterstitials => currConfig.getDayImpact() is { deltaTime: > 1000 } rule ? rule.deltaTime : fullDeltalTimeCurr;

    int CallsForInterstitial(int level) =>
        currConfig.fullListIntervalShow.Find(range => range.startlevel <= level && level <= range.endLevel)?.deltal4Show ?? currConfig.fullDefaultNumover;

    bool PassesCallCount(int level)
    {
        deltaloverCountFull++;
        var calls = currConfig.getDayImpact() is { deltaCall: >= 1 } rule ? rule.deltaCall : CallsForInterstitial(level);
        return calls < NeverCalled && deltaloverCountFull >= calls;
    }

    /// <summary>With a rule of n losses, every n-th loss of a level lets an interstitial through until one shows.</summary>
    bool PassesLossCount(int level, int countLose)
    {
        var losses = currConfig.fullDeltaLose;
        var hasRule = countLose >= 1 && losses >= 2;
        if (!hasRule || level != fullMemLv4CountLose) (fullMemLv4CountLose, fullStoreCountLose) = (level, 0);
        if (!hasRule) return true;
        var now = countLose % losses == 0 ? losses : countLose % losses;
        if (fullStoreCountLose + now < losses) return false;
        fullStoreCountLose = losses;
        return true;
    }
}
