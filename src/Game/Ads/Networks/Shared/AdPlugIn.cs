using duzero.sdk;
using Platform;

namespace duzero.plugin.Android;

/// <summary>
/// Calls the methods of an ad plug-in by name, and receives its callbacks on the plug-in's threads. If the phone lacks the
/// plug-in, calls do nothing.
/// </summary>
public abstract class AdPlugIn : HostListener
{
    readonly IHostObject? plugIn;

    protected AdPlugIn(string className, string listenerName) : base(listenerName)
    {
        var host = HostBridge.Runtime;
        try
        {
            plugIn = host.New(className, host.CurrentActivity, this);
        }
        catch (Exception e) when (e is MissingMemberException or InvalidOperationException)
        {
            Log.Info("mysdk: ads network disabled: " + e.Message);
        }
    }

    public bool IsAvailable => plugIn != null;

    protected void Call(string method, params object?[] arguments) => plugIn?.Call(method, arguments);

    /// <summary>Calls a method and returns whether the plug-in accepted the request.</summary>
    protected bool TryCall(string method, params object?[] arguments) => plugIn?.Call<bool>(method, arguments) ?? false;

    // The first argument is the plug-in's code of the ad kind.
    public override void Invoke(string method, object?[] arguments) => EventsOf((int)arguments[0]!)?.Raise(method, Read(method, arguments));

    /// <summary>Returns the events of an ad kind, or null if nothing can receive them.</summary>
    protected abstract AdEvents? EventsOf(int typeAds);

    /// <summary>Parses a callback's arguments.</summary>
    protected virtual AdReport Read(string callback, object?[] arguments) => AdReport.From(callback, arguments);
}
