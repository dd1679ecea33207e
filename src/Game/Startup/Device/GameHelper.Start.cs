/*
 * Starts the device helper and takes it down again. OnCreate claims Instance, subscribes to host
 * messages and loads the stored ids, country and language. OnStart then applies the stored country
 * or detects one, and requests an advertising id if none is known. Answers arrive in OnMessage,
 * which picks the handler by method name.
 */
using duzero.plugin.Android;
using Platform;

namespace duzero.sdk;

public sealed partial class GameHelper
{
    const string ZeroedId = "0000000";
    const string KeyDeviceId = "mem_device_id";

    protected override void OnCreate()
    {
        // A second helper leaves here with nothing subscribed or loaded, and the Instance check in
        // OnStart skips it as well.
        if (Instance.Exists()) return;
        Instance = this;
        HostBridge.Message += OnMessage;
        deviceid = GetInstallId();
        countryCode = Prefs.GetString(KeyCountry);
        languageCode = Prefs.GetString(KeyLanguage, CountryDefault);
        AdsIdentify = Prefs.GetString(KeyAdsIdentify);
        isAlowShowAppOpenAd = true;
        // An id that starts with seven zeros counts as unknown. Emptied here, it makes OnStart
        // request a new one.
        if (AdsIdentify.StartsWith(ZeroedId, StringComparison.Ordinal)) AdsIdentify = "";
        else Log.Info("mysdk: GameHelper AdsIdentify=" + AdsIdentify);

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
        AdsHelper.Instance.OrNull()?.configWithRegion(false);
        if (countryCode is "" or CountryDefault) DetectCountry();
        else
        {
            UseCountry(countryCode);
            Log.Info("mysdk: GameHelper Start countryCode=" + countryCode);
        }
        if (AdsIdentify.Length <= 1) getAdsIdentify();
    }

    protected override void OnDestroy()
    {
        // Removing a handler that was never added does nothing, so a duplicate helper can run this
        // too.
        HostBridge.Message -= OnMessage;
        if (Instance == this) Instance = null;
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
