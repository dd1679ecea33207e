using Platform;

namespace duzero.sdk;

/// <summary>Placeholder for the publisher's own app-open ads. This build has none, so nothing ever loads.</summary>
public sealed class MyAdsOpenBridge : SceneSingleton<MyAdsOpenBridge>
{
    const int MinPathLength = 5;

    static MyAdsOpenBridge() => Statics.OnReset(() =>
    {
        onLoaded = null;
        onOpen = null;
        onClose = null;
        onLoadFail = null;
    });

    public static event Action? onLoaded, onOpen, onClose;
    public static event Action<string>? onLoadFail;

    public void load(string? path, bool isCache)
    {
        if (path is not { Length: >= MinPathLength }) CBLoadFail("Path not correct");
    }

    public bool show(string path, int flagBtNo, bool isFull) => false;
    public void loadAndShow(string path, bool isCache, int flagBtNo, bool isFull) { }

    public void CBLoaded() => onLoaded?.Invoke();
    public void CBLoadFail(string err) => onLoadFail?.Invoke(err);
    public void CBOpen() => onOpen?.Invoke();
    public void CBClose() => onClose?.Invoke();

    protected override void OnCreate()
    {
        base.OnCreate();
        if (Instance != this) return;
        Owner.Name = nameof(MyAdsOpenBridge);
        HostBridge.Message += OnMessage;
    }

    protected override void OnDestroy()
    {
        HostBridge.Message -= OnMessage;
        base.OnDestroy();
    }

    void OnMessage(string objectName, string method, string text)
    {
        if (objectName != nameof(MyAdsOpenBridge)) return;
        switch (method)
        {
            case "iOSCBLoaded": CBLoaded(); break;
            case "iOSCBLoadFail": CBLoadFail(text); break;
            case "iOSCBOpen": CBOpen(); break;
            case "iOSCBClose": CBClose(); break;
        }
    }
}
