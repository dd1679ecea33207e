using Platform;

namespace duzero.plugin.Android;

/// <summary>Legacy interface to the Meta network's native ads. Nothing in the game uses this.</summary>
public sealed class MyAdsFb : NativeAdListener
{
    readonly IHostObject myAdsFb;

    public MyAdsFb() : base("duzero.plugin.util.IFMyAdsFb")
    {
        Log.Info("mysdk: MyAdsFb 1");
        myAdsFb = HostBridge.Runtime.New("duzero.plugin.util.MyAdsFb", HostBridge.Runtime.CurrentActivity, this);
        Log.Info("mysdk: MyAdsFb 2");
    }

    public override void showNative(string nativeId, int x, int y, int w, int h) => myAdsFb.Call("showNative", nativeId, x, y, w, h);
    public override void hideNative() => myAdsFb.Call("hideNative");
}
