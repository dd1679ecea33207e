using System.Collections;
using static duzero.sdk.AdCode;

namespace duzero.sdk;

// Chooses the network whose banner shows, and retries while none has loaded.
public sealed partial class AdsHelper
{
    const float BannerCheckInterval = 20;

    /// <summary>Milliseconds after which a loaded banner no longer counts as loaded.</summary>
    const long LoadedBannerLifetime = 60_000;

    /// <summary>Milliseconds from a failure to the next request.</summary>
    const long BannerRetryDelay = 20_000;

    readonly List<int> listStepShowBNCircle = [];
    readonly List<int> listStepShowBNRe = [];
    readonly NetworkWalk bnShowWalk = new(LogNoBanner);
    readonly NetworkWalk bnLoadWalk = new(LogNoBanner);
    int idxBNShowCircle;

    BannerStatus statusLoadBanner;
    bool isLoadBannerok;
    bool isCallReloadBanner;
    long tbnLoadFail, tbnLoadOk;

    void initListBN()
    {
        var isAnyEnabled = listAds.Values.Any(network => network.isEnable);
        Fill(listStepShowBNCircle, currConfig.bnStepShowCircle);
        AddMediations(listStepShowBNCircle);
        Fill(listStepShowBNRe, currConfig.bnStepShowRe);
        ResetIfPastEnd(ref idxBNShowCircle, listStepShowBNCircle.Count);
        Log.Info($"mysdk: ads bn listbn={FormatOrder(listStepShowBNCircle, listStepShowBNRe)}");
        initMyBanner();
        LoadPlacementSettings();

        void Fill(List<int> list, List<int> codes)
        {
            list.Clear();
            list.AddRange(codes.Where(IsUsable));
        }

        bool IsUsable(int code)
        {
            if (listAds.TryGetValue(code, out var network)) return network.isEnable || !isAnyEnabled;
            // The native banner isn't a network of its own; it needs the low-floor network to be available.
            return code == AdMobNative && listAds.ContainsKey(LowFloor);
        }
    }

    void initMyBanner()
    {
        var text = Prefs.GetString(PrefKeys.OwnBanners);
        if (text.Length >= 6 && text.Split(';', StringSplitOptions.RemoveEmptyEntries) is [var image, var action, ..])
        {
            imgBanner = image;
            actionBanner = action;
        }
    }

    void showBNCircle(string placement, int maxH)
    {
        FillEmptyOrders();
        ResetIfPastEnd(ref idxBNShowCircle, listStepShowBNCircle.Count);
        bnShowWalk.Start(listStepShowBNCircle, listStepShowBNRe, idxBNShowCircle, null);
        bnShowWalk.TryNetworks((code, next) =>
        {
            if (bnShowWalk.IsFromCircle) idxBNShowCircle = (idxBNShowCircle + 1) % listStepShowBNCircle.Count;
            if (BannerNetwork(code, out var isNative) is not { } network) return false;
            StartBannerWatch();
            bnCurrShow = isNative ? AdMobNative : code;
            if (isNative) network.showBnNt(placement, (int)bnPos, bnWidth, maxH, OnAdState, bnDxCenter);
            else network.showBanner(placement, (int)bnPos, bnWidth, maxH, OnAdState, bnDxCenter, highP: false);
            return true;

            void OnAdState(AD_State state)
            {
                if (state == AD_State.AD_LOAD_OK && bnIsCl) hideBanner(0, isOnlyBn: false);
                if (state == AD_State.AD_LOAD_OK || isShowBanner) next(state);
            }
        });
    }

    void loadBnCircle(string placement)
    {
        FillEmptyOrders();
        ResetIfPastEnd(ref idxBNShowCircle, listStepShowBNCircle.Count);
        bnLoadWalk.Start(listStepShowBNCircle, listStepShowBNRe, idxBNShowCircle, null);
        bnLoadWalk.TryNetworks((code, next) =>
        {
            if (BannerNetwork(code, out var isNative) is not { } network) return false;
            if (isNative) network.loadBnNt(placement, next);
            else network.loadBanner(placement, next);
            return true;
        });
    }

    /// <summary>Returns the network for a code. Two codes stand for the main network's native banner.</summary>
    AdsBase? BannerNetwork(int code, out bool isNative)
    {
        isNative = code is AdMobNative or LowFloor;
        return (isNative ? adsAdmobMy : listAds.GetValueOrDefault(code)).OrNull();
    }

    void FillEmptyOrders()
    {
        if (listStepShowBNCircle.Count == 0 && listStepShowBNRe.Count == 0) initListBN();
    }

    static void LogNoBanner() => FIRhelper.logEvent("ErrShowBanner");

    public void onBannerLoadOk(int adsType)
    {
        isLoadBannerok = true;
        statusLoadBanner = BannerStatus.Loaded;
        tbnLoadOk = SdkUtil.SteadyMilis();
        tbnLoadFail = tbnLoadOk;
    }

    public void onBannerLoadFail(int adsType)
    {
        if (statusLoadBanner == BannerStatus.Failed) return;
        statusLoadBanner = BannerStatus.Failed;
        tbnLoadFail = SdkUtil.SteadyMilis();
    }

    void StartBannerWatch()
    {
        if (isCallReloadBanner) return;
        isCallReloadBanner = true;
        tbnLoadOk = SdkUtil.SteadyMilis();
        tbnLoadFail = tbnLoadOk;
        Run(WatchBanner());
    }

    IEnumerator WatchBanner()
    {
        while (!isRemoveAds(0))
        {
            yield return Wait.Seconds(BannerCheckInterval);
            if (IsOnline) CheckBanner(SdkUtil.SteadyMilis());
        }
        isCallReloadBanner = false;
    }

    /// <summary>Requests the banner again after a failure, unless one has loaded before.</summary>
    void CheckBanner(long now)
    {
        if (statusLoadBanner == BannerStatus.Loaded && now - tbnLoadOk > LoadedBannerLifetime)
        {
            statusLoadBanner = BannerStatus.Unknown;
            tbnLoadOk = now;
            tbnLoadFail = now;
        }
        if (statusLoadBanner != BannerStatus.Failed || isLoadBannerok || now - tbnLoadFail < BannerRetryDelay) return;
        statusLoadBanner = BannerStatus.Unknown;
        tbnLoadFail = now;
        if (!isShowBanner) return;
        destroyBanner();
        ReshowBanner(0);
    }

    enum BannerStatus { Failed = -1, Unknown, Loaded }
}
