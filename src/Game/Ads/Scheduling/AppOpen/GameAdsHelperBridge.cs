/*
 * Receives the phone's messages and decides which ad to show when the player returns. `OnMessage`
 * looks up a handler by the message's name and queues it on `AdsProcessCB`. The message
 * "showOpenAd" leads to `_showOpenAds`, which tries an app-open ad, an interstitial or both, and
 * pauses the game if one shows. The pause ends when the phone reports that the app-open ad was
 * dismissed or failed, or when the interstitial reaches an end state. That moment is kept in
 * `tShowAppOpenAd` and starts the wait before the next ad.
 */
using System.Globalization;
using duzero.plugin.Android;
using duzero.sdk;
using Platform;

/// <summary>
/// Handles the phone's messages about app-open ads, consent, tracking and focus. The phone addresses it by its object's name.
/// </summary>
public sealed class GameAdsHelperBridge : SceneSingleton<GameAdsHelperBridge>
{
    const string Format = "openad";
    const string Mediation = "admob";

    /// <summary>
    /// Values of `OpenAdShowtype` in the profile. Any other value, such as 1, shows only an
    /// interstitial.
    /// </summary>
    const int AppOpenOnly = 0, AppOpenFirst = 2, InterstitialFirst = 3;

    /// <summary>Time in milliseconds at which the last ad on a return to the game ended.</summary>
    static long tShowAppOpenAd;

    /// <summary>Handlers of the phone's messages, by name. The fields of a message are separated by ';'.</summary>
    readonly Dictionary<string, Action<string>> handlers;

    /// <summary>
    /// Static state outlives the component, so a reset has to drop the listeners and the time
    /// explicitly.
    /// </summary>
    static GameAdsHelperBridge() => Statics.OnReset(() =>
    {
        CBRequestGDPR = null;
        tShowAppOpenAd = 0;
    });

