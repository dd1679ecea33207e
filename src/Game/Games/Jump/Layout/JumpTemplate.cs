namespace PimbrelJump;

/// <summary>Puts the jump game together.</summary>
public static class JumpTemplate
{
    const string Path = "MiniGame/MiniGame2";

    public static void Register() => Templates.Register(Path, Build);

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
