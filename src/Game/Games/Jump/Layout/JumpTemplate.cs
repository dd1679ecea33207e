namespace PimbrelJump;

/// <summary>Puts the jump game together.</summary>
public static class JumpTemplate
{
    public static void Register() => Templates.Register("MiniGame/MiniGame2", Build, Shown);

    /// <summary>The tall pictures of the maps take longest; of the slices only the player's own are seen.</summary>
    static IEnumerable<string> Shown()
    {
        var style = SliceStyle.SkinOf((Map)new global::PimbrelMain.MiniGame2().IndexCarpet(global::PimbrelMain.Manager.Instance.NameCarpet));
        return Assets.InFolder("art/jump").Where(file => file.EndsWith(".svg", StringComparison.Ordinal) && (!file.Contains(".skin-") || file.Contains($".{style}.")))
            .Select(static file => file[..^4]).OrderByDescending(static path => path.StartsWith("art/jump/background-", StringComparison.Ordinal));
    }

    static void Build(SceneObject root)
    {
        var visit = root.Add<global::PimbrelMain.MiniGame2>();
        var game = new SceneObject("Run", root).Add<GameManager>(g => g.minigame = visit);
        JumpScenery.Add(root, game);
        JumpTower.Add(root, game);
        JumpHero.Add(root, game);
        JumpPrizes.Add(root);
        JumpHud.Add(root, game);
        new SceneObject("Canvases", root).Add<CanvasManager>();
        JumpScreens.Add(root);
    }
}
