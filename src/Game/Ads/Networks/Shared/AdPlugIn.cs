using duzero.sdk;
using Platform;

namespace duzero.plugin.Android;

/// <summary>
/// The game's side of an ad plug-in: calls go out by method name, callbacks come in on the plug-in's threads. Where the phone
/// has no such plug-in, nothing comes in and calls do nothing.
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
            Log.Info("mysdk: ads without a network: " + e.Message);
        }
    }

    public bool IsThere => plugIn != null;

    protected void Call(string method, params object?[] arguments) => plugIn?.Call(method, arguments);

    /// <summary>Whether the plug-in agreed.</summary>
    protected bool Ask(string method, params object?[] arguments) => plugIn?.Call<bool>(method, arguments) ?? false;

    // The first argument is the plug-in's code of the ad kind.
    public override void Invoke(string method, object?[] arguments) => EventsOf((int)arguments[0]!)?.Raise(method, Read(method, arguments));

    /// <summary>The events of an ad kind, or null for one that nobody can hear.</summary>
    protected abstract AdEvents? EventsOf(int typeAds);

    /// <summary>Takes a callback's arguments apart.</summary>
    protected virtual AdReport Read(string callback, object?[] arguments) => AdReport.From(callback, arguments);
}
