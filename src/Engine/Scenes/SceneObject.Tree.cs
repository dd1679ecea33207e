namespace Engine;

public sealed partial class SceneObject
{
    SceneObject? parent;

    public SceneObject? Parent { get => parent; set => SetParent(value, keepWorldTransform: true); }

    /// <summary>Index among the siblings; later ones are drawn on top.</summary>
    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            var siblings = Siblings;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
        }
    }

    List<SceneObject> Siblings => parent?.children ?? Scenes.RootList;

    public void SetParent(SceneObject? newParent, bool keepWorldTransform = true)
    {
        if (newParent == parent || IsDestroyed) return;
        if (newParent != null && newParent.IsWithin(this)) throw new InvalidOperationException($"{Path} can't become its own parent");

        var position = Position;
        var rotation = Rotation;
        var scale = WorldScale;

        if (parent != null)
        {
            parent.children.Remove(this);
        }
        else
        {
            // From now on, the parent determines when this object becomes active.
            var wasWaitingForScene = Scenes.RemoveRoot(this);
            if (wasWaitingForScene) isSuppressed = false;
        }
        parent = newParent;
        if (newParent == null) Scenes.AddRoot(this);
        else newParent.children.Add(this);
        MarkMoved();

        if (keepWorldTransform)
        {
            WorldScale = scale;
            Rotation = rotation;
            Position = position;
        }
        RefreshActive();
    }

    public void MoveToFront() => SiblingIndex = int.MaxValue;
    public void MoveToBack() => SiblingIndex = 0;

    /// <summary>Returns whether this is the other object or one of its descendants.</summary>
    public bool IsWithin(SceneObject other) => this == other || (parent != null && parent.IsWithin(other));

    /// <summary>Returns a descendant by name or by path ("Panel/Close"), inactive ones included; throws if there is none.</summary>
    public SceneObject Get(string path) => Find(path) ?? throw new InvalidOperationException($"{Path} has no {path}");

    /// <summary>Returns what <see cref="Get(string)"/> does, or null.</summary>
    public SceneObject? Find(string path)
    {
        var slash = path.IndexOf('/');
        if (slash >= 0) return Find(path[..slash])?.Find(path[(slash + 1)..]);
        foreach (var child in children)
        {
            if (child.Name == path && !child.IsDestroyed)
                return child;
        }
        foreach (var child in children)
        {
            if (child.Find(path) is { } match)
                return match;
        }
        return null;
    }

    /// <summary>Returns the first component of a type on this object or its descendants, depth first.</summary>
    public T? FindBelow<T>(bool withInactive = false) where T : class
    {
        if (!withInactive && !IsActive) return null;
        if (GetOrNull<T>() is { } own) return own;
        foreach (var child in children)
        {
            if (child.FindBelow<T>(withInactive) is { } match)
                return match;
        }
        return null;
    }

    /// <summary>Returns the first component of a type on this object or its ancestors.</summary>
    public T? FindAbove<T>() where T : class => GetOrNull<T>() ?? parent?.FindAbove<T>();

    /// <summary>Returns all components of a type on this object and its descendants, depth first.</summary>
    public List<T> GetAllBelow<T>(bool withInactive = false) where T : class
    {
        var found = new List<T>();
        Collect(found, withInactive);
        return found;
    }

    void Collect<T>(List<T> found, bool withInactive) where T : class
    {
        if (!withInactive && !IsActive) return;
        foreach (var component in components)
        {
            if (component is T match && !component.IsDestroyed)
                found.Add(match);
        }
        foreach (var child in children) child.Collect(found, withInactive);
    }
}
