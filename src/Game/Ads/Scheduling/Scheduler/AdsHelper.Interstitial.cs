using Myapi;

namespace duzero.sdk;

// Shows interstitials.
public sealed partial class AdsHelper
{
    /// <summary>The typeShowImg that allows only native and low-floor ads.</summary>
    const int NativesOnly = 4;

    /// <summary>Added to fullRwType to get the typeShowImg that tries rewarded ads first.</summary>
    const int SubstituteOffset = 10;

    /// <summary>Name of the network whose ad is on the screen or about to show.</summary>
    string nameShowFullGift = "";

    public int levelCurr4Full { get; private set; }

    /// <summary>
    /// Shows an interstitial if the rules allow one. If it returns false, the callback is never called. If true, the callback
    /// receives AD_SHOW and exactly one final state, that of the last ad to end.
    /// </summary>
    public bool showFull(string placement, int level, int countLose, int typeShowImg, int typeShowOnPlaying, bool isWaitAd,
        bool isHideBtClose, bool ischecknumover, AdCallBack? cb, bool isCheckDeltaTime, bool isAllowShow2)
    {
        var request = new FullRequest(placement.WithPrefix("full_"), typeShowOnPlaying, isWaitAd, isHideBtClose, ischecknumover)
        {
            AllowsSecond = isAllowShow2,
        };
        if (AreInterstitialsOff || isRemoveAdsInterval()) return false;
        if (typeShowOnPlaying >= 1 && currConfig.fullShowPlaying != 1) return false;
        if (IsOtherAdShowing()) return false;
        if (ischecknumover && !request.IsSplash && !PassesCallCount(level)) return false;
        if (!PassesLossCount(level, countLose)) return false;
        if (getCfAdsPlacement(request.Placement, -1) is { } settings)
        {
            if (settings.flagShow < 1) return false;
            typeShowImg = settings.flagShow - 1;
        }

        switch (checkShowFull(request.Placement, request.IsSplash, level, isCheckDeltaTime))
        {
            case MayShow:
                if (checkShowLogicFullRw(request.Placement)) typeShowImg = currConfig.fullRwType + SubstituteOffset;
                break;
            case MayShowNative:
                request.IsEarly = true;
                request.AllowsSecond = false;
                if (typeShowImg < 1) typeShowImg = NativesOnly;
                break;
            case TooSoon:
                loadFull4ThisTurn(request.Placement, request.IsSplash, level, 0, ischecknumover, null);
                return false;
            default:
                return false;
        }

        FIRhelper.logEvent("show_ads_full_call");
        if (request.IsSplash) FIRhelper.logEvent("show_ads_full_resume_call");
        levelCurr4Full = level;
        var order = currConfig.GetStepLevelShowfull(level);
        nameShowFullGift = fullWillShow(request.Placement, order);
        var sequence = new AdSequence(cb);
        if (!showFullCircle(request, typeShowImg, order, sequence, isDelayShow: full2WillShow(request.Placement, level) != ""))
        {
            if (!IsOnline) FIRhelper.logEvent("show_ads_full_fail_not_con");
            var next = request.Placement == AdsBase.PLFullSplash ? AdsBase.PLFullDefault : request.Placement;
            loadFull4ThisTurn(next, request.IsSplash, level, 0, ischecknumover, null);
            return false;
        }

        fullStoreCountLose = 0;
        deltaloverCountFull = 0;
        AdjustHelper.LogEvent(AdjustEventName.AdsFull);
        AdjustHelper.LogEvent(AdjustEventName.AdsTotal);
        LogEventApi.Instance().LogAds(AdsTypeLog.Interstitial, request.Placement);
        ShowSecondAd(request, sequence);
        AnalyticCommonParam.Instance().countShowAdsFull = IncrementCount(KeyFullShown);
        checkLogVipAds();
        CBShowFullGift?.Invoke(1);
        return true;
    }

    void ShowSecondAd(FullRequest request, AdSequence sequence)
    {
        var isAllowed = request.AllowsSecond && !IsTestDevice;
        if (isAllowed && currConfig.full2TypeShow is 1 or 3 && Allows(ExtraAds.AfterFull))
            showFull2(CreateSecondRequest(request, timeDelay: 2, nameShowFullGift), sequence);
        else
            Log4Err($"check_full_2_f0{request.AllowsSecond}{currConfig.full2TypeShow}_{currConfig.fullFlagFor2vscl}");
    }

    void OnFullEnded(FullRequest request, AdSequence sequence)
    {
        RestartGaps(isFull: true, isSecond: false, request.RestartsGap, request.IsEarly);
        if (request.AllowsSecond && currConfig.full2TypeShow is 4 or 6 && Allows(ExtraAds.AfterFull))
            showFull2(CreateSecondRequest(request, timeDelay: 0, ""), sequence);
    }

    SecondRequest CreateSecondRequest(FullRequest first, float timeDelay, string network) =>
        new(first.Placement, levelCurr4Full, first.HideClose, IsFull: true, first.OnPlaying, first.WaitAd, first.CountsCalls, timeDelay,
            network, CloseOnClick: true);

    /// <summary>Restarts the gaps between ads. Called when an ad starts, and again when it ends.</summary>
    void RestartGaps(bool isFull, bool isSecond, bool restartsGap, bool isEarly)
    {
        if (isFull && !restartsGap) return;
        var now = SdkUtil.SteadyMilis();
        if (isFull) tFullImgShow = now;
        else tGiftShow = now;
        if (isFull && (!isEarly || isSecond)) tFullShow = now;
        if (isSecond) tFull2Show = now;
    }

    static int IncrementCount(string key)
    {
        var count = Prefs.GetInt(key) + 1;
        Prefs.SetInt(key, count);
        return count;
    }
}
