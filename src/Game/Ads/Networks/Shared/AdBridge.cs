using duzero.plugin.Android;

namespace duzero.sdk;

/// <summary>
/// Base class of the bridges to the ad plug-ins. Each declares the events of its plug-in. Only the first instance is used.
/// </summary>
public abstract class AdBridge<TBridge, TPlugIn> : SceneSingleton<TBridge>
    where TBridge : AdBridge<TBridge, TPlugIn>
    where TPlugIn : AdPlugIn, new()
{
    TPlugIn? plugIn;

    /// <summary>The plug-in, created on first use.</summary>
    public static TPlugIn PlugIn => Instance!.plugIn ??= new TPlugIn();

    public static bool HasPlugIn => Instance != null && PlugIn.IsAvailable;

    protected override void OnCreate()
    {
        base.OnCreate();
        if (Instance == this) Owner.Name = typeof(TBridge).Name;
    }
}
