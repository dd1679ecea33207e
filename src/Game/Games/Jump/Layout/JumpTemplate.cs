namespace PimbrelJump;

/// <summary>Builds the jump game.</summary>
public static class JumpTemplate
{
    public static void Register() => Templates.Register("MiniGame/MiniGame2", Build, ArtToPreload);

    /// <summary>
    /// Returns the art to preload: of the backgrounds only the first one shown, and of the slices only the player's own style.
    /// </summary>
    static IEnumerable<string> ArtToPreload()
    {
        var style = SliceStyle.SkinOf((Map)new global::PimbrelMain.MiniGame2().IndexCarpet(global::PimbrelMain.Manager.Instance.NameCarpet));
        return Assets.FilesIn("art/jump")
            .Where(file => file.EndsWith(".svg", StringComparison.Ordinal) && !file.Contains("/background-")
            && (!file.Contains(".skin-") || file.Contains($".{style}.")))
            .Select(static file => file[..^4]).Prepend(CameraFollowController.ChooseFirstMap(isKitchen: GameManager.NeedsTutorial));
    }

    static void Build(SceneObject root)
    {
        var minigame = root.Add<global::PimbrelMain.MiniGame2>();
        var game = new SceneObject("Run", root).Add(new GameManager { minigame = minigame });
        JumpScenery.Add(root, game);
        JumpTower.Add(root, game);
        JumpHero.Add(root, game);
        JumpPrizes.Add(root);
        JumpHud.Add(root, game);
        new SceneObject("Canvases", root).Add<CanvasManager>();
        JumpScreensLayout.Add(root);
    }
}
