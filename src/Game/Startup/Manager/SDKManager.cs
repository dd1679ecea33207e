namespace duzero.sdk;

/// <summary>
/// The root of the service layer: it counts sessions and days, shows the splash while the hub loads, and holds what
/// belongs to the whole run. It outlives every scene.
/// </summary>
public sealed partial class SDKManager : Component
{
    public const string UnknownSource = "unknow";

    public static SDKManager? Instance { get; private set; }

    /// <summary>Raised with 0 when the first-run questions are answered or not due.</summary>
    public static event Action<int>? CBFinishShowLanAge;

    static SDKManager() => Statics.OnReset(() =>
    {
        CBFinishShowLanAge = null;
        isLogRetenrion = false;
    });

    // Set by the scene
    public int IndexSceneLoading = 1;
    public bool isDisableLog;
    public SceneObject canvasUpdate = null!;
    public SceneObject CanvasLoading = null!;

    /// <summary>The please-wait cover; other popups stand beside it.</summary>
    public SceneObject PopupShowFirstAds = null!;

    /// <summary>Told true when an advertisement stops the game, and false when it ends.</summary>
    public Action<bool>? CBPauseGame;

    /// <summary>0 while no advertisement holds the game's clock.</summary>
    public int flagTimeScale;
    public bool flagNewDay;
    public bool isAllowShowFirstOpen;
    public bool isCallShowSplash;
    public int counSessionGame;

    /// <summary>Calendar days with a start.</summary>
    public int activeDay { get; private set; }

    /// <summary>Seconds played, over all sessions and in this one.</summary>
    public float timeEnterGame;
    public float timeEnterSession;
    public int totalTimePlayGame;

    // Where the player came from
    public string mediaSource = UnknownSource;
    public string mediaCampain = UnknownSource;
    public string afAdset = UnknownSource;
    public string afAd = UnknownSource;
    public string afAdId = UnknownSource;

    /// <summary>The place on the screen that ad reports name.</summary>
    public string currPlacement = "";

    /// <summary>Minutes since 1970; -1 until known.</summary>
    public int timeOnline = -1;
    public int timeWhenGetOnline = -1;

    public void onChangePlacement(string pl)
    {
        currPlacement = pl;
        Log.Info("mysdk: sdkmanager onChangePlacement=" + pl);
    }

    /// <summary>Covers the screen while a purchase starts.</summary>
    public void showWaitCommon()
    {
        PopupShowFirstAds.ActiveSelf = true;
        if (PopupShowFirstAds.Children.Count > 1) PopupShowFirstAds.Children[1].ActiveSelf = false;
    }

    /// <summary>Whether this phone is one of the maker's test devices; one without an advertising id counts as such.</summary>
    public bool isDeviceTest() => AppConfig.Device_test_id.Contains(Prefs.GetString(GameHelper.KeyAdsIdentify), StringComparison.Ordinal);
}
