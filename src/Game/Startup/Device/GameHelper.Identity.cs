using duzero.plugin.Android;

namespace duzero.sdk;

public sealed partial class GameHelper
{
    const string KeyHome = "mem_dt_iam";
    const int AtHome = 1;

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
        var code = countryCode = description.ToLowerInvariant();
        MainThread.Post(() =>
        {
            Log.Info("mysdk: GameHelper HandleGetCountryCode countryCode=" + code);
            Prefs.SetString(KeyCountry, code);
            FIRhelper.Instance.OrNull()?.checkcounty();
            if (previous == "" || code != previous) AdsHelper.Instance.OrNull()?.configWithRegion(false);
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
        if (AdsHelper.Instance.Exists()) AdsHelper.Instance.FbntFullECPMdefault = AdsFbEcpmDF.getDefault(code);
        FIRhelper.checkGroupTier(code);
    }
}
