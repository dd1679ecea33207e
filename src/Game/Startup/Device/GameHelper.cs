using duzero.plugin.Android;
using Platform;

namespace duzero.sdk;

/// <summary>The phone's functions for services and games: ids, country, notifications, vibration, links and app-open ads.</summary>
public sealed class GameHelper : SceneSingleton<GameHelper>
{
    public const string CountryDefault = "default";
    public const string KeyConfigVibrate = PrefKeys.Vibration;

    internal const string KeyAdsIdentify = "key_ads_identify";
    const string KeyLanguage = "mem_languageCode";
    const string KeyDeviceId = "mem_device_id";
    const string KeyHome = "mem_dt_iam";
    const int AtHome = 1;
    const string StoreScheme = "market";
    const string ZeroedId = "0000000";

    /// <summary>Whether the consent form was requested in this run.</summary>
    public static bool isShowCMP;

    public string deviceid = "";

    /// <summary>Two lower-case letters; empty when unknown.</summary>
    public volatile string countryCode = "";
    public string languageCode = CountryDefault;

    /// <summary>The advertising id; empty when unknown.</summary>
    public volatile string AdsIdentify = "";

    /// <summary>
    /// Whether an app-open ad may show: not during the splash, and not while an ad or external page is open or right after that.
    /// </summary>
    public bool isAlowShowAppOpenAd;

    static GameHelper() => Statics.OnReset(() => isShowCMP = false);

    /// <summary>Returns the phone's wall clock in Unix milliseconds.</summary>
    public static long CurrentTimeMilisReal() => GameHelperAndroid.CurrentTimeMilisReal();

    public static void ChangeSettingVibrate(bool value) => Prefs.SetBool(KeyConfigVibrate, value);

    public void Vibrate(Type_vibreate type)
    {
        if (!Prefs.GetBool(KeyConfigVibrate, fallback: true)) return;
        var (amplitude, milliseconds) = type switch
        {
            Type_vibreate.Vib_Max => (100, 200),
            Type_vibreate.Vib_Error => (-1, 70),
            Type_vibreate.Vib_Success => (-1, 60),
            Type_vibreate.Vib_Waring => (-1, 50),
            Type_vibreate.Vib_Light => (70, 40),
            Type_vibreate.Vib_Medium => (85, 55),
            Type_vibreate.Vib_Heavy => (100, 70),
            _ => (60, 35),
        };

        try
        {
            GameHelperAndroid.Vibrate(amplitude, milliseconds);
        }
        catch (Exception e)
        {
            Log.Warn($"vibration failed: {e.Message}");
        }
    }

    public void configAppOpenAd(int timegb) => GameHelperAndroid.configAppOpenAd(timegb, AppConfig.AppOpenAdOrien);
    public void loadAppOpenAd() => GameHelperAndroid.loadAppOpenAd(AdsHelper.Instance?.OpenAdIdAndroid ?? "");
    public bool isAppOpenAdLoaded() => GameHelperAndroid.isAppOpenAdLoaded();
    public bool showAppOpenAd() => GameHelperAndroid.showAppOpenAd();
    public static void AllowAppOpenAd(bool isAllowed) => Instance?.isAlowShowAppOpenAd = isAllowed;
    public static void cfCheckAdErr(bool isCheck) => GameHelperAndroid.cfCheckAdErr(isCheck);

    /// <summary>Returns false: this platform never asks for permission to track.</summary>
    public static bool isRequestIDFA()
    {
        Log.Info("mysdk: GameHelper requestIDFA lvshowrequest=" + Prefs.GetInt(PrefKeys.TrackingRequestLevel));
        return false;
    }

    public static void requestIDFA() => Prefs.SetInt(PrefKeys.TrackingRequestLevel, -1);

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

    public static int pushNotify(int timeFireInseconds, string title, string msg)
    {
        Log.Info($"mysdk: GameHelper pushNotify when={timeFireInseconds}, title={title}, msg={msg}");
        return GameHelperAndroid.pushNotify(timeFireInseconds, title, msg);
    }

