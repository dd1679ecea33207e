using Platform;

namespace Simulator;

/// <summary>The MAX plug-in, which reports revenue in dollars.</summary>
sealed class MaxPlugIn : PlacementPlugIn
{
    public MaxPlugIn(SimulatedPhone phone, HostListener listener) : base(phone, "max", listener)
    {
        On("Initialize", () => { });
        On("setTestDevices", (string _) => { });
        On("setCfNtFull", (int _, int _, int _, int _, int _, bool _) => { });
        RegisterLoad("loadOpenAd", AdKind.OpenAd);
        On("showOpenAd", (string placement) => Ads.ShowFull(AdKind.OpenAd, placement));
        RegisterLoad("loadNativeFull", AdKind.NativeFull);
        On("showNativeFull", (string placement, int _, int holdMs) => Ads.ShowFull(AdKind.NativeFull, placement, holdMs));
    }

    protected override object?[] Details(AdEvent adEvent, AdRule rule) =>
        adEvent == AdEvent.Paid ? [rule.Network, "", "", "", rule.PaidValue / 1e9] : base.Details(adEvent, rule);
}
