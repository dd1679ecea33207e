using duzero.plugin.Android;

namespace duzero.sdk;

public sealed partial class GameHelper
{
    const string KeyTracking = "lv_show_request_idfa";

    public void configAppOpenAd(int timegb) => GameHelperAndroid.configAppOpenAd(timegb, AppConfig.AppOpenAdOrien);
    public void loadAppOpenAd() => GameHelperAndroid.loadAppOpenAd(AdsHelper.Instance.OrNull()?.OpenAdIdAndroid ?? "");
    public bool isAppOpenAdLoaded() => GameHelperAndroid.isAppOpenAdLoaded();
    public bool showAppOpenAd() => GameHelperAndroid.showAppOpenAd();
    public static void cfCheckAdErr(bool isCheck) => GameHelperAndroid.cfCheckAdErr(isCheck);

    /// <summary>Returns false: this platform never asks for permission to track.</summary>
    public static bool isRequestIDFA()
    {
        Log.Info("mysdk: GameHelper requestIDFA lvshowrequest=" + Prefs.GetInt(KeyTracking));
        return false;
    }

    public static void requestIDFA() => Prefs.SetInt(KeyTracking, -1);

    /// <summary>Shows the consent form, at most once. The ad layer receives the answer.</summary>
    public static bool showCMP()
    {
        if (isShowCMP || AdPrivacy.WasAsked)
        {
            GameAdsHelperBridge.OnConsentNotDue();
            return false;
        }
        isShowCMP = true;
        GameHelperAndroid.showCMP(false);
        return true;
    }
}
