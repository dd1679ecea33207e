using duzero.sdk;

namespace duzero.plugin.Android;

/// <summary>Stub for the publisher's own app-open ads; it only forwards their callbacks.</summary>
public sealed class MyAdsOpenAndroid
{
    public void load(string path, bool isCache) { }
    public bool show(string path, int flagBtNo, bool isFull) => false;
    public void loadAndShow(string path, bool isCache, int flagBtNo, bool isFull) { }

    public void onLoaded() => MyAdsOpenBridge.Instance?.CBLoaded();
    public void onLoadFail(string err) => MyAdsOpenBridge.Instance?.CBLoadFail(err);
    public void onStart() => MyAdsOpenBridge.Instance?.CBOpen();
    public void onClose() => MyAdsOpenBridge.Instance?.CBClose();
}
