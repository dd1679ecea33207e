using duzero.sdk;

/// <summary>Shows an ad when the player comes back to the game.</summary>
public sealed partial class GameAdsHelperBridge
{
    // Values of OpenAdShowtype in the profile; any other shows only an interstitial.
    const int AppOpenOnly = 0, AppOpenFirst = 2, InterstitialFirst = 3;

    /// <summary>When the last ad that was shown on a return to the game ended, in milliseconds.</summary>
    static long tShowAppOpenAd;

    static void _showOpenAds()
    {
        if (AdsHelper.Instance.OrNull() is not { count4AdShowing: 0 } ads) return;
        if (SdkUtil.SteadyMilis() - tShowAppOpenAd < ads.currConfig.OpenAdDelTimeOpen * 1000L || ads.isShowOpenAds(false) < 1) return;
        if (GameHelper.Instance.OrNull() is { isAlowShowAppOpenAd: false } phone)
        {
            // The player is coming back from an ad or a web page, so the next ad shows only on their next return.
            phone.isAlowShowAppOpenAd = true;
            return;
        }
        var isShown = ads.currConfig.OpenAdShowtype switch
        {
            AppOpenOnly => ShowAppOpenAd(ads),
            AppOpenFirst => ShowAppOpenAd(ads) || ShowInterstitial(ads, loadsAppOpenAd: true),
            InterstitialFirst => ShowInterstitial(ads, loadsAppOpenAd: false) || ShowAppOpenAd(ads) || LoadAppOpenAd(),
            _ => ShowInterstitial(ads, loadsAppOpenAd: false),
        };
        if (isShown) BeginPause();
    }

    static bool ShowAppOpenAd(AdsHelper ads)
    {
        if (GameHelper.Instance.OrNull()?.showAppOpenAd() != true) return false;
        AdsHelper.onAdShowStart(AdsBase.PLFullResume, Format, Mediation, ads.OpenAdIdAndroid);
        return true;
    }

    /// <summary>Loads an ad for the next return. Always returns false, because nothing shows now.</summary>
    static bool LoadAppOpenAd()
    {
        GameHelper.Instance.OrNull()?.loadAppOpenAd();
        return false;
    }

    static bool ShowInterstitial(AdsHelper ads, bool loadsAppOpenAd) =>
        ads.showFull(AdsBase.PLFullResume, GameRes.LevelCommon(), 0, 0, 0, false, false, false, state =>
        {
            if (!AdsHelperWrapper.IsEnd(state)) return;
            EndPause();
            if (loadsAppOpenAd) LoadAppOpenAd();
        }, false, false);

    static void BeginPause()
    {
        if (SDKManager.Instance.OrNull() is not { } manager) return;
        manager.BeginPause();
        manager.showWait4ShowFull();
    }

    static void EndPause()
    {
        tShowAppOpenAd = SdkUtil.SteadyMilis();
        SDKManager.Instance.OrNull()?.EndPause();
    }
}
