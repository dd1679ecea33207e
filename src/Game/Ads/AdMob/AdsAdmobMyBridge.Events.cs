/*
 * Declares the callbacks through which AdMob ad results reach the game, and finds the group
 * belonging to one kind of ad. AdsAdmobMyAndroid gets a numeric code from the plug-in, the int
 * overload of EventsOf maps it to a name prefix, and the string overload wraps that prefix and
 * this type in an AdEvents, which raises the events by name. Code 3, for example, leads to the
 * prefix onNativeFull; codes outside the switch, such as 8 and 9, give null. A new kind needs its
 * events and a case in the switch with the same prefix.
 */
namespace duzero.sdk;

public sealed partial class AdsAdmobMyBridge
{
#pragma warning disable CS0067 // AdEvents raises them by name.
    /// <summary>
    /// An event's name is its kind's prefix plus a suffix, so onBN and Loaded give onBNLoaded;
    /// changing a suffix such as Impresstion breaks the match by name, which the compiler does not
    /// check. Suffixes differ by kind: onBN has Open and Close where onInterstitial has Showed and
    /// Dismissed. The events are static and keep their subscribers alive until these unsubscribe.
    /// </summary>
    public static event Action<AdReport>?
        onOpenAdLoaded, onOpenAdLoadFail, onOpenAdFailedToShow, onOpenAdShowed, onOpenAdClick, onOpenAdImpresstion, onOpenAdDismissed,
        onOpenAdPaid,
        onBNLoaded, onBNLoadFail, onBNOpen, onBNClick, onBNImpression, onBNClose, onBNPaid,
        onBNClLoaded, onBNClLoadFail, onBNClOpen, onBNClClick, onBNClImpression, onBNClClose, onBNClPaid,
        onBNRectLoaded, onBNRectLoadFail, onBNRectOpen, onBNRectClick, onBNRectImpression, onBNRectClose, onBNRectPaid,
        onBNNativeLoaded, onBNNativeLoadFail, onBNNativeOpen, onBNNativeClick, onBNNativeImpression, onBNNativeClose, onBNNativePaid,
        onNativeClLoaded, onNativeClLoadFail, onNativeClFailedToShow, onNativeClShowed, onNativeClClick, onNativeClImpresstion,
        onNativeClDismissed, onNativeClPaid,
        onRectNativeLoaded, onRectNativeLoadFail, onRectNativeClick, onRectNativeImpression, onRectNativePaid,
        onNativeFullLoaded, onNativeFullLoadFail, onNativeFullFailedToShow, onNativeFullShowed, onNativeFullClick, onNativeFullImpresstion,
        onNativeFullDismissed, onNativeFullFinishShow, onNativeFullPaid,
        onNativeIcFullLoaded, onNativeIcFullLoadFail, onNativeIcFullFailedToShow, onNativeIcFullShowed, onNativeIcFullClick,
        onNativeIcFullImpresstion, onNativeIcFullDismissed, onNativeIcFullFinishShow, onNativeIcFullPaid,
        onInterstitialLoaded, onInterstitialLoadFail, onInterstitialFailedToShow, onInterstitialShowed, onInterstitialClick,
        onInterstitialImpresstion, onInterstitialDismissed, onInterstitialFinishShow, onInterstitialPaid,
        onInterRwInterLoaded, onInterRwInterLoadFail, onInterRwInterFailedToShow, onInterRwInterImpresstion, onInterRwInterShowed,
        onInterRwInterClick, onInterRwInterDismissed, onInterRwInterFinishShow, onInterRwInterReward, onInterRwInterPaid,
        onInterRwRwLoaded, onInterRwRwLoadFail, onInterRwRwFailedToShow, onInterRwRwImpresstion, onInterRwRwShowed, onInterRwRwClick,
        onInterRwRwDismissed, onInterRwRwFinishShow, onInterRwRwReward, onInterRwRwPaid,
        onRewardLoaded, onRewardLoadFail, onRewardFailedToShow, onRewardShowed, onRewardClick, onRewardImpresstion, onRewardDismissed,
        onRewardFinishShow, onRewardReward, onRewardPaid;
#pragma warning restore CS0067

    /// <param name="kind">Prefix of the kind's event names.</param>
    public static AdEvents EventsOf(string kind) => new(typeof(AdsAdmobMyBridge), kind);

    /// <summary>Returns the events of an ad kind by the plug-in's code, or null if the code is unknown.</summary>
    public static AdEvents? EventsOf(int typeAds) => typeAds switch
    {
        0 => EventsOf("onBN"),
        1 => EventsOf("onBNCl"),
        2 => EventsOf("onBNRect"),
        3 => EventsOf("onNativeFull"),
        4 => EventsOf("onInterstitial"),
        5 => EventsOf("onReward"),
        6 => EventsOf("onNativeCl"),
        7 => EventsOf("onOpenAd"),
        10 => EventsOf("onBNNative"),
        11 => EventsOf("onInterRwInter"),
        12 => EventsOf("onInterRwRw"),
        13 => EventsOf("onRectNative"),
        30 => EventsOf("onNativeIcFull"),
        _ => null,
    };
}
