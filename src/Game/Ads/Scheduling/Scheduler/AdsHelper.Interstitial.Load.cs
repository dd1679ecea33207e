using static duzero.sdk.AdCode;

namespace duzero.sdk;

// Loads interstitials before they are needed.
public sealed partial class AdsHelper
{
    /// <summary>A load may begin this many seconds before the first show is allowed.</summary>
    const int LoadLeadTime = 30;

    /// <summary>From this mode of the first ad on, the modes repeat, but no second ad follows.</summary>
    const int FirstModeWithoutSecondAd = 20;

    readonly NetworkWalk fullWalk = new();
    int idxFullShowCircle;

    public int level4ApplovinFull { get; private set; }
    bool HasIconNatives => currConfig.fullNtIsIc == 1;

    /// <summary>Loads an interstitial for the next show. The callback receives AD_LOAD_OK or AD_LOAD_FAIL.</summary>
    /// <param name="typeImg">0 for the usual networks; otherwise only a native ad (1), one with a low floor (2) or both (3).</param>
    public void loadFull4ThisTurn(string placement, bool isSplash, int level, int typeImg, bool ischecknumover, AdCallBack? cb)
    {
        placement = placement.WithPrefix("full_");
        if (!MayLoadInterstitial(isSplash, level, ischecknumover))
        {
            cb?.Invoke(AD_State.AD_LOAD_FAIL);
            return;
        }
        if ((typeImg & 1) != 0) LoadNativeFull(placement);
        var lowFloor = isSplash || (typeImg & 2) != 0 ? adsAdmobMyLower.OrNull() : null;
        lowFloor?.loadFull(placement, null);
        if (typeImg > 0)
        {
            cb?.Invoke(AD_State.AD_LOAD_FAIL);
            return;
        }

        // The mode of the first ad decides what is loaded for the splash.
        var mode = isNewlogFirtOpen % FirstModeWithoutSecondAd;
        var isFirstAd = placement == AdsBase.PLFullSplash;
        var usesOrder = !isFirstAd || mode > 7 || mode is 1 or 2;
        if (usesOrder)
        {
            loadFullCircle(placement, level, cb);
            checkLoadLogicFullRw(placement);
        }
        else
        {
            cb?.Invoke(AD_State.AD_LOAD_FAIL);
        }

        var allowsSecond = !isFirstAd || (usesOrder && isNewlogFirtOpen < FirstModeWithoutSecondAd);
        var hasSecond = allowsSecond && level >= currConfig.full2LevelStart && currConfig.full2TypeShow is 1 or 3;
        if (hasSecond) loadFull2(placement, level, null);

        // In mode 4, the first ad is a native one.
        var isNativeFirst = isFirstAd && isNewlogFirtOpen is 4 or 24;
        if (isNativeFirst || (!hasSecond && lowFloor == null)) LoadNativeFull(placement);
    }

    bool MayLoadInterstitial(bool isSplash, int level, bool ischecknumover)
    {
        if (!isinitCall || AreInterstitialsOff || countFullShowOfDay <= 0) return false;
        if (isSplash) return true;
        if (ischecknumover && deltaloverCountFull + 1 < CallsForInterstitial(level)) return false;
        return Sessions >= currConfig.fullSessionStart && level >= currConfig.fullLevelStart
            && PlaySeconds + LoadLeadTime >= currConfig.fullTimeStart;
    }

    void loadFullCircle(string placement, int lv, AdCallBack? cb)
    {
        if (currConfig.fullStepShowCircle.Count == 0 && currConfig.fullStepShowRe.Count == 0) initListFull();
        level4ApplovinFull = lv;
        var (circle, fallback) = OrderOf(currConfig.GetStepLevelShowfull(lv));
        ResetIfPastEnd(ref idxFullShowCircle, circle.Count);
        fullWalk.Start(circle, fallback, idxFullShowCircle, cb);
        fullWalk.TryNetworks((code, callback) => Load(AdFormat.ForInterstitial(code, HasIconNatives), code, placement, callback));
    }

    bool Load(AdFormat format, int code, string placement, AdCallBack callback)
    {
        if (getAdsFromId(code) is not { } network) return false;
        format.Load(network, placement, callback);
        return true;
    }

    void LoadNativeFull(string placement)
    {
        if (adsAdmobMy.Exists()) AdFormat.Native(HasIconNatives).Load(adsAdmobMy, placement, null);
    }

    (List<int> Circle, List<int> Fallback) OrderOf(StepLevelShowfull? slvf) =>
        slvf is { fullStepShowCircle.Count: > 0 }
            ? (slvf.fullStepShowCircle, slvf.fullStepShowRe)
            : (currConfig.fullStepShowCircle, currConfig.fullStepShowRe);

    /// <summary>Removes unavailable networks from the orders of interstitials.</summary>
    void initListFull() =>
        RemoveUnavailable("full helper listfull", currConfig.fullStepShowCircle, currConfig.fullStepShowRe, CanShowFirst,
            ref idxFullShowCircle);

    bool CanShowFirst(int code) =>
        IsServing(code switch
        {
            AdMobNative or AdMobRewardedInterstitial or AdMobRewarded => AdMob,
            MetaNative or MetaNativeAlias => Meta,
            _ => code,
        });
}
