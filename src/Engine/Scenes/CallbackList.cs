namespace Engine;

/// <summary>The components that get one kind of per-frame callback, in the order in which they were enabled.</summary>
sealed class CallbackList(Callback callback)
{
    readonly List<Component?> items = [];
    bool hasGaps;

    public void Add(Component component) => items.Add(component);

    public void Remove(Component component)
    {
        var index = items.IndexOf(component);
        if (index < 0) return;
        items[index] = null;
        hasGaps = true;
    }

    public void CallAll()
    {
        // Components that are added during this loop get their first call the next time.
        var count = items.Count;
        for (var i = 0; i < count; i++)
        {
            if (items[i] is { Stage: LifeStage.Started } component && !MainLoop.IsPaused(component.Owner))
                component.Call(callback);
        }
        if (!hasGaps) return;
        items.RemoveAll(static c => c == null);
        hasGaps = false;
    }

    public void Clear() => items.Clear();
}
