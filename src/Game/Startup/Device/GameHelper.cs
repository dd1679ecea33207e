using duzero.plugin.Android;

namespace duzero.sdk;

/// <summary>The phone's functions for services and games: ids, country, notifications, vibration, links and app-open ads.</summary>
public sealed partial class GameHelper : Component
{
    public const string CountryDefault = "default";
    public const string KeyConfigVibrate = "key_config_vibrate";

    internal const string KeyAdsIdentify = "key_ads_identify";
    const string KeyCountry = "mem_countryCode";
    const string KeyLanguage = "mem_languageCode";

    public static GameHelper? Instance { get; private set; }

    /// <summary>Whether the consent form was requested in this run.</summary>
    public static bool isShowCMP;

    static GameHelper() => Statics.OnReset(() => isShowCMP = false);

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

    /// <summary>The phone's wall clock in Unix milliseconds.</summary>
    public static long CurrentTimeMilisReal() => GameHelperAndroid.CurrentTimeMilisReal();

    public static void ChangeSettingVibrate(bool value) => Prefs.SetInt(KeyConfigVibrate, value ? 1 : 0);

    public void Vibrate(Type_vibreate type)
    {
        if (Prefs.GetInt(KeyConfigVibrate, 1) == 0) return;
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
}