    public static void cancelNoti(string ids)
    {
        Log.Info("mysdk: GameHelper cancelNoti idsNoti=" + ids);
        GameHelperAndroid.cancelNoti(ids);
    }

    public static void switchFlash(bool isOn) => GameHelperAndroid.switchFlash(isOn);
    public static int getFreeMem() => GameHelperAndroid.getFreeMem();
    public static int getFreeDisk() => 10000;
    public static float getScreenWidth() => Screen.Width;

    /// <summary>
    /// Shows the first ad of a run: the low-floor interstitial, else any interstitial, else the phone's own app-open ad, as far as
    /// <paramref name="flagShow"/> allows each. Returns true if one is about to show.
    /// </summary>
    public bool showAppOpenAdFirst(int flagShow, bool allow2)
    {
        Log.Info("mysdk: ads open GameHelper showAppOpenAdFirst "
            + $"isAlowShowAppOpenAd={isAlowShowAppOpenAd} flagShow={flagShow} low2={allow2}");
        var ads = AdsHelper.Instance;
        if (!isAlowShowAppOpenAd || ads == null || ads.isShowOpenAds(true) < 1)
        {
            isAlowShowAppOpenAd = true;
            return false;
        }
        if (flagShow is 1 or 2 && ShowLowFloorInterstitial(ads)) return true;
        if (flagShow >= 2 && ShowInterstitial(ads, typeShowImg: flagShow - 3, allow2)) return true;
        SDKManager.Instance?.currPlacement = AdsBase.PLFullSplash;
        return showAppOpenAd();
    }

    static bool ShowLowFloorInterstitial(AdsHelper ads) =>
        ads.adsAdmobMyLower.OrNull()?.showFull(AdsBase.PLFullSplash, 0, isShow2: false, OnFirstAdState) == true;

    static bool ShowInterstitial(AdsHelper ads, int typeShowImg, bool isAllowShow2) =>
        ads.showFull(AdsBase.PLFullSplash, GameRes.LevelCommon(), 0, typeShowImg, 0, isWaitAd: false, isHideBtClose: false,
            ischecknumover: false, OnFirstAdState, isCheckDeltaTime: false, isAllowShow2);

