namespace duzero.sdk;

/// <summary>Operations whose rules are still to land; until then they refuse.</summary>
public sealed partial class AdsHelper
{
    public void initAds() { }
    public void onAdsInitSuc() { }
    public void configWithRegion(bool iSFromFir) { }
    public void onCloseFullGift(bool isFull) { }

    public static bool isRemoveAds(int flagCheckGift) => false;
    public static void setRemoveAds(int flag, int timeRemoveHours, int timeBuy) { }
    public static void resetAdsSub() { }
    public static long timePurchaseRemoveAdWithTime() => 0;

    public static void onAdLoad(string placement, string adFormat, string adUnitId, string mediation) { }
    public static void onAdLoadResult(string placement, string adFormat, string adUnitId, string mediation, string adNetwork, bool loadResult) { }
    public static void onAdImpresstion(string placement, string adUnitId, string adFormat, string mediation, string adNetwork, float revalue, long originMicro) { }
    public static void onAdClick(string placement, string adFormat, string mediation, string adNetwork, string adUnitId) { }
    public static void onAdShowStart(string placement, string adFormat, string mediation, string adUnitId) { }
    public static void onAdShowEnd(string placement, string adFormat, string mediation, string adNetwork, string adUnitId, bool isShow, string resion) { }
    public void setEcpmNtFull4Fb(long microValue) { }
    public void initECPMFloorMytarget() { }
    public void checkChangeSpecialCon() { }

    public bool showFull(string placement, int level, int countLose, int typeShowImg, int typeShowOnPlaying, bool isWaitAd, bool isHideBtClose, bool ischecknumover, AdCallBack? cb, bool isCheckDeltaTime, bool isAllowShow2) => false;
    public void loadFull4ThisTurn(string placement, bool isSplash, int level, int typeImg, bool ischecknumover, AdCallBack? cb) => cb?.Invoke(AD_State.AD_LOAD_FAIL);
    public bool isFull4Show(string placement, bool isOpenAds, bool isAll) => false;

    public int showGift(string placement, int lv, bool isShowWait, AdCallBack? cb, bool isHideBtClose, bool isAllowShow2, bool isautoClosentfullwhenClick) => -2;
    public void loadGift4ThisTurn(string placement, int lv, AdCallBack? cb) => cb?.Invoke(AD_State.AD_LOAD_FAIL);
    public bool isGift4Show(string placement, bool isAll) => false;

    public int isShowOpenAds(bool isShowFirst) => 0;
    public void waitStatusAdsCloseErr() { }

    public void showBanner(string placement, AD_BANNER_POS location, App_Open_ad_Orien orien, int flagCollapse, int width, int maxH, float dxCenter, int dfFlagShow, int lvShow) { }
    public void hideBanner(int type, bool isOnlyBn) { }
    public void destroyBanner() { }
    public void hideOtherBanner(int typeAdsShow) { }
    public void onBannerLoadOk(int adsType) { }
    public void onBannerLoadFail(int adsType) { }
    public void prebannerwhenCloseNtCl() { }
    public void onBnClCb(string placement, AD_State state) => CB4BnCl?.Invoke(placement, state);
    public void onGetBanner(int adType, Box place) => CBGetHighBanner?.Invoke(adType, place);

    public bool showBannerCollapse(string placement, AD_BANNER_POS location, App_Open_ad_Orien orien, int width, int maxH, float dxCenter, int dfFlagShow, int lvShow) => false;
    public void hideBannerCollapse(bool isDestroy) { }
    public void showBannerRect(string placement, AD_BANNER_POS location, float width, int maxH, float dxCenter, float dyVertical, int dfFlagShow) { }
    public void hideBannerRect() { }

    public void showNative(string placement, AdsNativeObject? obAds, bool isRefresh, bool stillShowWhenRmAd, AdCallBack? cb, int dfShow) { }
    public void loadNative(string placement, bool stillShowWhenRmAd) { }
    public void loadNative4NextShow(string placement, bool stillShowWhenRmAd) { }
    public void loadNativeCl4NextShow(string placement) { }
    public void loadRectNt(string placement) { }
    public void showRectNt(string placement, int pos, int orien, float width, float height, float dx2, float dy) { }
    public void hideRectNt() { }
    public void hideNtCl() { }

    public AdCfPlacement? getCfAdsPlacement(string pl, int dfValue) => null;
    public void parserConfigAdsPlacement(string obj) { }
    public void checkCampain(bool isCheck) { }
    public void checkWaitCampain(Dictionary<string, ObjectAdsCf>? dicWait4Campain) { }

    static void Shown(int kind) => CBShowFullGift?.Invoke(kind);
}
