using duzero.plugin.Android;
using duzero.sdk;
using Platform;

/// <summary>
/// Handles the phone's messages about app-open ads, consent, tracking and focus. The phone addresses it by its object's name.
/// </summary>
public sealed partial class GameAdsHelperBridge : Component
{
    const string KeyTracking = "user_allow_track_ads";

    readonly Dictionary<string, Action<string>> handlers;

    public static GameAdsHelperBridge? Instance { get; private set; }

    /// <summary>
    /// Raised with 0 when the consent form opens (or, with the text "0", if none is due), and with 1 and the player's answer.
    /// </summary>
    public static event Action<int, string>? CBRequestGDPR;

    static GameAdsHelperBridge() => Statics.OnReset(() =>
    {
        CBRequestGDPR = null;
        tShowAppOpenAd = 0;
    });

    public GameAdsHelperBridge() => handlers = new()
    {
        ["showOpenAd"] = _ => _showOpenAds(),
        ["onAppOpenAdLoad"] = onAppOpenAdLoad,
        ["onAppOpenAdLoadResult"] = onAppOpenAdLoadResult,
        ["onAppOpenAdPaidEvent"] = onAppOpenAdPaidEvent,
        ["onAppOpenAdClicked"] = onAppOpenAdClicked,
        ["onAppOpenAdShowFailed"] = onAppOpenAdShowFailed,
        ["onAppOpenAdDismiss"] = onAppOpenAdDismiss,
        ["requestIDFACallBack"] = requestIDFACallBack,
        ["sendFlagCheckMaxAdsErr"] = _ => GameHelperAndroid.sendFlagCheckMaxAdsErr(),
        ["gameIsBecomeActive"] = _ => Log.Info("mysdk: ads GameAdsHelperBridge gameIsBecomeActive"
            + (AdsHelper.Instance.OrNull() is { } ads ? $"={ads.count4AdShowing}" : " AdsHelper null")),
        ["gameIsResignActive"] = _ => Log.Info("GameAdsHelperBridge gameIsResignActive"),
        ["AndroidCBOnShowCMP"] = OnConsentShown,
        ["iOSCBOnShowCMP"] = OnConsentShown,
        ["AndroidCBCMP"] = OnConsent,
        ["iOSCBCMP"] = OnConsent,
    };

    /// <summary>Called by the device facade when no consent form is due.</summary>
    public static void OnConsentNotDue() => CBRequestGDPR?.Invoke(0, "0");

    protected override void OnCreate()
    {
        if (Instance.Exists()) return;
        Instance = this;
        Owner.Name = nameof(GameAdsHelperBridge);
        HostBridge.Message += OnMessage;
    }

    protected override void OnDestroy()
    {
        HostBridge.Message -= OnMessage;
        if (Instance == this) Instance = null;
    }

    // Called on the phone's thread.
    void OnMessage(string objectName, string method, string text)
    {
        if (objectName == nameof(GameAdsHelperBridge) && handlers.TryGetValue(method, out var handler))
            AdsProcessCB.Instance().Enqueue(() => handler(text));
    }

    static void OnConsentShown(string text)
    {
        AdPrivacy.WasAsked = true;
        CBRequestGDPR?.Invoke(0, text);
    }

    static void OnConsent(string text)
    {
        AdPrivacy.SetConsent(text);
        CBRequestGDPR?.Invoke(1, text);
    }

    static void requestIDFACallBack(string answer)
    {
        var isAllowed = answer.Contains('3');
        Prefs.SetInt(KeyTracking, isAllowed ? 1 : -1);
        if (isAllowed) GameHelper.Instance.OrNull()?.getAdsIdentify();
        AdsHelper.Instance.OrNull()?.initAds();
        AppsFlyerHelperScript.Instance.OrNull()?.checkStartAF();
    }
}
