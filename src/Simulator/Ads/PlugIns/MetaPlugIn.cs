using Platform;

namespace Simulator;

/// <summary>The Meta plug-in, which names the serving network only when it reports revenue.</summary>
sealed class MetaPlugIn : PlacementPlugIn
{
    public MetaPlugIn(SimulatedPhone phone, HostListener listener) : base(phone, "meta", listener)
    {
        On("Initialize", () => { });
        On("setLog", (bool _) => { });
        On("setTestDevices", (string _) => { });
        On("setCfNtFull", (int _, int _, int _, int _, int _, bool _) => { });
        On("setCfAreaExcluseFlicAsFull", (int _, int _, string _) => { });
        RegisterLoad("loadNativeFull", AdKind.NativeFull);
        On("showNativeFull", (string placement, bool _, int _, int holdMs) => Ads.ShowFull(AdKind.NativeFull, placement, holdMs));
        RegisterLoad("loadNativeIcFull", AdKind.NativeIconFull);
        On("showNativeIcFull", (string placement, bool _, int _, int holdMs) => Ads.ShowFull(AdKind.NativeIconFull, placement, holdMs));
    }

    protected override object?[] Details(AdEvent adEvent, AdRule rule) => adEvent switch
    {
        AdEvent.LoadFailed or AdEvent.ShowFailed => [rule.Error],
        AdEvent.Paid => base.Details(adEvent, rule),
        _ => [],
    };
}
