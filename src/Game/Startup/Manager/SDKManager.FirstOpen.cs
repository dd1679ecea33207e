using duzero.plugin.Android;

namespace duzero.sdk;

// The full-screen ad right after the start.
public sealed partial class SDKManager
{
    const float FrozenTimeScale = 0.00001f;

    /// <summary>Longer than any limit, so that the wait ends.</summary>
    const float WaitFinished = 10000;
    const float RetryInterval = 0.5f;
    const float CoverDuration = 1;

    /// <summary>After this time, an interstitial can replace the app-open ad.</summary>
    const float AppOpenAdTimeout = 12;

    /// <summary>Variants from this one on are the same as those from 0 on, but never allow a second ad.</summary>
    const int FirstSingleAdVariant = 20;

    /// <summary>Setting value that keeps waiting for the first ad in the hub.</summary>
    const int WaitsAfterSplash = 2;

    // Values of ObjectAdsCf.OpenAdShowtype that wait for an app-open ad. For AppOpenFirst, an interstitial may replace it.
    const int AppOpenOnly = 0, AppOpenFirst = 2, AppOpenAtStart = 4;

    /// <summary>Value of <see cref="ObjectAdsCf.OpenAdShowtype"/> that tries once more when the time is up.</summary>
    const int InterstitialFirst = 3;

    /// <summary>Seconds since the wait for the first ad began, or <see cref="WaitFinished"/>.</summary>
    float tcheckFirstShow;

    /// <summary>Value of <see cref="tcheckFirstShow"/> at the last check.</summary>
    float tpreCheck = -1;

    /// <summary>Seconds for which the cover has been shown.</summary>
    float timeCount4ShowFirstAds;

    /// <summary>1 while the cover is shown before the first ad, otherwise 0.</summary>
    int stateShowFirstAds;

    /// <summary>Whether the first ad may still be shown.</summary>
    bool isAdsShowFirsted = true;

    /// <summary>Stops waiting for the first ad and prevents any further attempt.</summary>
    public void onFirstAdShow()
    {
        isAdsShowFirsted = false;
        tcheckFirstShow = WaitFinished;
    }

    void CheckFirstOpenGate()
    {
        if (AdsHelper.isRemoveAds(0))
        {
            Log.Info("mysdk: sdkmanager removeads not show first");
            tcheckFirstShow = WaitFinished;
            return;
        }
        var mode = AdsHelper.Instance?.isShowOpenAds(true) ?? 0;
        if (mode > 1) return;
        Log.Info("mysdk: sdkmanager ads open isshowopen=" + mode);
        tcheckFirstShow = WaitFinished;
    }

    void WaitForFirstAd()
    {
        var ads = AdsHelper.Instance;
        var limit = ads?.currConfig.OpenAdTimeWaitShowFirst ?? 0;
        if (tcheckFirstShow < limit) PollFirstAd(ads, limit);

        if (stateShowFirstAds != 1) return;
        timeCount4ShowFirstAds += Time.UnscaledDelta;
        if (timeCount4ShowFirstAds < CoverDuration) return;
        stateShowFirstAds = 0;
        TryFirstAd("Update5");
    }

    void PollFirstAd(AdsHelper? ads, float limit)
    {
        tcheckFirstShow += Time.Scale <= FrozenTimeScale ? Time.UnscaledDelta : Time.Delta;
        if (ads == null) return;
        if (ads.count4AdShowing > 0)
        {
            tcheckFirstShow = WaitFinished;
            return;
        }
        var isLast = tcheckFirstShow >= limit;
        if (tcheckFirstShow - tpreCheck < RetryInterval && !isLast) return;
        tpreCheck = tcheckFirstShow;
        if (!isAllowShowFirstOpen) return;

        var kind = ads.currConfig.OpenAdShowtype;
        if (kind is AppOpenOnly or AppOpenFirst or AppOpenAtStart)
        {
            PollAppOpenAd(ads, kind, isLast);
        }
        else if (ads.isFull4Show(AdsBase.PLFullSplash, isOpenAds: true, isAll: true))
        {
            ShowFirstAdCover();
        }
        else if (isLast && kind == InterstitialFirst)
        {
            tcheckFirstShow = WaitFinished;
            TryFirstAd("Update4");
        }
    }

