using duzero.sdk;

namespace duzero.plugin.Android;

/// <summary>Calls the myTarget plug-in.</summary>
public sealed class AdsMyTargetAndroid() : FloorPlugIn(AdsMyTargetName, IFAdsMyTargetName)
{
    public const string AdsMyTargetName = "duzero.plugin.myads.mytarget.AdsMyTarget";
    public const string IFAdsMyTargetName = "duzero.plugin.myads.mytarget.IFAdsMyTarget";

    protected override AdEvents? EventsOf(string kind) => AdsMyTargetBridge.Instance != null ? AdsMyTargetBridge.EventsOf(kind) : null;

    public override void Invoke(string method, object?[] arguments)
    {
        if (method != "onBannerClick")
        {
            base.Invoke(method, arguments);
            return;
        }
        // Queued, so that a banner click keeps its order among the banner's other events.
        if (AdsProcessCB.Exists()) AdsProcessCB.Instance().Enqueue(() => base.Invoke(method, arguments));
    }
}
