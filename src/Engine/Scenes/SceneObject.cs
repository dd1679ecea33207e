namespace Engine;

/// <summary>A named node of the scene tree, with components and children.</summary>
public sealed partial class SceneObject
{
    readonly List<SceneObject> children = [];
    readonly List<Component> components = [];
    bool activeSelf = true;

    /// <summary>Whether the object is kept inactive because it is being built or destroyed.</summary>
    bool isSuppressed;
    bool runsWhileSuspended;

    public SceneObject(string name, SceneObject? parent = null)
    {
        Name = name;
        if (parent != null)
        {
            this.parent = parent;
            parent.children.Add(this);
            IsActive = parent.IsActive;
        }
        else
        {
            Scenes.AddRoot(this);
            isSuppressed = Scenes.IsBuilding;
            IsActive = !isSuppressed;
        }
    }

    public string Name { get; set; }
    public string Tag { get; set; } = "";

    /// <summary>
    /// 0 to 31; cameras and physics queries filter by it, and <see cref="Physics.SetLayersCollide"/> sets which layers collide.
    /// </summary>
    public int Layer { get; set; }

    public bool IsDestroyed { get; internal set; }
    public IReadOnlyList<SceneObject> Children => children;
    public IReadOnlyList<Component> Components => components;

    /// <summary>Whether the object itself is switched on; it is only active while all its ancestors are, too.</summary>
    public bool ActiveSelf
    {
        get => activeSelf;
        set
        {
            if (activeSelf == value || IsDestroyed) return;
            activeSelf = value;
            RefreshActive();
        }
    }

    /// <summary>Whether this object and all its ancestors are switched on.</summary>
    public bool IsActive { get; private set; }

    /// <summary>
    /// Whether the object keeps running while an advertisement suspends the game; descendants have the value of their root.
    /// </summary>
    public bool RunsWhileSuspended { get => Root.runsWhileSuspended; set => Root.runsWhileSuspended = value; }

    public SceneObject Root => parent == null ? this : parent.Root;

    public string Path => parent == null ? Name : parent.Path + "/" + Name;
    internal List<Component> ComponentList => components;
    internal List<SceneObject> ChildList => children;

    /// <summary>Builds an object with its components and children, which are activated together once all are complete.</summary>
    public static SceneObject Build(string name, SceneObject? parent, Action<SceneObject> build)
    {
        var item = new SceneObject(name, parent) { isSuppressed = true, IsActive = false };
        try
        {
            build(item);
        }
        catch
        {
            item.DestroyNow();
            throw;
        }
        item.isSuppressed = false;
        item.RefreshActive();
        return item;
    }

    /// <summary>
    /// Adds a component that its initialiser has set up. OnCreate and OnEnable run now if the object is active, otherwise later.
    /// </summary>
    public T Add<T>(T component) where T : Component
    {
        component.Owner = this;
        components.Add(component);
        Lifecycle.Activate(component);
        return component;
    }

    /// <summary>Adds a component; <paramref name="setUp"/> runs before its OnCreate.</summary>
    public T Add<T>(Action<T>? setUp = null) where T : Component, new()
    {
        var component = new T { Owner = this };
        components.Add(component);
        setUp?.Invoke(component);
        Lifecycle.Activate(component);
        return component;
    }

    /// <summary>Returns the first component of a type; throws if there is none.</summary>
    public T Get<T>() where T : class => GetOrNull<T>() ?? throw new InvalidOperationException($"{Path} has no {typeof(T).Name}");

    public T? GetOrNull<T>() where T : class
    {
        foreach (var component in components)
        {
            if (component is T match && !component.IsDestroyed)
                return match;
        }
        return null;
    }

    public T GetOrAdd<T>() where T : Component, new() => GetOrNull<T>() ?? Add<T>();

    /// <summary>Destroys the object and its children at the end of this frame.</summary>
    public void Destroy() => Lifecycle.DestroyLater(this);

    /// <summary>Destroys the object and its children at once.</summary>
    public void DestroyNow() => Lifecycle.Destroy(this);

    /// <summary>Keeps a root object when another scene is loaded.</summary>
    public void KeepAcrossScenes()
    {
        if (parent != null) Log.Warn($"{Path} is not a root object and can't outlive its scene");
        else Scenes.Keep(this);
    }

    /// <summary>Permanently disables this object and everything below it.</summary>
    internal void Retire()
    {
        isSuppressed = true;
        RefreshActive();
    }

    internal void RefreshActive()
    {
        var active = activeSelf && !isSuppressed && (parent?.IsActive ?? true);
        if (active == IsActive) return;
        MarkActive(active);
        if (active) Lifecycle.Activate([this]);
        else Lifecycle.Deactivate(this);
    }

    /// <summary>Activates the roots of a newly built scene together.</summary>
    internal static void Release(List<SceneObject> roots)
    {
        foreach (var root in roots)
        {
            root.isSuppressed = false;
            if (root.activeSelf) root.MarkActive(true);
        }
        Lifecycle.Activate(roots);
    }

    void MarkActive(bool active)
    {
        IsActive = active;
        foreach (var child in children)
        {
            if (child.activeSelf && !child.isSuppressed)
                child.MarkActive(active);
        }
    }

    public override string ToString() => Path;
}
