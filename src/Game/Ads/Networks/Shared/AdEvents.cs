using System.Reflection;

namespace duzero.sdk;

/// <summary>
/// The events of one ad kind. A bridge declares them with the kind as a prefix, such as "onRewardLoaded" for "onReward". A plug-in
/// raises them on its own thread. Listeners are called on the main thread in the same order, except for clicks, which are
/// passed on immediately on the plug-in's thread. Events without listeners are dropped.
/// </summary>
public sealed class AdEvents(Type bridge, string kind)
{
    public void Add(string eventName, Action<AdReport>? listener) => bridge.GetEvent(NameOf(eventName))?.AddEventHandler(null, listener);
    public void Remove(string eventName, Action<AdReport>? listener) =>
        bridge.GetEvent(NameOf(eventName))?.RemoveEventHandler(null, listener);

    /// <param name="callback">The plug-in's name for the event.</param>
    public void Raise(string callback, AdReport report)
    {
        var eventName = callback switch
        {
            "onShowFail" => "FailedToShow",
            "onRewarded" => "Reward",
            "onPaidEvent" => "Paid",
            _ => callback["on".Length..],
        };
        if (eventName == "Click") ListenersOf(eventName)?.Invoke(report);
        else if (ListenersOf(eventName) != null && AdsProcessCB.Exists())
            AdsProcessCB.Instance().Enqueue(() => ListenersOf(eventName)?.Invoke(report));
    }

    // The compiler keeps an event's listeners in a field of the same name.
    Action<AdReport>? ListenersOf(string eventName) =>
        (Action<AdReport>?)bridge.GetField(NameOf(eventName), BindingFlags.Static | BindingFlags.NonPublic)?.GetValue(null);

    string NameOf(string eventName)
    {
        if (bridge.GetEvent(kind + eventName) != null) return kind + eventName;
        var otherName = eventName switch
        {
            "Showed" => "Open",
            "Dismissed" => "Close",
            "Impresstion" => "Impression",
            _ => eventName,
        };
        return kind + otherName;
    }
}
