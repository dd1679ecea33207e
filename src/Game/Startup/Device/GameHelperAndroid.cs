/*
 * Forwards device requests to Android classes through the host runtime, calling their methods by
 * name. Results return directly, except for the advertising id, which comes back later as a host
 * message that GameHelper handles. Exceptions aren't caught here, so callers that can go on
 * without a function, such as GameHelper.Vibrate and appReview, catch them.
 */
using duzero.sdk;
using Platform;

namespace duzero.plugin.Android;

/// <summary>The phone's device functions, one wrapper each.</summary>
public static class GameHelperAndroid
{
    /// <summary>The <see cref="FIRhelper.isAdSkip"/> that turns off the rules for test devices.</summary>
    internal const byte SkipsTestDeviceRule = 97;

    const string IntentClass = "android.content.Intent";

    /// <summary>
    /// Read again on each call, so a wrapper passes the activity that is current at that moment.
    /// </summary>
    static object Activity => HostBridge.Runtime.CurrentActivity;
    /// <summary>
    /// Each access creates a new host object, so no wrapper can rely on state kept in the object of
    /// an earlier call.
    /// </summary>
    static IHostObject GameUtil => HostBridge.Runtime.New("duzero.plugin.util.GameUtil");

    /// <summary>
    /// GameHelper.DetectCountry stores this number as the home flag, in which 1 means at home.
    /// </summary>
    public static int isVn() => GameUtil.Call<int>("isVn", Activity);
    public static string getCountryCode(bool isRequestPermission) => GameUtil.Call<string>("getCountryCode", Activity, isRequestPermission);
    public static string getDetectedCountryCode() => GameUtil.Call<string>("getDetectedCountryCode", Activity);
    public static string getLanguageCode() => GameUtil.Call<string>("getLanguageCode", Activity);

    /// <summary>Requests the advertising id, which arrives later in the message HandleGetAdsIdentify.</summary>
    public static void getAdsIdentify() => GameUtil.Call("getAdsIdentify", Activity);
    /// <summary>
    /// The host method has a different name, isContainDeviceId. Names in these strings aren't
    /// checked by the compiler, so a rename here must leave them alone.
    /// </summary>
    public static bool isContainDeviceTest(string deviceId) => GameUtil.Call<bool>("isContainDeviceId", deviceId);

    /// <summary>Always returns false: the game doesn't look for other apps.</summary>
    public static bool checkPackageAppIsPresent(string pkg) => false;
    /// <summary>
    /// GameHelper.Vibrate supplies the pairs, for example 100 and 200 ms for Vib_Max. It passes an
    /// amplitude of -1 for error, success and warning.
    /// </summary>
    public static void Vibrate(int amply, int lenght) => GameUtil.Call("vibrate", Activity, amply, lenght);
    public static void appReview() => GameUtil.Call("appReview", Activity);
    public static int getFreeMem() => GameUtil.Call<int>("getFreeMem", Activity);
    public static void switchFlash(bool isOn) => GameUtil.Call("switchFlash", Activity, isOn);
    public static void ScreenInfo() => GameUtil.Call("ScreenInfo", Activity);
    public static long CurrentTimeMilisReal() => HostBridge.Runtime.New("duzero.plugin.util.TimeUtil").Call<long>("getTimeLocal", Activity);

    /// <summary>
    /// The skip flag is computed at the time of this call, so a later change to it reaches the
    /// phone only when this is called again.
    /// </summary>
    public static void configAppOpenAd(int timeBg, int orien) => GameUtil.Call("configAppOpenAd", timeBg, SkipFlag());
    public static void loadAppOpenAd(string adUnitId) => GameUtil.Call("loadAppOpenAd", adUnitId);
    public static bool isAppOpenAdLoaded() => GameUtil.Call<bool>("isAppOpenAdLoaded");
    public static bool showAppOpenAd() => GameUtil.Call<bool>("showAppOpenAd");
    public static void showCMP(bool istest) => GameUtil.Call("ShowconsentCMP", Activity, istest);
    public static void fixbugBanner() => GameUtil.Call("fixBannerBug");
    public static void sendFlagCheckMaxAdsErr() => GameUtil.Call("cbCheckAdErr");
    public static void cfCheckAdErr(bool isCheck) => GameUtil.Call("cfCheckAdErr", isCheck);

    public static void setupEnviromentNotify(string nameAc, string nameIcon) =>
        GameUtil.Call("setupEnviromentNotify", Activity, nameAc, nameIcon);
    public static void setupLocalNotifyNotify(string dataNoti) => GameUtil.Call("setupPushNotify", Activity, dataNoti);
    /// <summary>
    /// The host takes the title and message before the delay, while this method takes the delay
    /// first. Swapping the two strings would still compile.
    /// </summary>
    public static int pushNotify(int timeFireInseconds, string title, string msg) =>
        GameUtil.Call<int>("pushNoti", Activity, title, msg, timeFireInseconds);
    public static void cancelNoti(string ids) => GameUtil.Call("cancelNoti", Activity, ids);

    /// <summary>
    /// Returns 97 when isApplyLogicSkip is 0 or 1, and isAdSkip otherwise. With isAdSkip at 5, a
    /// value of 1 gives 97 and a value of 2 gives 5. Without an AdsHelper the pattern doesn't match
    /// null, so isAdSkip applies, or 0 if FIRhelper is missing too.
    /// </summary>
    static int SkipFlag()
    {
        var skip = FIRhelper.Instance?.isAdSkip ?? 0;
        return AdsHelper.Instance?.isApplyLogicSkip is 0 or 1 ? SkipsTestDeviceRule : skip;
    }

    /// <summary>Shares a text and an optional URL with an app that the player chooses.</summary>
    public static void Share(string body, string subject, string url, string[] filePaths, string mimeType, bool chooser, string chooserText)
    {
        Log.Info("mysdk ShareAndroid 1");
        var intent = HostBridge.Runtime.New(IntentClass);
        Log.Info("mysdk ShareAndroid 2");
        intent.Call("setAction", "android.intent.action.SEND");
        Log.Info("mysdk ShareAndroid 23");
        intent.Call("setType", mimeType);
        Log.Info("mysdk ShareAndroid 24");
        intent.Call("putExtra", "android.intent.extra.SUBJECT", subject);
        Log.Info("mysdk ShareAndroid 25");
        intent.Call("putExtra", "android.intent.extra.TEXT", body);
        Log.Info("mysdk ShareAndroid 3");
        // A null or empty url leaves a plain text share without a stream extra.
        if (!string.IsNullOrEmpty(url))
        {
            Log.Info("mysdk ShareAndroid 31");
            intent.Call("putExtra", "android.intent.extra.STREAM",
                HostBridge.Runtime.New("android.net.Uri").Call<IHostObject>("parse", url));
        }
        if (chooser)
        {
            Log.Info("mysdk ShareAndroid 31");
            // The chooser wraps the finished SEND intent, so the extras must be set before this
            // step. Without a chooser, the SEND intent itself is started.
            intent = HostBridge.Runtime.New(IntentClass).Call<IHostObject>("createChooser", intent, chooserText);
        }
        else
        {
            Log.Info("mysdk ShareAndroid 32");
        }
        ((IHostObject)Activity).Call("startActivity", intent);
        Log.Info("mysdk ShareAndroid 4");
    }
}
