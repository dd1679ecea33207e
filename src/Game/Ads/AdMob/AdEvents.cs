namespace duzero.sdk;

/// <summary>
/// The events of one ad kind. A plug-in raises them on its own thread; listeners hear them on the main thread in the same
/// order, but for the click, which they hear at once where it happens. What nobody listens to is dropped.
/// </summary>
public sealed class AdEvents
{
    public event Action<AdReport>? Loaded, LoadFail, Showed, FailedToShow, Impresstion, Click, Reward, Paid, Dismissed;

    /// <param name="callback">The plug-in's name for what happened.</param>
    public void Raise(string callback, AdReport report)
    {
        if (callback == "onClick") Click?.Invoke(report);
        else if (ListenersOf(callback) != null && AdsProcessCB.Exists())
            AdsProcessCB.Instance().Enqueue(() => ListenersOf(callback)?.Invoke(report));
    }

    Action<AdReport>? ListenersOf(string callback) => callback switch
    {
        "onLoaded" => Loaded,
        "onLoadFail" => LoadFail,
        "onShowed" => Showed,
        "onShowFail" => FailedToShow,
        "onImpresstion" => Impresstion,
        "onRewarded" => Reward,
        "onPaidEvent" => Paid,
        "onDismissed" => Dismissed,
        _ => null,
    };
}
