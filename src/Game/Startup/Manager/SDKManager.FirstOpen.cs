using duzero.plugin.Android;

namespace duzero.sdk;

// The full-screen advertisement right after the start.
public sealed partial class SDKManager
{
    const float StoppedClock = 0.00001f;

    /// <summary>Longer than any limit, so that the wait ends.</summary>
    const float WaitIsOver = 10000;
    const float SecondsBetweenTries = 0.5f;
    const float SecondsOfCover = 1;

    /// <summary>After this time, an interstitial can replace the app-open ad.</summary>
    const float SecondsForAppOpenAd = 12;

    /// <summary>The setting's value that keeps waiting for the first ad in the hub, after the splash.</summary>
    const int WaitsAfterSplash = 2;

    float tcheckFirstShow;
    float tpreCheck = -1;
    float timeCount4ShowFirstAds;
    int stateShowFirstAds;
    bool isAdsShowFirsted = true;

    /// <summary>Stops waiting for the first ad and prevents any further attempt.</summary>
    public void onFirstAdShow()
    {
        isAdsShowFirsted = false;
        tcheckFirstShow = WaitIsOver;
    }

    void CheckFirstOpenGate()
    {
        if (AdsHelper.isRemoveAds(0))
        {
            Log.Info("mysdk: sdkmanager removeads not show first");
            tcheckFirstShow = WaitIsOver;
            return;
        }
        var mode = AdsHelper.Instance.OrNull()?.isShowOpenAds(true) ?? 0;
        if (mode > 1) return;
        Log.Info("mysdk: sdkmanager ads open isshowopen=" + mode);
        tcheckFirstShow = WaitIsOver;
    }

    void WaitForFirstAd()
    {
        var ads = AdsHelper.Instance.OrNull();
        var limit = ads?.currConfig.OpenAdTimeWaitShowFirst ?? 0;
        if (tcheckFirstShow < limit) LookForFirstAd(ads, limit);

        if (stateShowFirstAds != 1) return;
        timeCount4ShowFirstAds += Time.UnscaledDelta;
        if (timeCount4ShowFirstAds < SecondsOfCover) return;
        stateShowFirstAds = 0;
        TryFirstAd("Update5");
    }

    void LookForFirstAd(AdsHelper? ads, float limit)
    {
        tcheckFirstShow += Time.Scale <= StoppedClock ? Time.UnscaledDelta : Time.Delta;
        if (ads == null) return;
        if (ads.count4AdShowing > 0)
        {
            tcheckFirstShow = WaitIsOver;
            return;
        }
        var isLast = tcheckFirstShow >= limit;
        if (tcheckFirstShow - tpreCheck < SecondsBetweenTries && !isLast) return;
        tpreCheck = tcheckFirstShow;
        if (!isAllowShowFirstOpen) return;

        var kind = ads.currConfig.OpenAdShowtype;
        if (kind is 0 or 2 or 4) LookForAppOpenAd(ads, kind, isLast);
        else if (ads.isFull4Show(AdsBase.PLFullSplash, true, true)) CoverForFirstAd();
        else if (isLast && kind == 3)
        {
            tcheckFirstShow = WaitIsOver;
            TryFirstAd("Update4");
        }
    }

    void LookForAppOpenAd(AdsHelper ads, int kind, bool isLast)
    {
        if (GameHelperAndroid.isAppOpenAdLoaded())
        {
            tcheckFirstShow = WaitIsOver;
            TryFirstAd("Update1");
        }
        else if (kind != 2) return;
        else if (isLast)
        {
            stateShowFirstAds = 0;
            TryFirstAd("Update2");
        }
        else if (tcheckFirstShow >= SecondsForAppOpenAd && ads.isFull4Show(AdsBase.PLFullSplash, true, true))
        {
            tcheckFirstShow = WaitIsOver;
            TryFirstAd("Update3");
        }
    }

    void CoverForFirstAd()
    {
        stateShowFirstAds = 1;
        tcheckFirstShow = WaitIsOver;
        timeCount4ShowFirstAds = 0;
        PopupShowFirstAds.ActiveSelf = true;
        StopClock();
        Log.Info("mysdk: sdkmanager wait show first ok");
    }

    void TryFirstAd(string from)
    {
        Log.Info("mysdk: sdkmanager doShowFirst " + from);
        doShowFirst(false, false);
    }

    /// <summary>Shows the first ad at the end of the splash, unless it is too early a session.</summary>
    public void checShowFirst()
    {
        var firstSession = Prefs.GetInt("cf_show_first_open", AppConfig.ShowSplashFirst);
        Log.Info($"mysdk: sdkmanager checShowFirst onfn loading isfirst={firstSession}, counSessionGame={counSessionGame}");
        if (counSessionGame >= firstSession) doShowFirst(false, false);
        if (AdsHelper.Instance.Exists() && AdsHelper.Instance.currConfig.OpenAdIsShowFirstOpen != WaitsAfterSplash) isAllowShowFirstOpen = false;
    }

    /// <summary>Shows the first ad if that is allowed and possible. Returns true if one is about to show.</summary>
    public bool doShowFirst(bool isSetAllowShowFirst, bool isAllow)
    {
        Log.Info($"mysdk: sdkmanager doShowFirst isSetAllowShowFirst={isSetAllowShowFirst}, isAllow={isAllow}, isAdsShowFirsted={isAdsShowFirsted}");
        var isRemoved = AdsHelper.isRemoveAds(0);
        if (isRemoved) isAllowShowFirstOpen = false;
        if (isRemoved || !isAdsShowFirsted)
        {
            EndPause();
            return false;
        }
        if (AdsHelper.Instance.OrNull() is not { count4AdShowing: 0 } ads)
        {
            // An ad that has paused the game ends the pause itself.
            if (flagTimeScale == 0) EndPause();
            return false;
        }
        if (isSetAllowShowFirst) isAllowShowFirstOpen = isAllow;

        var variant = ads.isNewlogFirtOpen;
        var allowSecond = variant <= 19 && counSessionGame >= Prefs.GetInt("cf_ss_show2_first", 1000);
        var isShown = variant >= 0 && GameHelper.Instance.Exists()
            && GameHelper.Instance.showAppOpenAdFirst(variant < 20 ? variant : variant - 20, allowSecond);
        Log.Info($"mysdk: sdkmanager doShowFirst {(isShown ? "show" : "not show")} newlogic={variant}");
        if (!isShown)
        {
            EndPause();
            return false;
        }
        tcheckFirstShow = WaitIsOver;
        BeginPause();
        return true;
    }
}