    /// <summary>
    /// The keys are the method names the phone sends, so renaming a C# method is harmless but
    /// changing a key cuts off its message. The Android and iOS names for consent share their
    /// handlers.
    /// </summary>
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
        ["gameIsBecomeActive"] = _ => LogActive(),
        ["gameIsResignActive"] = _ => Log.Info("GameAdsHelperBridge gameIsResignActive"),
        ["AndroidCBOnShowCMP"] = OnConsentShown,
        ["iOSCBOnShowCMP"] = OnConsentShown,
        ["AndroidCBCMP"] = OnConsent,
        ["iOSCBCMP"] = OnConsent,
    };

    /// <summary>
    /// Raised with 0 when the consent form opens (or, with the text "0", if none is due), and with 1 and the player's answer.
    /// </summary>
    public static event Action<int, string>? CBRequestGDPR;

    static string Placement => SDKManager.Instance?.currPlacement ?? AdsBase.PLOpenDefault;

    /// <summary>Reports that no consent form is due. Called by the device facade.</summary>
    public static void OnConsentNotDue() => CBRequestGDPR?.Invoke(0, "0");

    protected override void OnCreate()
    {
        base.OnCreate();
        // A second instance stops here, so each message is handled only once.
        if (Instance != this) return;
        // The phone finds the object by this name, and `OnMessage` compares against the same one.
        Owner.Name = nameof(GameAdsHelperBridge);
        HostBridge.Message += OnMessage;
    }

    protected override void OnDestroy()
    {
        // Has no effect for an instance that never subscribed.
        HostBridge.Message -= OnMessage;
        base.OnDestroy();
    }

    // Called on the phone's thread.
    void OnMessage(string objectName, string method, string text)
    {
        // Only the lookup happens on the phone's thread; the handler itself waits in the queue.
        // Messages for other objects or with unknown names are dropped.
        if (objectName == nameof(GameAdsHelperBridge) && handlers.TryGetValue(method, out var handler))
            AdsProcessCB.Instance().Enqueue(() => handler(text));
    }

    static void LogActive()
    {
        var showing = AdsHelper.Instance is { } ads ? $"={ads.count4AdShowing}" : " AdsHelper null";
        Log.Info("mysdk: ads GameAdsHelperBridge gameIsBecomeActive" + showing);
    }

    static void OnConsentShown(string text)
    {
        // Set before the event, so listeners already see that the player was asked.
        AdPrivacy.WasAsked = true;
        CBRequestGDPR?.Invoke(0, text);
    }

    static void OnConsent(string text)
    {
        // Stored before the event for the same reason: listeners may read the new consent while
        // they handle it.
        AdPrivacy.SetConsent(text);
        CBRequestGDPR?.Invoke(1, text);
    }

    static void requestIDFACallBack(string answer)
    {
        // The character 3 anywhere in the answer counts as permission. The setting becomes 1 or
        // -1, so a stored answer is never 0.
        var isAllowed = answer.Contains('3');
        Prefs.SetInt(PrefKeys.TrackingAllowed, isAllowed ? 1 : -1);
        if (isAllowed) GameHelper.Instance?.getAdsIdentify();
        // Ads and attribution start after either answer; only the request for the advertising ID
        // depends on permission.
        AdsHelper.Instance?.initAds();
        AppsFlyerHelperScript.Instance?.checkStartAF();
    }

    static void onAppOpenAdLoad(string text) => AdsHelper.onAdLoad(Placement, Format, text.Split(';')[0], Mediation);

    /// <summary>
    /// "1;a;b" reports success for ID "a" from source "b". Any first field but "1" is a failure,
    /// and fewer than three fields report nothing.
    /// </summary>
    static void onAppOpenAdLoadResult(string text)
    {
        if (text.Split(';') is [var result, var id, var source, ..])
            AdsHelper.onAdLoadResult(Placement, Format, id, Mediation, FIRhelper.getAdsourceAdmob(source), result == "1");
    }

    static void onAppOpenAdPaidEvent(string text)
    {
        if (text.Split(';') is not [var id, var source, _, var currency, var value, ..]) return;
        // An unreadable value leaves `amount` at 0, and the impression is still reported.
        long.TryParse(value, CultureInfo.InvariantCulture, out var amount);
        source = FIRhelper.getAdsourceAdmob(source);
        FIRhelper.logEvent("show_ads_full_open");
        FIRhelper.logEvent("show_ads_full_resume");
        FIRhelper.logEvent("show_ads_full_imp_0_oad");
        FIRhelper.logEventAdsPaidAdmob(Placement, Format, source, id, amount, amount, currency);
        // The value arrives in billionths: 2500000 becomes 0.0025 currency units, and the raw
        // number is passed along with it.
        AdsHelper.onAdImpresstion(Placement, id, Format, Mediation, source, amount / 1_000_000_000f, amount);
    }

    static void onAppOpenAdClicked(string text)
    {
        if (text.Split(';') is [var id, var source, ..])
            AdsHelper.onAdClick(Placement, Format, Mediation, FIRhelper.getAdsourceAdmob(source), id);
        else
            AdsHelper.onAdClick(Placement, Format, Mediation, "", "");
    }

    static void onAppOpenAdShowFailed(string text)
    {
        // Ends the pause even if the text has too few fields for a report.
        EndPause();
        if (text.Split(';') is [var id, var source, var reason, ..])
            AdsHelper.onAdShowEnd(Placement, Format, Mediation, FIRhelper.getAdsourceAdmob(source), id, isShow: false, reason);
    }

    static void onAppOpenAdDismiss(string text)
    {
        EndPause();
        if (text.Split(';') is [var id, var source, ..])
            AdsHelper.onAdShowEnd(Placement, Format, Mediation, FIRhelper.getAdsourceAdmob(source), id, isShow: true, "");
    }

    /// <summary>Shows an ad when the player comes back to the game.</summary>
    static void _showOpenAds()
    {
        if (AdsHelper.Instance is not { count4AdShowing: 0 } ads) return;
        // The setting is in seconds: 30 means 30,000 ms since the last ad ended. The `L` makes the
        // product a long, which an int would overflow from 2,147,484 seconds on.
        if (SdkUtil.SteadyMilis() - tShowAppOpenAd < ads.currConfig.OpenAdDelTimeOpen * 1000L || ads.isShowOpenAds(false) < 1) return;
        // Reached only when an ad is due. A return within the interval leaves the flag false, so
        // it still uses up the next return that is due.
        if (GameHelper.Instance is { isAlowShowAppOpenAd: false } phone)
        {
            // The player is coming back from an ad or a web page, so the next ad shows only on their next return.
            phone.isAlowShowAppOpenAd = true;
            return;
        }
        // `||` tries the second kind only if the first didn't show, so at most one ad starts.
        var isShown = ads.currConfig.OpenAdShowtype switch
        {
            AppOpenOnly => ShowAppOpenAd(ads),
            AppOpenFirst => ShowAppOpenAd(ads) || ShowInterstitial(ads, loadsAppOpenAd: true),
            InterstitialFirst => ShowInterstitial(ads, loadsAppOpenAd: false) || ShowAppOpenAd(ads),
            _ => ShowInterstitial(ads, loadsAppOpenAd: false),
        };
        // Pauses only for an ad that started, since only its end calls `EndPause`. If
        // interstitial-first found neither kind, an app-open ad is loaded for a later return.
        if (isShown) BeginPause();
        else if (ads.currConfig.OpenAdShowtype == InterstitialFirst) LoadAppOpenAd();
    }

    static bool ShowAppOpenAd(AdsHelper ads)
    {
        // A missing `GameHelper` gives null, which also counts as not shown.
        if (GameHelper.Instance?.showAppOpenAd() != true) return false;
        AdsHelper.onAdShowStart(AdsBase.PLFullResume, Format, Mediation, ads.OpenAdIdAndroid);
        return true;
    }

    /// <summary>Loads an ad for the next return.</summary>
    static void LoadAppOpenAd() => GameHelper.Instance?.loadAppOpenAd();

    static bool ShowInterstitial(AdsHelper ads, bool loadsAppOpenAd)
    {
        return ads.showFull(AdsBase.PLFullResume, GameRes.LevelCommon(), 0, 0, 0, isWaitAd: false, isHideBtClose: false,
            ischecknumover: false, OnAdState, isCheckDeltaTime: false, isAllowShow2: false);

        // Called for several states of the interstitial; those before the end are ignored, so the
        // pause lasts until the ad is over.
        void OnAdState(AD_State state)
        {
            if (!AdsHelperWrapper.IsEnd(state)) return;
            EndPause();
            if (loadsAppOpenAd) LoadAppOpenAd();
        }
    }

    static void BeginPause()
    {
        if (SDKManager.Instance is not { } manager) return;
        manager.BeginPause();
        manager.showWait4ShowFull();
    }

    static void EndPause()
    {
        // Taken even without a manager, so the interval restarts after a failed ad as well as
        // after a dismissed one.
        tShowAppOpenAd = SdkUtil.SteadyMilis();
        SDKManager.Instance?.EndPause();
    }
}
