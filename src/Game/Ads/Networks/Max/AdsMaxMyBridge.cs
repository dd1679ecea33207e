using duzero.plugin.Android;

namespace duzero.sdk;

/// <summary>Connects the game to the plug-in of the MAX mediation.</summary>
public sealed class AdsMaxMyBridge : AdBridge<AdsMaxMyBridge, AdsMaxMyAndroid>
{
#pragma warning disable CS0067 // AdEvents raises them by name.
    public static event Action<AdReport>? onOpenAdLoaded, onOpenAdLoadFail, onOpenAdFailedToShow, onOpenAdShowed, onOpenAdClick,
        onOpenAdImpresstion, onOpenAdDismissed, onOpenAdPaid;
    public static event Action<AdReport>? onNativeFullLoaded, onNativeFullLoadFail, onNativeFullFailedToShow, onNativeFullShowed,
        onNativeFullClick, onNativeFullImpresstion, onNativeFullDismissed, onNativeFullPaid;
#pragma warning restore CS0067

    public static readonly AdEvents OpenAd = new(typeof(AdsMaxMyBridge), "onOpenAd");
    public static readonly AdEvents NativeFull = new(typeof(AdsMaxMyBridge), "onNativeFull");
}
