using duzero.sdk;

namespace duzero.plugin.Android;

/// <summary>A second AdMob plug-in object, of which only the interstitial events are used.</summary>
public sealed class AdsAdmobMyLowAndroid : AdsAdmobMyAndroid
{
    protected override AdEvents? EventsOf(int typeAds) =>
        typeAds == 4 && AdsAdmobMyLowBridge.Instance != null ? AdsAdmobMyLowBridge.Events : null;
}
