namespace master;

/// <summary>Keeps idle copies of a template for the next use. Nothing in the game uses this.</summary>
public class PoolT<T> : Component where T : Component
{
    public required T template;

    /// <summary>Minimum number of idle copies after a reset.</summary>
    public int limit;

    /// <summary>Number of idle copies that remain after a reset to the defaults.</summary>
    public int numOfInit;

    readonly List<T> listPool = [];

    /// <summary>Activates and returns the copy that was idle longest, or creates a new one.</summary>
    public T GetPoolObject(SceneObject? parent = null)
    {
        listPool.RemoveAll(static idle => !idle.Exists());
        if (listPool.Count == 0) return Copy(parent ?? Owner);
        var next = listPool[0];
        listPool.RemoveAt(0);
        if (parent != null) next.Owner.Parent = parent;
        next.Owner.ActiveSelf = true;
        return next;
    }

    public void Remove(T _t)
    {
        if (listPool.Contains(_t)) return;
        _t.Owner.ActiveSelf = false;
        listPool.Add(_t);
    }

    public void Remove(T _t, SceneObject tf)
    {
        Remove(_t);
        _t.Owner.Parent = tf;
    }

    public void ResetPool(bool isResetDefault)
    {
        if (listPool.Count < limit)
        {
            while (listPool.Count < limit) Remove(Copy(Owner));
            return;
        }
        if (!isResetDefault) return;
        var surplus = Math.Max(0, listPool.Count - numOfInit);
        foreach (var idle in listPool.Take(surplus)) idle.Owner.Destroy();
        listPool.RemoveRange(0, surplus);
    }

    /// <summary>Drops the idle copies without destroying them.</summary>
    public void Setup() => listPool.Clear();

    T Copy(SceneObject parent) => template.Owner.Clone(parent, withListeners: true).Get<T>();
}