    static void OnFirstAdState(AD_State state)
    {
        if (SDKManager.Instance is not { } manager) return;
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

    /// <summary>Returns 1 if the phone is in the developer's home country, and 3 until that is known.</summary>
    public static int getFlagVn() => Prefs.GetInt(KeyHome, 3);

    public bool isContainDeviceTest(string deviceId) => GameHelperAndroid.isContainDeviceTest(deviceId);
    public bool checkPackageAppIsPresent(string package) => GameHelperAndroid.checkPackageAppIsPresent(package);

    /// <summary>Requests the advertising id; <see cref="HandleGetAdsIdentify"/> receives it.</summary>
    public void getAdsIdentify()
    {
        Log.Info("mysdk: GameHelper call getAdsIdentify");
        GameHelperAndroid.getAdsIdentify();
    }

    /// <summary>Receives the phone's answer, on the phone's thread.</summary>
    public void HandleGetAdsIdentify(string description)
    {
        AdsIdentify = description;
        Log.Info("mysdk: GameHelper HandleGetAdsIdentify AdsIdentify=" + description);
        MainThread.Post(() => Prefs.SetString(KeyAdsIdentify, AdsIdentify));
    }

    /// <summary>Receives the phone's answer, on the phone's thread.</summary>
    public void HandleGetCountryCode(string description)
    {
        var previous = countryCode;
        var code = description.ToLowerInvariant();
        countryCode = code;
        MainThread.Post(() =>
        {
            Log.Info("mysdk: GameHelper HandleGetCountryCode countryCode=" + code);
            Prefs.SetString(PrefKeys.CountryCode, code);
            FIRhelper.Instance?.checkcounty();
            if (previous == "" || code != previous) AdsHelper.Instance?.configWithRegion(false);
            UseCountry(code);
        });
    }

    void DetectCountry()
    {
        countryCode = GameHelperAndroid.getDetectedCountryCode().ToLowerInvariant();
        Log.Info("mysdk: GameHelper getCountryCode countryCode=" + countryCode);
        var flag = getFlagVn();
        if (countryCode == "vn") flag = StoreHomeFlag("check_isvna1", AtHome);
        if (flag != AtHome) flag = StoreHomeFlag("check_isvna2", GameHelperAndroid.isVn());
        Log.Info("mysdk: GameHelper getCountryCode iam=" + flag);
    }

    int StoreHomeFlag(string eventName, int flag)
    {
        Prefs.SetInt(KeyHome, flag);
        FIRhelper.logEvent($"{eventName}{countryCode}_{flag}");
        return flag;
    }

    static void UseCountry(string code)
    {
        AdsHelper.Instance?.FbntFullECPMdefault = AdsFbEcpmDF.getDefault(code);
        FIRhelper.checkGroupTier(code);
    }

    public void rate() => appReview();

    /// <summary>Opens the phone's own review sheet. Returns false if there is none.</summary>
    public bool appReview()
    {
        try
        {
            GameHelperAndroid.appReview();
            return true;
        }
        catch (Exception e)
        {
            Log.Warn($"can't open the review sheet: {e.Message}");
            return false;
        }
    }

    public void gotoStore(string idapp) => Open(string.Format(AppConfig.urlstore, Uri.EscapeDataString(idapp)));
    public void gotoLink(string url) => Open(url);
    public void openFanpage(string pageid) => Open(AppConfig.urlFanpage + pageid);
    public string getlinkStore() => string.Format(AppConfig.urlstore, AppConfig.appid);
    public string getlinkHttpStore() => string.Format(AppConfig.urlstorehttp, AppConfig.appid);

    // Some addresses come from remote settings; anything but a web or store page could start a program.
    static void Open(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https" or StoreScheme) Links.Open(uri);
        else Log.Warn("blocked URL: " + address);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        if (Instance != this) return;
        HostBridge.Message += OnMessage;
        deviceid = GetInstallId();
        countryCode = Prefs.GetString(PrefKeys.CountryCode);
        isAlowShowAppOpenAd = true;
        AdsIdentify = Prefs.GetString(KeyAdsIdentify);
        if (AdsIdentify.StartsWith(ZeroedId, StringComparison.Ordinal)) AdsIdentify = "";
        else Log.Info("mysdk: GameHelper AdsIdentify=" + AdsIdentify);

        // The language of the last run applies if the phone can't be asked.
        languageCode = Prefs.GetString(KeyLanguage, CountryDefault);
        languageCode = GameHelperAndroid.getLanguageCode().ToLowerInvariant();
        Log.Info("mysdk: GameHelper getLanguageCode=" + languageCode);
        Prefs.SetString(KeyLanguage, languageCode);
        if (languageCode == "") languageCode = CountryDefault;
        FIRhelper.checkGroupTier(countryCode);
        MutilLanguage.Instance().initRes();
    }

    protected override void OnStart()
    {
        if (Instance != this) return;
        AdsHelper.Instance?.configWithRegion(false);
        if (countryCode is "" or CountryDefault)
        {
            DetectCountry();
        }
        else
        {
            UseCountry(countryCode);
            Log.Info("mysdk: GameHelper Start countryCode=" + countryCode);
        }
        if (AdsIdentify.Length <= 1) getAdsIdentify();
    }

    protected override void OnDestroy()
    {
        HostBridge.Message -= OnMessage;
        base.OnDestroy();
    }

    /// <summary>Returns a random id, created once per install, because two machines may share a name.</summary>
    static string GetInstallId()
    {
        if (Prefs.GetString(KeyDeviceId) is { Length: > 0 } stored) return stored;
        var id = Guid.NewGuid().ToString("N");
        Prefs.SetString(KeyDeviceId, id);
        return id;
    }

    // Called on the phone's thread.
    void OnMessage(string objectName, string method, string text)
    {
        if (objectName != Owner.Name) return;
        if (method == nameof(HandleGetAdsIdentify)) HandleGetAdsIdentify(text);
        else if (method == nameof(HandleGetCountryCode)) HandleGetCountryCode(text);
    }
}
