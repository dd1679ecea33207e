using Myapi;

namespace duzero.sdk;

// Rewarded ads: loading, rules and showing.
public sealed partial class AdsHelper
{
    const float RewardTimeout = 3;

    /// <summary>Gaps after a rewarded ad up to this length, in milliseconds, don't delay interstitials.</summary>
    const int ShortGap = 2000;

    readonly NetworkWalk giftWalk = new();
    int idxGiftShowCircle;
    bool isFirstShowGift = true;
    long tGiftShow;

    public int levelCurr4Gift { get; private set; }

    /// <summary>Whether a second ad starts together with a rewarded ad.</summary>
    bool HasSecondAdWithGift => currConfig.full2TypeShow is 2 or 3;

    /// <summary>Whether a second ad starts after a rewarded ad has closed.</summary>
    bool HasSecondAdAfterGift => currConfig.full2TypeShow is 5 or 6;

    /// <summary>Loads a rewarded ad for the next show. The callback receives AD_LOAD_OK or AD_LOAD_FAIL.</summary>
    public void loadGift4ThisTurn(string placement, int lv, AdCallBack? cb)
    {
        placement = placement.WithPrefix("gift_");
        if (!isinitCall || isDisableAds(2) || countGiftShowOfDay < 1)
        {
            cb?.Invoke(AD_State.AD_LOAD_FAIL);
            return;
        }
        if (isFirstShowGift && adsAdmobMy.Exists()) adsAdmobMy.loadGift(placement, null);
        loadGiftCircle(placement, cb);
        if (lv >= currConfig.full2LevelStart && HasSecondAdWithGift) loadFull2(placement, lv, null);
    }

    void loadGiftCircle(string placement, AdCallBack? cb)
    {
        var circle = currConfig.giftStepShowCircle;
        var fallback = currConfig.giftStepShowRe;
        if (circle.Count == 0 && fallback.Count == 0) initListGift();
        ResetIfPastEnd(ref idxGiftShowCircle, circle.Count);
        giftWalk.Start(circle, fallback, idxGiftShowCircle, cb);
        giftWalk.TryNetworks((code, callback) => Load(AdFormat.Rewarded, code, placement, callback));
    }

    /// <summary>
    /// Shows a rewarded ad. If it returns 0, the callback receives AD_REWARD_OK once when the reward is earned, and exactly one
    /// final state; if rewarded ads are removed, only AD_REWARD_OK, immediately. A negative result is a refusal without a
    /// callback: -1 none left today or too soon, -2 nothing to show, -3 another ad is on the screen, -4 disabled.
    /// </summary>
    public int showGift(string placement, int lv, bool isShowWait, AdCallBack? cb, bool isHideBtClose, bool isAllowShow2,
        bool isautoClosentfullwhenClick)
    {
        placement = placement.WithPrefix("gift_");
        if (isRemoveAds(1))
        {
            cb?.Invoke(AD_State.AD_REWARD_OK);
            return 0;
        }
        if (isDisableAds(2)) return -4;
        if (IsOtherAdShowing()) return -3;
        levelCurr4Gift = lv;
        var status = checkShowGift();
        if (status != 1)
        {
            if (status == 2) loadGift4ThisTurn(placement, lv, null);
            return -1;
        }

        FIRhelper.logEvent("show_ads_reward_call");
        nameShowFullGift = giftWillShow(placement);
        var sequence = new AdSequence(cb);
        var second = new SecondRequest(placement, lv, isHideBtClose, IsFull: false, 0, WaitAd: true, CountsCalls: false, TimeDelay: 2, "",
            isautoClosentfullwhenClick);
        var delay = checkAdShowIsSame(nameShowFullGift, full2WillShow(placement, lv)) ? SeparationDelay : 0;
        if (!showGiftCircle(placement, isShowWait, delay, sequence, isAllowShow2 ? second : null))
        {
            if (!IsOnline)
            {
                FIRhelper.logEvent("show_ads_reward_fail_not_con");
            }
            else if (isFirstShowGift)
            {
                isFirstShowGift = false;
                FIRhelper.logEvent("show_ads_reward_first_notok");
            }
            loadGift4ThisTurn(placement, lv, null);
            return -2;
        }

        AnalyticCommonParam.Instance().countShowAdsGift = IncrementCount(KeyGiftShown);
        checkLogVipAds();
        AdjustHelper.LogEvent(AdjustEventName.AdsGift);
        AdjustHelper.LogEvent(AdjustEventName.AdsTotal);
        LogEventApi.Instance().LogAds(AdsTypeLog.Reward, placement);
        After(RewardTimeout, () => sequence.Notify(AD_State.AD_SHOW_MISS_CB));
        if (isAllowShow2 && HasSecondAdWithGift && Allows(ExtraAds.AfterGift))
            showFull2(second with { Network = nameShowFullGift }, sequence);
        else
            Log4Err($"check_full_2_f9{isAllowShow2}{currConfig.full2TypeShow}_{currConfig.fullFlagFor2vscl}");
        CBShowFullGift?.Invoke(2);
        return 0;
    }

