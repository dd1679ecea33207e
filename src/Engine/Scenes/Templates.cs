namespace Engine;

/// <summary>Objects that can be made again and again, by path ("MiniGame/MiniGame2").</summary>
public static class Templates
{
    static readonly Dictionary<string, (Action<SceneObject> Build, Func<IEnumerable<string>>? Shown)> recipes = [];

    static Templates() => Statics.OnReset(recipes.Clear);

    public static IEnumerable<string> Paths => recipes.Keys;

    /// <summary>What it shows is asked for only by <see cref="Preload"/>: paths of assets, the most important ones first.</summary>
    public static void Register(string path, Action<SceneObject> build, Func<IEnumerable<string>>? shown = null) => recipes[path] = (build, shown);

    /// <summary>Gets ready on another thread what a template shows, so that no frame waits for it.</summary>
    public static void Preload(string path)
    {
        if (!recipes.TryGetValue(path, out var recipe) || recipe.Shown == null) return;
        var assets = recipe.Shown();
        Task.Run(() =>
        {
            foreach (var asset in assets) Assets.Preload(asset);
        });
    }

    public static bool Has(string path) => recipes.ContainsKey(path);

    /// <summary>Makes an object named after the last part of the path, or null with a log line for an unknown path.</summary>
    public static SceneObject? Create(string path, SceneObject? parent = null)
    {
        if (recipes.TryGetValue(path, out var recipe))
            return SceneObject.Build(path[(path.LastIndexOf('/') + 1)..], parent, recipe.Build);
        Log.Warn($"no template at {path}");
        return null;
    }
}
