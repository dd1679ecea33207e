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
            if (Prefs.GetInt("lv_show_request_idfa", 2) >= 1) Prefs.SetInt("lv_show_request_idfa", ParseInt(text));
        }),
        Text("cf_ads_placement", live: text => AdsHelper.Instance?.parserConfigAdsPlacement(text)),
        Number("cf_ver_os_show_idfa"),
        Number("cf_ver_game_show_idfa"),
        Text("LvShowRate", "mem_lv_showrate"),
        Number("cf_count_open_checkcon"),
        Number("cf_lv_checkcon"),
        Number("cf_adcanvas_CMP"),
        Number("cf_adcanvas_enable"),
        Number("cf_adcanvas_alshow"),
        Number("cf_adcanvas_click"),
        Number("cf_adaudio_enable"),
        Number("cf_adaudio_CMP"),
        Number("cf_adaudio_deltatime"),
        Number("cf_adaudio_cofull"),
        Number("cf_flag_mylog", "mem_flag_log"),
        Custom("cf_url_mylog", text =>
        {
            if (IsWebAddress(text)) Prefs.SetString("mem_url_log", text);
            else Log.Warn("mysdk: fir invalid event log URL: " + text);
        }),
        Number("is_unload_when_lowmem"),
        Number("cf_per_post_adva", KeyReportedPercent, percent => perPostAdVa = percent),
        Number("time_splash_scr", live: seconds => SDKManager.Instance!.updateTimeSplash(seconds)),
        Number("cf_show_first_open"),
        Number("cf_count_show_aodiomob", live: count => AdAudioHelper.Instance?.CfCountShowAudioMob = count),
        Number("cf_time_close_ntfull"),
        Number("cf_time_close_ntfull2"),
        Number("cf_show_langage"),
        Number("cf_per_post_iap"),
        Number("cf_use_native_cl", live: on => Ads.useNativeCollapse = on),
        Number("cf_bnnt_refresh"),
        Number("cf_ntcl_closeclick", "cf_ntcl_clos_w_click", on => Ads.isNtclCloseWhenClick = on),
        Number("cf_ss_show2_first"),
        Text("cf_ntfull_fb_excluse", live: text =>
        {
            (AdsHelper.Instance?.adsAdmobMy as INativeTapRules)?.setCfNtFullFbExcluse(text);
            (AdsHelper.Instance?.adsFb as INativeTapRules)?.setCfNtFullFbExcluse(text);
        }),
        Text("cf_ntcl_fb_excluse", live: text => (AdsHelper.Instance?.adsAdmobMy as AdsAdmobMy)?.setCfNtClFbExcluse(text)),
        Number("cf_bnnt_showmedia", live: on => (AdsHelper.Instance?.adsAdmobMy as AdsAdmobMy)?.setTypeBnnt(on)),
        Number("cf_check_ad_err", live: on => GameHelper.cfCheckAdErr(on == 1)),
        Number("flag_log_4check_err", live: flag => flagLog4CheckErr = flag),
        Number("cf_threshold_troas", live: value => ValueDailyAdRevenew = value / UnitsPerDollar),
        Text("cf_threshold_troasgr", live: parThresholdTroas),
        Text("cf_threshold_top", live: parThresholdTop),
        Number("cf_splash_vn", "cf_show_splash_vn"),
        Percentage("cf_post_ad_ntsplash", fraction => perPostAdsNtSplash = Math.Clamp(fraction, 0, 100)),
        Percentage("cf_post_ad_ntfull2", fraction => perPostAdsNtFull2 = Math.Clamp(fraction, 0, 1)),
        Text("cf_ntcl_flic", "mem_cf_ntcl_flic", text => MainNetwork.setCfNtCl(text)),
        Text("cf_admob_targeting", live: text => MainNetwork.targetTing(text)),
        Number("cf_fb_per_post_ads", "fb_mem_per_post"),
        Number("cf_logic_skip", live: rule => Ads.isApplyLogicSkip = rule),
        Text("cf_list_adaudio", live: text => AdAudioHelper.Instance!.initListAdAu(text)),
    ];

    static AdsHelper Ads => AdsHelper.Instance!;
    static AdsAdmobMy MainNetwork => (AdsAdmobMy)Ads.adsAdmobMy!;

    static void parserCfGame() => ApplyAll(serviceKeys);

    static bool IsWebAddress(string text) =>
        Uri.TryCreate(text, UriKind.Absolute, out var address)
            && (address.Scheme == Uri.UriSchemeHttps || address.Scheme == Uri.UriSchemeHttp);
}
