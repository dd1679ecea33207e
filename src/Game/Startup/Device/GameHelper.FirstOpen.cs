namespace duzero.sdk;

public sealed partial class GameHelper
{
    /// <summary>
    /// Shows the first ad of a run: the low-floor interstitial, else any interstitial, else the phone's own app-open ad, as far as
    /// <paramref name="flagShow"/> allows each. Returns true if one is about to show.
    /// </summary>
    public bool showAppOpenAdFirst(int flagShow, bool allow2)
    {
        Log.Info($"mysdk: ads open GameHelper showAppOpenAdFirst isAlowShowAppOpenAd={isAlowShowAppOpenAd} flagShow={flagShow} low2={allow2}");
        if (!isAlowShowAppOpenAd || AdsHelper.Instance.OrNull() is not { } ads || ads.isShowOpenAds(true) < 1)
        {
            isAlowShowAppOpenAd = true;
            return false;
        }
        if (flagShow is 1 or 2 && ads.adsAdmobMyLower.OrNull()?.showFull(AdsBase.PLFullSplash, 0, false, OnFirstAdState) == true)
            return true;
        if (flagShow >= 2
            && ads.showFull(AdsBase.PLFullSplash, GameRes.LevelCommon(), 0, flagShow - 3, 0, false, false, false, OnFirstAdState, false,
            allow2))
            return true;
        if (SDKManager.Instance.Exists()) SDKManager.Instance.currPlacement = AdsBase.PLFullSplash;
        return showAppOpenAd();
    }

    static void OnFirstAdState(AD_State state)
    {
        if (SDKManager.Instance.OrNull() is not { } manager) return;
        switch (state)
        {
            case AD_State.AD_SHOW:
                manager.PopupShowFirstAds.ActiveSelf = false;
                break;
            case AD_State.AD_SHOW_FAIL or AD_State.AD_CLOSE or AD_State.AD_SHOW_FAIL2 or AD_State.AD_CLOSE2:
                manager.EndPause();
                break;
        }
    }
}
