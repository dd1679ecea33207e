namespace Engine;

/// <summary>The scenes by name, and the objects of the one that is open.</summary>
public static class Scenes
{
    internal static readonly List<SceneObject> RootList = [];

    static readonly Dictionary<string, SceneRecipe> recipes = [];
    static readonly HashSet<SceneObject> kept = [];
    static List<SceneObject>? building;

    /// <summary>Name of the open scene.</summary>
    public static string Current { get; private set; } = "";

    public static IEnumerable<string> Names => recipes.Keys;
    public static IReadOnlyList<SceneObject> Roots => RootList;
    internal static bool IsBuilding => building != null;

    /// <summary>Registers a scene: the method that builds it, and the assets that <see cref="LoadInBackground"/> loads first.</summary>
    public static void Register(string name, Action build, params string[] preload) =>
        recipes[name] = new(build, preload, static () => { });

    /// <summary>Registers a scene with extra work to do beforehand on another thread, such as reading tables.</summary>
    public static void Register(string name, Action build, string[] preload, Action prepare) =>
        recipes[name] = new(build, preload, prepare);

    /// <summary>Replaces the open scene at once, except for objects kept by <see cref="SceneObject.KeepAcrossScenes"/>.</summary>
    public static void Load(string name)
    {
        var recipe = recipes[name];
        foreach (var root in RootList.ToArray())
        {
            if (!kept.Contains(root))
                root.DestroyNow();
        }
        Current = name;
        Build(recipe.Build);
    }

    /// <summary>Prepares a scene in the background; it opens when it is ready and activation is allowed.</summary>
    public static SceneLoad LoadInBackground(string name, bool allowActivation = true) =>
        new(name, recipes[name].Preload, recipes[name].Prepare) { AllowActivation = allowActivation };

    /// <summary>Builds root objects that are activated together once all are complete.</summary>
    public static void Build(Action build)
    {
        var outer = building;
        building = [];
        try
        {
            build();
        }
        finally
        {
            var roots = building;
            building = outer;
            SceneObject.Release(roots);
        }
    }

    /// <summary>Returns the first component of a type on an active object.</summary>
    public static T? Find<T>() where T : class
    {
        foreach (var root in RootList)
        {
            if (root.FindBelow<T>() is { } match)
                return match;
        }
        return null;
    }

    public static List<T> FindAll<T>(bool withInactive = false) where T : class
    {
        var found = new List<T>();
        foreach (var root in RootList) found.AddRange(root.GetAllBelow<T>(withInactive));
        return found;
    }

    /// <summary>Returns the first active object with a name or path.</summary>
    public static SceneObject? FindObject(string path)
    {
        foreach (var root in RootList)
        {
            if (root.IsActive && (root.Name == path || root.Path == path)) return root;
            if (root.Find(path) is { IsActive: true } match) return match;
            if (path.StartsWith(root.Name + "/", StringComparison.Ordinal)
                && root.Find(path[(root.Name.Length + 1)..]) is { IsActive: true } below)
            {
                return below;
            }
        }
        return null;
    }

    internal static void AddRoot(SceneObject root)
    {
        RootList.Add(root);
        building?.Add(root);
    }

    /// <summary>Removes a root object; returns whether it was still waiting for its scene to be complete.</summary>
    internal static bool RemoveRoot(SceneObject root)
    {
        RootList.Remove(root);
        kept.Remove(root);
        return building?.Remove(root) == true;
    }

    internal static void Keep(SceneObject root) => kept.Add(root);

    internal static void Clear()
    {
        foreach (var root in RootList.ToArray()) root.DestroyNow();
        recipes.Clear();
        Current = "";
    }

    sealed record SceneRecipe(Action Build, string[] Preload, Action Prepare);
}
