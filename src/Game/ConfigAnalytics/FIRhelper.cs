using Platform;

namespace duzero.sdk;

/// <summary>Analytics, remote settings and revenue reports. Each topic stands in a file of its own.</summary>
public sealed partial class FIRhelper : Component
{
    public static FIRhelper? Instance { get; private set; }

    /// <summary>1 once the analytics service takes events.</summary>
    public int statusInitFir;

    /// <summary>97 tells the phone's app-open ads to skip their test-device rule; nothing sets it here.</summary>
    public byte isAdSkip;

    static FIRhelper() => Statics.OnReset(() =>
    {
        listWaitLog.Clear();
        flagLog4CheckErr = 0;
    });

    /// <summary>The country has become known; none asks for a reaction so far.</summary>
    public void checkcounty() { }

    protected override void OnCreate()
    {
        if (Instance.Exists()) return;
        Instance = this;
        flagLog4CheckErr = Prefs.GetInt("flag_log_4check_err");
        lock (waitLock) listWaitLog.Clear();
    }

    protected override void OnStart()
    {
        if (Instance == this) _ = Connect();
    }

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }

    async Task Connect()
    {
        var status = await Analytics.Service.Connect();
        if (IsDestroyed) return;
        if (status != "Available")
        {
            Log.Info("mysdk: fir Could not resolve all Firebase dependencies: " + status);
            return;
        }
        Log.Info("mysdk: fir InitializeFirebase");
        SendWaiting();
    }
}
