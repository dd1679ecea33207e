namespace Foundation;

/// <summary>The templates and idle copies of one pool of <see cref="FactoryObject"/>. A copy has its template's name.</summary>
sealed class NamedPool
{
    readonly List<SceneObject> idle = [];

    public Dictionary<string, SceneObject> Templates { get; } = [];

    /// <summary>Returns an idle copy or a new one, or null if there is no such template.</summary>
    public SceneObject? Take(string templateName, SceneObject? parent)
    {
        idle.RemoveAll(static o => o.IsDestroyed);
        var copy = idle.Find(o => o.Name == templateName);
        if (copy == null) return Templates.GetValueOrDefault(templateName)?.Clone(parent, withListeners: true);
        idle.Remove(copy);
        if (parent != null) copy.Parent = parent;
        return copy;
    }

    public void Return(SceneObject copy, SceneObject? parent)
    {
        if (idle.Contains(copy)) return;
        if (parent != null) copy.Parent = parent;
        copy.ActiveSelf = false;
        idle.Add(copy);
    }
}