    void PollAppOpenAd(AdsHelper ads, int kind, bool isLast)
    {
        if (GameHelperAndroid.isAppOpenAdLoaded())
        {
            tcheckFirstShow = WaitFinished;
            TryFirstAd("Update1");
        }
        else if (kind != AppOpenFirst)
        {
            return;
        }
        else if (isLast)
        {
            stateShowFirstAds = 0;
            TryFirstAd("Update2");
        }
        else if (tcheckFirstShow >= AppOpenAdTimeout && ads.isFull4Show(AdsBase.PLFullSplash, isOpenAds: true, isAll: true))
        {
            tcheckFirstShow = WaitFinished;
            TryFirstAd("Update3");
        }
    }

    void ShowFirstAdCover()
    {
        stateShowFirstAds = 1;
        tcheckFirstShow = WaitFinished;
        timeCount4ShowFirstAds = 0;
        PopupShowFirstAds.ActiveSelf = true;
        FreezeTime();
        Log.Info("mysdk: sdkmanager wait show first ok");
    }

    void TryFirstAd(string caller)
    {
        Log.Info("mysdk: sdkmanager doShowFirst " + caller);
        doShowFirst(isSetAllowShowFirst: false, isAllow: false);
    }

    /// <summary>Shows the first ad at the end of the splash, except in the earliest sessions.</summary>
    public void checShowFirst()
    {
        var firstSession = Prefs.GetInt(PrefKeys.FirstOpenAd, AppConfig.ShowSplashFirst);
        Log.Info($"mysdk: sdkmanager checShowFirst onfn loading isfirst={firstSession}, counSessionGame={counSessionGame}");
        if (counSessionGame >= firstSession) doShowFirst(isSetAllowShowFirst: false, isAllow: false);
        if (AdsHelper.Instance != null && AdsHelper.Instance.currConfig.OpenAdIsShowFirstOpen != WaitsAfterSplash)
            isAllowShowFirstOpen = false;
    }

    /// <summary>Shows the first ad if that is allowed and possible. Returns true if one is about to show.</summary>
    public bool doShowFirst(bool isSetAllowShowFirst, bool isAllow)
    {
        Log.Info($"mysdk: sdkmanager doShowFirst isSetAllowShowFirst={isSetAllowShowFirst}, isAllow={isAllow}, "
            + $"isAdsShowFirsted={isAdsShowFirsted}");
        var isRemoved = AdsHelper.isRemoveAds(0);
        if (isRemoved) isAllowShowFirstOpen = false;
        if (isRemoved || !isAdsShowFirsted)
        {
            EndPause();
            return false;
        }
        if (AdsHelper.Instance is not { count4AdShowing: 0 } ads)
        {
            // An ad that has paused the game ends the pause itself.
            if (flagTimeScale == 0) EndPause();
            return false;
        }
        if (isSetAllowShowFirst) isAllowShowFirstOpen = isAllow;

        var variant = ads.isNewlogFirtOpen;
        var isSingle = variant >= FirstSingleAdVariant;
        var allowSecond = !isSingle && counSessionGame >= Prefs.GetInt(PrefKeys.SecondFirstOpenAd, 1000);
        var flagShow = isSingle ? variant - FirstSingleAdVariant : variant;
        var isShown = variant >= 0 && GameHelper.Instance?.showAppOpenAdFirst(flagShow, allowSecond) == true;
        Log.Info($"mysdk: sdkmanager doShowFirst {(isShown ? "show" : "not show")} newlogic={variant}");
        if (!isShown)
        {
            EndPause();
            return false;
        }
        tcheckFirstShow = WaitFinished;
        BeginPause();
        return true;
    }
}
