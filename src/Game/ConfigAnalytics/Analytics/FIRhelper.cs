using Platform;

namespace duzero.sdk;

/// <summary>Analytics, remote settings and revenue reports. Each topic has its own file.</summary>
public sealed partial class FIRhelper : SceneSingleton<FIRhelper>
{
    /// <summary>1 once the analytics service accepts events.</summary>
    public int statusInitFir;

    /// <summary>
    /// 97 turns off the rule for test devices, in the ad scheduler and in the phone's app-open ads. Nothing in the game sets it.
    /// </summary>
    public byte isAdSkip;

    /// <summary>When this component was created, in milliseconds.</summary>
    long t4tLoadrm;

    /// <summary>When this component requested the remote settings, in milliseconds.</summary>
    long tStartFetch;

    static FIRhelper()
    {
        ResetRevenue();
        Statics.OnReset(() =>
        {
            listWaitLog.Clear();
            CBGetconfig = null;
            isFetchConfig = 0;
            flagLog4CheckErr = 0;
            ResetRevenue();
        });
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        if (Instance != this) return;
        gcm_id = Prefs.GetString(KeyToken);
        flagLog4CheckErr = Prefs.GetInt(PrefKeys.ErrorLogFlag);
        ReadRevenueSettings();
        Analytics.Service.LogEngineEvent("Login", new Dictionary<string, object> { ["Login"] = 1 });
        checkOvertimePromoClick();
        lock (waitLock) listWaitLog.Clear();
        t4tLoadrm = SdkUtil.SteadyMilis();
    }

    protected override void OnStart()
    {
        if (Instance != this) return;
        Log.Info("mysdk: fir Start 0");
        After(RegionCheckDelay, checkCoty);
        checkUpdate();
        perPostAdVa = Prefs.GetInt(KeyReportedPercent, AppConfig.PerValuePostFir);
        _ = Connect();
        requestPermissionNoti();
    }

    protected override void OnDestroy()
    {
        if (Instance != this) return;
        PushMessages.Service.TokenReceived -= OnTokenReceived;
        PushMessages.Service.MessageReceived -= OnMessageReceived;
        base.OnDestroy();
    }

    async Task Connect()
    {
        var status = await Analytics.Service.Connect();
        if (IsDestroyed) return;
        if (status == "Available") InitializeFirebase();
        else Log.Info("mysdk: fir Could not resolve all Firebase dependencies: " + status);
    }

    void InitializeFirebase()
    {
        Log.Info("mysdk: fir InitializeFirebase");
        lock (waitLock) statusInitFir = 1;
        PushMessages.Service.TokenReceived += OnTokenReceived;
        PushMessages.Service.MessageReceived += OnMessageReceived;
        _ = SetActivePushNotificationsForUser(Prefs.GetBool(KeyPush, fallback: true));
        _ = fetchDataConfig();
        Analytics.Service.LogEvent("login", null);
        SendQueued();
    }
}
