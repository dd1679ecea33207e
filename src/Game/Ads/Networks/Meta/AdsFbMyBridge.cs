using duzero.plugin.Android;

namespace duzero.sdk;

/// <summary>Connects the game to the plug-in of the Meta Audience Network.</summary>
public sealed class AdsFbMyBridge : AdBridge<AdsFbMyBridge, AdsFbMyAndroid>
{
#pragma warning disable CS0067 // AdEvents raises them by name.
    public static event Action<AdReport>? onNativeFullLoaded, onNativeFullLoadFail, onNativeFullFailedToShow, onNativeFullShowed,
        onNativeFullClick, onNativeFullImpresstion, onNativeFullDismissed, onNativeFullFinishShow, onNativeFullPaid;
    public static event Action<AdReport>? onNativeIcFullLoaded, onNativeIcFullLoadFail, onNativeIcFullFailedToShow, onNativeIcFullShowed,
        onNativeIcFullClick, onNativeIcFullImpresstion, onNativeIcFullDismissed, onNativeIcFullFinishShow, onNativeIcFullPaid;
#pragma warning restore CS0067

    public static readonly AdEvents NativeFull = new(typeof(AdsFbMyBridge), "onNativeFull");
    public static readonly AdEvents NativeIcFull = new(typeof(AdsFbMyBridge), "onNativeIcFull");
}
