using duzero.plugin.Android;

namespace duzero.sdk;

/// <summary>The low-floor interstitial's own way to the AdMob plug-in, apart from <see cref="AdsAdmobMyBridge"/>.</summary>
public sealed class AdsAdmobMyLowBridge : Component
{
#pragma warning disable CS0067 // AdEvents raises them by name.
    public static event Action<AdReport>?
        onInterstitialLoaded, onInterstitialLoadFail, onInterstitialFailedToShow, onInterstitialShowed, onInterstitialClick, onInterstitialImpresstion,
        onInterstitialDismissed, onInterstitialFinishShow, onInterstitialPaid;
#pragma warning restore CS0067

    public static readonly AdEvents Events = new(typeof(AdsAdmobMyLowBridge), "onInterstitial");

    AdsAdmobMyIF adsAdmobIF = null!;

    public static AdsAdmobMyLowBridge? Instance { get; private set; }

    protected override void OnCreate()
    {
        if (Instance.Exists()) return;
        Instance = this;
        Owner.Name = nameof(AdsAdmobMyLowBridge);
        adsAdmobIF = new AdsAdmobMyLowAndroid();
    }

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }

    public void Initialize() => adsAdmobIF.Initialize();
    public void setLog(bool isLog) => adsAdmobIF.setLog(isLog);
    public void clearCurrFull(string placement) => adsAdmobIF.clearCurrFull(placement);
    public void loadFull(string placement, string adsId) => adsAdmobIF.loadFull(placement, adsId);
    public bool showFull(string placement, int timeDelay) => adsAdmobIF.showFull(placement, timeDelay);
}
