using System.Collections;

namespace duzero.sdk;

// Starts the ad layer, and updates its rules while it runs.
public sealed partial class AdsHelper
{
    const float ReadyTimeout = 7;
    const float CheckInterval = 5;

    /// <summary>Seconds that the player has to answer the request for tracking before the networks start.</summary>
    const float TrackingRequestTime = 10;

    /// <summary>With a shorter time until the first interstitial, its load isn't delayed.</summary>
    const int MinFirstLoadDelay = 30;

    /// <summary>Whether the networks have been started. Nothing loads before that.</summary>
    bool isinitCall;

    /// <summary>Whether banners may show. Earlier requests wait for it.</summary>
    bool isInitSuc;
    bool isCheckLoadFullStart;

    bool IsFirstLoadDelayed => currConfig.fullTimeStart >= MinFirstLoadDelay && PlaySeconds < currConfig.fullTimeStart - LoadLeadTime;

    protected override void OnStart()
    {
        if (Instance != this) return;
        currConfig.checkDayActive();
        checkTotalShowGiftFull();
        checkSpecialCon(true);
        RebuildOrders();
        var cameFromIron = AppsFlyerHelperScript.Instance?.checkSameSource("ir") ?? false;
        statusLogicIron = cameFromIron ? Prefs.GetInt(PrefKeys.LevelPlayRule) : 0;
        wrapperInitAds();
        After(ReadyTimeout, onAdsInitSuc);
        countTryCheckRemoveInterval = 0;
        checkRemoveAdsInterval();
        CallPhone(() => GameHelper.cfCheckAdErr(Prefs.GetBool(PrefKeys.AdErrorCheck)));
        FIRhelper.logEvent("splash_session");
        isCheckLoadFullStart = IsFirstLoadDelayed;
        ConfigureAppOpenAd();
    }

    protected override void OnFrame()
    {
        if (Instance != this) return;
        CheckRunningAds();
        CheckTimedRemoval();
        if (isCheckLoadFullStart && PlaySeconds >= currConfig.fullTimeStart - LoadLeadTime)
        {
            Log.Info($"mysdk: ads helper load full when fullTimeStart={currConfig.fullTimeStart}");
            isCheckLoadFullStart = false;
            loadFull4ThisTurn(AdsBase.PLFullDefault, isSplash: false, GameRes.LevelCommon(), 0, ischecknumover: false, null);
        }
        CheckDelayedBanner();
    }

    void wrapperInitAds()
    {
        if (GameHelper.isRequestIDFA())
        {
            GameHelper.requestIDFA();
            After(TrackingRequestTime, initAds);
        }
        else
        {
            initAds();
        }
    }

    /// <summary>Starts all networks, once per run.</summary>
    public void initAds()
    {
        if (isinitCall) return;
        isinitCall = true;
        Run(StartNetworks());
    }

    /// <summary>
    /// Starts one network per frame, so that no frame waits for all of them. One that fails to start doesn't hold up the others.
    /// </summary>
    IEnumerator StartNetworks()
    {
        var enabled = listAds.Values.Where(network => network.isEnable).ToArray();
        foreach (var network in enabled)
        {
            yield return null;
            try
            {
                network.InitAds();
            }
            catch (Exception e)
            {
                network.isEnable = false;
                Log.Error($"mysdk: ads {network.getname()} failed to start", e);
            }
        }
        if (!Array.TrueForAll(enabled, network => network.isEnable)) RebuildOrders();
        Run(LoadFirstAds());
    }

    /// <summary>Loads the splash ads, then an interstitial and a rewarded ad, a few seconds apart.</summary>
    IEnumerator LoadFirstAds()
    {
        yield return Wait.Seconds(0.2f);
        if (isShowOpenAds(true) > 0)
        {
            if (adsAdmobMyLower.Exists()) adsAdmobMyLower.loadFull(AdsBase.PLFullSplash, null);
            loadFull4ThisTurn(AdsBase.PLFullSplash, isSplash: true, GameRes.LevelCommon(), 0, ischecknumover: false, null);
            if (currConfig.OpenAdShowtype is 0 or 2 or 3) CallPhone(() => GameHelper.Instance?.loadAppOpenAd());
        }
        yield return Wait.Seconds(2.1f);
        if (isFullLoadStart)
            loadFull4ThisTurn(AdsBase.PLFullSplash, isSplash: false, GameRes.LevelCommon(), 0, ischecknumover: false, null);
        if (!isGiftLoadStart) yield break;
        yield return Wait.Seconds(6);
        loadGift4ThisTurn(AdsBase.PLGiftDefault, GameRes.LevelCommon(), null);
    }

    /// <summary>Called when the ad layer is ready, which a mediation may report before the timeout.</summary>
    public void onAdsInitSuc()
    {
        isInitSuc = true;
        ShowPendingBanners();
    }

    /// <summary>Applies rules that have changed, and stores them.</summary>
    public void configWithRegion(bool iSFromFir)
    {
        currConfig.saveAllConfig();
        checkSpecialCon(true);
        RebuildOrders();
        initECPMFloorAdMobMy(iSFromFir);
        initECPMFloorMytarget();
        if (isDisableAds(0)) HideAllBanners();
        isCheckLoadFullStart |= IsFirstLoadDelayed;
        if (iSFromFir) AdsProcessCB.Instance().Enqueue(ConfigureAppOpenAd, 1);
    }

    public void reinit()
    {
        checkSpecialCon(false);
        RebuildOrders();
    }

    void RebuildOrders()
    {
        initListBN();
        initListNative();
        initListFull();
        initListFull2();
        initListGift();
    }

    void ConfigureAppOpenAd() => CallPhone(() => GameHelper.Instance?.configAppOpenAd(currConfig.OpenAdTimeBg));

    /// <summary>Calls the phone. If it doesn't answer, the ad layer continues without it.</summary>
    static void CallPhone(Action call)
    {
        try
        {
            call();
        }
        catch (InvalidOperationException e)
        {
            Log.Warn("mysdk: ads phone not available: " + e.Message);
        }
    }
}
