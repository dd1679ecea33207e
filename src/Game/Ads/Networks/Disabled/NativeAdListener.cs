using Platform;

namespace duzero.plugin.Android;

/// <summary>Listens to a legacy plug-in that overlays a native ad on part of the screen.</summary>
public abstract class NativeAdListener(string interfaceName) : HostListener(interfaceName)
{
    public event EventHandler? HandleOnNativeLoaded, HandleOnNativeLoadFail;

    public abstract void showNative(string nativeId, int x, int y, int w, int h);
    public abstract void hideNative();

    public override void Invoke(string method, object?[] arguments)
    {
        if (method == "onNativeLoaded") HandleOnNativeLoaded?.Invoke(this, EventArgs.Empty);
        if (method == "onNativeLoadFail") HandleOnNativeLoadFail?.Invoke(this, EventArgs.Empty);
    }
}
