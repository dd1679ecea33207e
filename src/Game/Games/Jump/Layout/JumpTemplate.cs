namespace PimbrelJump;

/// <summary>Puts the jump game together.</summary>
public static class JumpTemplate
{
    const string Path = "MiniGame/MiniGame2";
    const int BoosterRecord = 1;

    /// <summary>The shop's name for the slices that everybody has.</summary>
    const string PlainSlices = "Pudding";

    public static void Register() => Templates.Register(Path, Build);

    static void Build(SceneObject root)
    {
        var visit = root.Add<global::PimbrelMain.MiniGame2>(m =>
        {
            m.id = BoosterRecord;
            m.convertCarpetToIndex.dataConvertCarpets = [.. Enum.GetValues<Map>().Select(static map =>
                new global::PimbrelMain.DataConvertCarpet { _name = map == Map.Earth ? PlainSlices : map.ToString(), index = (int)map })];
        });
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
