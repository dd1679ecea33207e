using duzero.plugin.Android;
using Platform;

namespace duzero.sdk;

/// <summary>Connects the game to the myTarget or the Yandex plug-in, which work alike. Each has its own events.</summary>
public abstract class FloorBridge<TBridge, TPlugIn> : AdBridge<TBridge, TPlugIn>
    where TBridge : AdBridge<TBridge, TPlugIn>
    where TPlugIn : FloorPlugIn, new()
{
    const string MessagePrefix = "iOSCB";

#pragma warning disable CS0067 // AdEvents raises them by name.
    public static event Action<AdReport>? onBNLoaded, onBNLoadFail, onBNClose, onBNOpen, onBNClick, onBNImpression, onBNPaid;
    public static event Action<AdReport>? onInterstitialLoaded, onInterstitialLoadFail, onInterstitialFailedToShow, onInterstitialShowed,
        onInterstitialClick, onInterstitialDismissed, onInterstitialImpresstion, onInterstitialPaid;
    public static event Action<AdReport>? onRewardLoaded, onRewardLoadFail, onRewardFailedToShow, onRewardShowed, onRewardClick,
        onRewardDismissed, onRewardImpresstion, onRewardReward, onRewardPaid;
#pragma warning restore CS0067

    /// <param name="kind">Prefix of the kind's event names.</param>
    public static AdEvents EventsOf(string kind) => new(typeof(FloorBridge<TBridge, TPlugIn>), kind);

    protected override void OnCreate()
    {
        base.OnCreate();
        if (Instance == this) HostBridge.Message += OnMessage;
    }

    protected override void OnDestroy()
    {
        HostBridge.Message -= OnMessage;
        base.OnDestroy();
    }

    /// <summary>Handles the messages that iOS sends to this object instead of callbacks.</summary>
    void OnMessage(string objectName, string method, string text)
    {
        if (objectName != typeof(TBridge).Name || !method.StartsWith(MessagePrefix, StringComparison.Ordinal)
            || method.EndsWith("Paid", StringComparison.Ordinal))
        {
            return;
        }
        var callback = method[MessagePrefix.Length..];
        PlugIn.Invoke(callback.StartsWith("on", StringComparison.Ordinal) ? callback : "on" + callback, [text]);
    }
}
