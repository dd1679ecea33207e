using System.Reflection;

namespace duzero.sdk;

/// <summary>
/// The events of one ad kind, which its bridge declares under names that begin with the kind's: "onReward" has "onRewardLoaded".
/// A plug-in raises them on its own thread; listeners hear them on the main thread in the same order, but for the click, which they
/// hear at once where it happens. What nobody listens to is dropped.
/// </summary>
public sealed class AdEvents(Type bridge, string kind)
{
    public void Add(string what, Action<AdReport>? listener) => bridge.GetEvent(NameOf(what))?.AddEventHandler(null, listener);
    public void Remove(string what, Action<AdReport>? listener) => bridge.GetEvent(NameOf(what))?.RemoveEventHandler(null, listener);

    /// <param name="callback">The plug-in's name for what happened.</param>
    public void Raise(string callback, AdReport report)
    {
        var what = callback switch { "onShowFail" => "FailedToShow", "onRewarded" => "Reward", "onPaidEvent" => "Paid", _ => callback["on".Length..] };
        if (what == "Click") ListenersOf(what)?.Invoke(report);
        else if (ListenersOf(what) != null && AdsProcessCB.Exists())
            AdsProcessCB.Instance().Enqueue(() => ListenersOf(what)?.Invoke(report));
    }

    // The compiler keeps an event's listeners in a field of the same name.
    Action<AdReport>? ListenersOf(string what) => (Action<AdReport>?)bridge.GetField(NameOf(what), BindingFlags.Static | BindingFlags.NonPublic)?.GetValue(null);

    string NameOf(string what) => bridge.GetEvent(kind + what) != null ? kind + what : kind + what switch
    {
        "Showed" => "Open",
        "Dismissed" => "Close",
        "Impresstion" => "Impression",
        _ => what,
    };
}