    bool showGiftCircle(string placement, bool isShowWait, float timeDelay, AdSequence sequence, SecondRequest? second)
    {
        if (isShowWait) timeDelay += WaitDelay;
        if (HasHighPriorityGift(placement) && TryShow(adsAdmobMy!, isFirstChoice: true)) return true;

        var circle = currConfig.giftStepShowCircle;
        var order = GiftOrder();
        var circleCount = circle.Count;
        for (var i = 0; i < order.Count; i++)
        {
            if (i < circleCount) idxGiftShowCircle = (idxGiftShowCircle + 1) % circleCount;
            var network = getAdsFromId(order[i]);
            if (network?.getGiftLoaded(placement) > 0 && TryShow(network, isFirstChoice: false)) return true;
        }
        return false;

        bool TryShow(AdsBase network, bool isFirstChoice)
        {
            nameShowFullGift = network.getGiftNetName();
            var show = new AdShow(placement, timeDelay, 0, HideClose: false, IsSecond: false, 0, CloseOnClick: false);
            if (!Show(network, AdFormat.Rewarded, show, sequence, () => OnGiftEnded(sequence, second))) return false;
            subCountShowGift();
            showTransFullGift();
            tGiftShow = SdkUtil.SteadyMilis();
            FIRhelper.logEvent("show_ads_reward");
            FIRhelper.logEvent($"show_ads_reward_{network.adsType}");
            if (isFirstChoice) FIRhelper.logEvent($"show_ads_reward_{network.adsType}_high");
            FIRhelper.logEvent("show_ads_total");
            logCountTotal();
            if (isShowWait) SDKManager.Instance?.showWait4ShowFull();
            return true;
        }
    }

    void OnGiftEnded(AdSequence sequence, SecondRequest? second)
    {
        RestartGaps(isFull: false, isSecond: false, restartsGap: true, isEarly: false);
        if (second != null && HasSecondAdAfterGift && Allows(ExtraAds.AfterGift))
            showFull2(second with { Level = levelCurr4Full, TimeDelay = 0 }, sequence);
        if (currConfig.fullDeltaTime4Gift > ShortGap) DelayInterstitials(currConfig.fullDeltaTime4Gift);
    }

    void DelayInterstitials(int milliseconds)
    {
        var earliest = SdkUtil.SteadyMilis() + milliseconds - GapBetweenInterstitials;
        tFullShow = Math.Max(tFullShow, earliest);
    }

    /// <summary>Returns whether a rewarded ad may show. 1: yes; 2: too soon after the last one; -1: none left today.</summary>
    public int checkShowGift()
    {
        if (countGiftShowOfDay < 1) return -1;
        return SdkUtil.SteadyMilis() - tGiftShow >= currConfig.giftDeltatime ? 1 : 2;
    }

    /// <summary>
    /// Returns whether the rotating order or, with <paramref name="isAll"/>, the fallback order has a loaded rewarded ad.
    /// </summary>
    public bool isGift4Show(string placement, bool isAll)
    {
        placement = placement.WithPrefix("gift_");
        if (isDisableAds(2)) return false;
        var circle = currConfig.giftStepShowCircle;
        var fallback = currConfig.giftStepShowRe;
        return circle.Exists(IsReady) || ((isAll || circle.Count == 0) && fallback.Exists(IsReady));

        bool IsReady(int code) => getAdsFromId(code)?.getGiftLoaded(placement) > 0;
    }

    string giftWillShow(string placement)
    {
        if (HasHighPriorityGift(placement)) return "admob";
        foreach (var code in GiftOrder())
        {
            var network = getAdsFromId(code);
            if (network?.getGiftLoaded(placement) > 0) return network.getGiftNetName();
        }
        return "";
    }

    /// <summary>
    /// Returns whether a high-priority ad of the main network overrides the order, as it does for players who came through LevelPlay.
    /// </summary>
    bool HasHighPriorityGift(string placement) => statusLogicIron > 0 && adsAdmobMy.Exists() && adsAdmobMy.getGiftLoaded(placement) == 2;

    List<int> GiftOrder()
    {
        var circle = currConfig.giftStepShowCircle;
        ResetIfPastEnd(ref idxGiftShowCircle, circle.Count);
        return [.. Rotated(circle, idxGiftShowCircle), .. currConfig.giftStepShowRe];
    }

    void initListGift() =>
        RemoveUnavailable("gift helper listgift", currConfig.giftStepShowCircle, currConfig.giftStepShowRe, IsServing,
            ref idxGiftShowCircle);
}
