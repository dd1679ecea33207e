using static duzero.sdk.FlatKey;

namespace duzero.sdk;

// Single-value remote settings of the service layer.
public sealed partial class FIRhelper
{
    static readonly FlatKey[] serviceKeys =
    [
        Custom("level_show_request_IDFA_iOS", text =>
        {
            // Once this request is turned off, it stays off.
            if (Prefs.GetInt(PrefKeys.TrackingRequestLevel, 2) >= 1) Prefs.SetInt(PrefKeys.TrackingRequestLevel, ParseInt(text));
        }),
        Text(PrefKeys.AdPlacements, live: text => AdsHelper.Instance?.parserConfigAdsPlacement(text)),
        Number("cf_ver_os_show_idfa"),
        Number("cf_ver_game_show_idfa"),
        Text("LvShowRate", PrefKeys.RatingLevels),
        Number(PrefKeys.ConnectionCheckStarts),
        Number(PrefKeys.ConnectionCheckLevel),
        Number("cf_adcanvas_CMP"),
        Number(PrefKeys.AdBoardsEnabled),
        Number(PrefKeys.AdBoardsAlwaysShown),
        Number(PrefKeys.AdBoardsClickable),
        Number(PrefKeys.AudioAdsEnabled),
        Number("cf_adaudio_CMP"),
        Number(PrefKeys.AudioAdInterval),
        Number(PrefKeys.AudioAdsBesideFullScreen),
        Number("cf_flag_mylog", "mem_flag_log"),
        Custom("cf_url_mylog", text =>
        {
            if (IsWebAddress(text)) Prefs.SetString(PrefKeys.EventLogUrl, text);
            else Log.Warn("mysdk: fir invalid event log URL: " + text);
        }),
        Number(PrefKeys.UnloadsOnLowMemory),
        Number("cf_per_post_adva", KeyReportedPercent, percent => perPostAdVa = percent),
        Number(PrefKeys.SplashSeconds, live: seconds => SDKManager.Instance!.updateTimeSplash(seconds)),
        Number(PrefKeys.FirstOpenAd),
        Number(PrefKeys.AudioMobCount, live: count => AdAudioHelper.Instance?.CfCountShowAudioMob = count),
        Number(PrefKeys.NativeFullScreenCloseDelay),
        Number(PrefKeys.SecondNativeCloseDelay),
        Number(PrefKeys.StartQuestions),
        Number(PrefKeys.ReportedPurchasePercent),
        Number(PrefKeys.NativeCollapse, live: on => Ads.useNativeCollapse = on),
        Number(PrefKeys.NativeBannerRefresh),
        Number("cf_ntcl_closeclick", PrefKeys.NativeCollapseClosesOnClick, on => Ads.isNtclCloseWhenClick = on),
        Number(PrefKeys.SecondFirstOpenAd),
        Text(PrefKeys.NativeFullScreenTapRules, live: text =>
        {
            (AdsHelper.Instance?.adsAdmobMy as INativeTapRules)?.setCfNtFullFbExcluse(text);
            (AdsHelper.Instance?.adsFb as INativeTapRules)?.setCfNtFullFbExcluse(text);
        }),
        Text(PrefKeys.NativeCollapseTapRules, live: text => (AdsHelper.Instance?.adsAdmobMy as AdsAdmobMy)?.setCfNtClFbExcluse(text)),
        Number(PrefKeys.NativeBannerMedia, live: on => (AdsHelper.Instance?.adsAdmobMy as AdsAdmobMy)?.setTypeBnnt(on)),
        Number(PrefKeys.AdErrorCheck, live: on => GameHelper.cfCheckAdErr(on == 1)),
        Number(PrefKeys.ErrorLogFlag, live: flag => flagLog4CheckErr = flag),
        Number(PrefKeys.RevenueThreshold, live: value => ValueDailyAdRevenew = value / UnitsPerDollar),
        Text(PrefKeys.RevenueThresholdGroups, live: parThresholdTroas),
        Text(PrefKeys.TopThresholds, live: parThresholdTop),
        Number("cf_splash_vn", PrefKeys.VietnameseSplash),
        Percentage(PrefKeys.ReportedSplashNativePercent, fraction => perPostAdsNtSplash = Math.Clamp(fraction, 0, 100)),
        Percentage(PrefKeys.ReportedSecondNativePercent, fraction => perPostAdsNtFull2 = Math.Clamp(fraction, 0, 1)),
        Text("cf_ntcl_flic", PrefKeys.NativeCollapseClicks, text => MainNetwork.setCfNtCl(text)),
        Text(PrefKeys.AdMobTargeting, live: text => MainNetwork.targetTing(text)),
        Number("cf_fb_per_post_ads", PrefKeys.MetaReportedPercent),
        Number(PrefKeys.SkipRule, live: rule => Ads.isApplyLogicSkip = rule),
        Text(PrefKeys.AudioAdNetworks, live: text => AdAudioHelper.Instance!.initListAdAu(text)),
    ];

    static AdsHelper Ads => AdsHelper.Instance!;
    static AdsAdmobMy MainNetwork => (AdsAdmobMy)Ads.adsAdmobMy!;

    static void parserCfGame() => ApplyAll(serviceKeys);

    static bool IsWebAddress(string text) =>
        Uri.TryCreate(text, UriKind.Absolute, out var address)
            && (address.Scheme == Uri.UriSchemeHttps || address.Scheme == Uri.UriSchemeHttp);
}
