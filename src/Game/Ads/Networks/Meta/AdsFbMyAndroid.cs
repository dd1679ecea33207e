using duzero.sdk;

namespace duzero.plugin.Android;

/// <summary>Calls the Meta plug-in, which names the serving network only when it reports revenue.</summary>
public sealed class AdsFbMyAndroid() : AdPlugIn(adsFbMyName, IFadsFbMyName)
{
    public const string adsFbMyName = "duzero.plugin.myads.adsfb.AdsFbMy";
    public const string IFadsFbMyName = "duzero.plugin.myads.adsfb.IFAdsFbMy";

    public void Initialize() => Call("Initialize");
    public void setLog(bool isLog) => Call("setLog", isLog);
    public void setTestDevices(string testDevices) => Call("setTestDevices", testDevices);
    public void setCfNtFull(int v1, int v2, int v3, int v4, int v5, int v6) => Call("setCfNtFull", v1, v2, v3, v4, v5, v6 > 0);
    public void setCfNtFullFbExcluse(int rows, int columns, string areaExcluse) =>
        Call("setCfAreaExcluseFlicAsFull", rows, columns, areaExcluse);
    public void loadNativeFull(string placement, string adsId) => Call("loadNativeFull", placement, adsId);
    public bool showNativeFull(string placement, bool isNham, int timeShowBtClose, int timeDelay) =>
        TryCall("showNativeFull", placement, isNham, timeShowBtClose, timeDelay);
    public void loadNativeIcFull(string placement, string adsId) => Call("loadNativeIcFull", placement, adsId);
    public bool showNativeIcFull(string placement, bool isNham, int timeShowBtClose, int timeDelay) =>
        TryCall("showNativeIcFull", placement, isNham, timeShowBtClose, timeDelay);

    protected override AdEvents? EventsOf(int typeAds)
    {
        if (AdsFbMyBridge.Instance == null) return null;
        return typeAds switch
        {
            3 => AdsFbMyBridge.NativeFull,
            30 => AdsFbMyBridge.NativeIcFull,
            _ => null,
        };
    }

    protected override AdReport Read(string callback, object?[] arguments)
    {
        if (callback == "onPaidEvent") return base.Read(callback, arguments);
        var report = new AdReport((string)arguments[1]!, (string)arguments[2]!);
        return arguments.Length > 3 ? report with { Error = (string)arguments[3]! } : report;
    }
}
