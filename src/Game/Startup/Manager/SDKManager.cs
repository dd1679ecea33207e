namespace duzero.sdk;

/// <summary>
/// The root of the service layer, which outlives every scene: it counts sessions and days, shows the splash while the hub
/// loads, and holds the state of the run.
/// </summary>
public sealed partial class SDKManager : SceneSingleton<SDKManager>
{
    public const string UnknownSource = "unknow";

    public int IndexSceneLoading = 1;
    public bool isDisableLog;
    public required SceneObject canvasUpdate;
    public required SceneObject CanvasLoading;

    /// <summary>The please-wait cover; other popups share its parent.</summary>
    public required SceneObject PopupShowFirstAds;

    /// <summary>Called with true when an ad pauses the game, and with false when the pause ends.</summary>
    public Action<bool>? CBPauseGame;

    /// <summary>0 unless an ad has paused the game.</summary>
    public int flagTimeScale;
    public bool flagNewDay;
    public bool isAllowShowFirstOpen;
    public bool isCallShowSplash;
    public int counSessionGame;

    /// <summary>Seconds played in all sessions.</summary>
    public float timeEnterGame;

    /// <summary>Seconds played in this session.</summary>
    public float timeEnterSession;

    /// <summary>Seconds spent in tries at any game.</summary>
    public int totalTimePlayGame;

    /// <summary>Where the player came from, such as an ad network.</summary>
    public string mediaSource = UnknownSource;
    public string mediaCampain = UnknownSource;
    public string afAdset = UnknownSource;
    public string afAd = UnknownSource;
    public string afAdId = UnknownSource;

    /// <summary>The placement to use in ad reports.</summary>
    public string currPlacement = "";

    /// <summary>A server's time in minutes since 1970; -1 until known.</summary>
    public int timeOnline = -1;

    /// <summary>The phone's time when <see cref="timeOnline"/> arrived, in minutes since 1970; -1 until then.</summary>
    public int timeWhenGetOnline = -1;

    static SDKManager() => Statics.OnReset(() =>
    {
        CBFinishShowLanAge = null;
        isLogRetenrion = false;
    });

    /// <summary>Raised with 0 when the first-run questions were answered or aren't needed.</summary>
    public static event Action<int>? CBFinishShowLanAge;

    /// <summary>Number of calendar days on which the game was started.</summary>
    public int activeDay { get; private set; }

    public void onChangePlacement(string pl)
    {
        currPlacement = pl;
        Log.Info("mysdk: sdkmanager onChangePlacement=" + pl);
    }

    /// <summary>Covers the screen while a purchase starts.</summary>
    public void showWaitCommon()
    {
        PopupShowFirstAds.ActiveSelf = true;
        // Hides the text about loading.
        if (PopupShowFirstAds.Children.Count > 1) PopupShowFirstAds.Children[1].ActiveSelf = false;
    }

    /// <summary>Returns whether this is one of the developer's test devices. A phone without an advertising id counts as one.</summary>
    public bool isDeviceTest() => AppConfig.Device_test_id.Contains(Prefs.GetString(GameHelper.KeyAdsIdentify), StringComparison.Ordinal);
}
