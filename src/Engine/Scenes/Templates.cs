namespace Engine;

/// <summary>Recipes for objects that can be created any number of times, by path ("MiniGame/MiniGame2").</summary>
public static class Templates
{
    static readonly Dictionary<string, (Action<SceneObject> Build, Func<IEnumerable<string>>? ListAssets)> recipes = [];

    static Templates() => Statics.OnReset(recipes.Clear);

    public static IEnumerable<string> Paths => recipes.Keys;

    /// <summary>
    /// Registers a template. <paramref name="listAssets"/> lists what it shows, most important first; only <see cref="Preload"/> calls it.
    /// </summary>
    public static void Register(string path, Action<SceneObject> build, Func<IEnumerable<string>>? listAssets = null) =>
        recipes[path] = (build, listAssets);

    /// <summary>Loads a template's assets on another thread, so that no frame waits for them.</summary>
    public static void Preload(string path)
    {
        if (!recipes.TryGetValue(path, out var recipe) || recipe.ListAssets == null) return;
        var assets = recipe.ListAssets();
        Task.Run(() =>
        {
            foreach (var asset in assets) Assets.Preload(asset);
        });
    }

    public static bool Has(string path) => recipes.ContainsKey(path);

    /// <summary>Creates an object named after the last part of the path. For an unknown path, logs a warning and returns null.</summary>
    public static SceneObject? Create(string path, SceneObject? parent = null)
    {
        if (recipes.TryGetValue(path, out var recipe))
            return SceneObject.Build(path[(path.LastIndexOf('/') + 1)..], parent, recipe.Build);
        Log.Warn($"template not found: {path}");
        return null;
    }
}
