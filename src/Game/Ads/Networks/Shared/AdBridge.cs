using duzero.plugin.Android;

namespace duzero.sdk;

/// <summary>The one place where the game meets an ad plug-in: calls go out, events come back. The first object of its kind serves.</summary>
public abstract class AdBridge<TBridge, TPlugIn> : Component where TBridge : AdBridge<TBridge, TPlugIn> where TPlugIn : AdPlugIn, new()
{
    TPlugIn? plugIn;

    public static TBridge? Instance { get; private set; }

    /// <summary>Made when it is first needed.</summary>
    public static TPlugIn PlugIn => Instance!.plugIn ??= new TPlugIn();

    public static bool HasPlugIn => Instance.Exists() && PlugIn.IsThere;

    protected override void OnCreate()
    {
        if (Instance.Exists()) return;
        Instance = (TBridge)this;
        Owner.Name = typeof(TBridge).Name;
    }

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }
}
