namespace duzero.sdk;

/// <summary>
/// Tries one network after another until one has an ad: once around the rotating list, then once through the fallback list. All
/// callbacks added since the last result receive the next one.
/// </summary>
/// <param name="onNoneFound">Called when no network had an ad.</param>
sealed class NetworkWalk(Action? onNoneFound = null)
{
    List<int> circle = [], fallback = [];
    int position, remaining, steps;
    bool onFallback;
    AdCallBack? pending;

    /// <summary>Whether the last step was taken on the rotating list.</summary>
    public bool IsFromCircle { get; private set; }

    public void Start(List<int> circle, List<int> fallback, int from, AdCallBack? cb)
    {
        this.circle = circle;
        this.fallback = fallback;
        onFallback = circle.Count == 0;
        position = onFallback ? 0 : from;
        remaining = onFallback ? fallback.Count : circle.Count;
        pending += cb;
    }

    /// <summary>
    /// Tries networks until <paramref name="load"/> returns true for one that has started loading, and continues if that fails.
    /// </summary>
    public void TryNetworks(Func<int, AdCallBack, bool> load)
    {
        steps++;
        var step = steps;
        while (TryNext(out var code))
        {
            if (load(code, OnAdState))
                return;
        }
        onNoneFound?.Invoke();
        Complete(AD_State.AD_LOAD_FAIL);

        void OnAdState(AD_State state)
        {
            // A network may answer several requests at once, and only the last step counts.
            if (step != steps) return;
            if (state == AD_State.AD_LOAD_OK) Complete(state);
            else if (state is AD_State.AD_LOAD_FAIL or AD_State.AD_LOAD_OK_WAIT) TryNetworks(load);
        }
    }

    bool TryNext(out int code)
    {
        var list = onFallback ? fallback : circle;
        // New settings may have shortened the list since the last step.
        remaining = Math.Min(remaining, list.Count);
        if (position >= list.Count) position = 0;
        code = list.ElementAtOrDefault(position);
        if (remaining == 0) return false;
        IsFromCircle = !onFallback;
        position = (position + 1) % list.Count;
        remaining--;
        if (remaining == 0 && !onFallback)
        {
            onFallback = true;
            position = 0;
            remaining = fallback.Count;
        }
        return true;
    }

    void Complete(AD_State state)
    {
        var callbacks = pending;
        pending = null;
        callbacks?.Invoke(state);
    }
}
