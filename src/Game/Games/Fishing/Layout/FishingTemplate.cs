using Games;

namespace Fishing;

/// <summary>Builds the fishing game.</summary>
public static class FishingTemplate
{
    public static void Register() => Templates.Register("MiniGame/MiniGame3", Build, ArtToPreload);

    /// <summary>
    /// Returns the art to preload: sky and water first, the insides of the items last, as they aren't needed until a catch is cut.
    /// </summary>
    static IEnumerable<string> ArtToPreload() =>
        Assets.FilesIn("art/fishing")
            .Where(static file => file.EndsWith(".svg", StringComparison.Ordinal))
            .Select(static file => Path.ChangeExtension(file, null))
            .OrderBy(static path => path.Contains("-inside"))
            .ThenByDescending(static path => path.EndsWith("/sky") || path.EndsWith("/water"));

    static void Build(SceneObject root)
    {
        // Without the hub, nothing else provides the sounds.
        if (!SoundManager.Instance.Exists()) SoundObjects.Build();
        var minigame = root.Add<global::PimbrelMain.MiniGame3>();
        var game = root.At("Game");
        var (view, clouds) = FishingScenery.Add(root);
        FishingSea.Add(root);
        var bucket = FishingBoat.Add(root, FishingWater.Add(root));
        game.Add(new GameManager
        {
            minigame = minigame,
            view = view,
            BGSlideMode = clouds,
            bucketController = bucket,
            trail = FishingBlade.Add(root),
            uiController = FishingLayout.Add(root),
        });
    }
}
