using duzero.plugin.Android;

namespace duzero.sdk;

/// <summary>Connects low-floor interstitials to their own plug-in object, separate from that of <see cref="AdsAdmobMyBridge"/>.</summary>
public sealed class AdsAdmobMyLowBridge : AdBridge<AdsAdmobMyLowBridge, AdsAdmobMyLowAndroid>
{
#pragma warning disable CS0067 // AdEvents raises them by name.
    public static event Action<AdReport>? onInterstitialLoaded, onInterstitialLoadFail, onInterstitialFailedToShow, onInterstitialShowed,
        onInterstitialClick, onInterstitialImpresstion, onInterstitialDismissed, onInterstitialFinishShow, onInterstitialPaid;
#pragma warning restore CS0067

    public static readonly AdEvents Events = new(typeof(AdsAdmobMyLowBridge), "onInterstitial");
}
