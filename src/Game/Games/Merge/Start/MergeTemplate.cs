/// <summary>Registers the templates of the merge game and builds its root object.</summary>
public static class MergeTemplate
{
    public const string Path = "MiniGame/MiniGame1";

    const int ScreenOrder = 10, PopupOrder = 20, FlightOrder = 25, TouchOrder = 30;

    public static void Register()
    {
        Templates.Register(Path, Build, AssetsToPreload);
        Templates.Register(LevelModeLayout.Path, LevelModeLayout.Build);
        EndLayouts.Register();
        MergePopups.Register();
        Pomzig.EditLayout.Register();
        MergeScene.Register();
        MergeBoard.JarLayout.Register();
    }

    /// <summary>Returns the assets to preload. Also reads the tables, as the first read is slow.</summary>
    static IEnumerable<string> AssetsToPreload()
    {
        _ = MergeBalance.Current;
        _ = DataLevelExtractor.Read(DataLevelExtractor.GetLevelOrderDefault(1), 1);
        foreach (var file in Assets.FilesIn("art/merge"))
            if (file.EndsWith(".svg", StringComparison.Ordinal))
                yield return file[..^4];
    }

    static void Build(SceneObject root)
    {
        var balance = MergeBalance.Current;
        root.Add<PimbrelMain.MiniGame1>();
        MergeBoard.JarLayout.AddCamera(root);
        var managers = new SceneObject("Managers", root);
        managers.Add<ConfigManager>(m => (m.featureConfig, m._defaultBonusTimeSystem) = (balance.features, balance.bonusTime));
        var data = managers.Add<DataManager>(m => (m.itemObjectContainer, m.boosterContainer) = (balance.Objects, balance.Boosters));
        var screens = root.Layer("Screens", ScreenOrder);
        var ui = managers.Add<UIManager>(m =>
            (m.canvas, m.screenHolder, m.popupHolder) = (screens.Get<Canvas>()!, screens, root.Layer("Popups", PopupOrder)));
        MergePacksLayout.AddManager(managers, ui.popupHolder, root.Layer("Flights", FlightOrder));
        managers.Add<BackKey>();
        var game = root.Add<GameManager>(g => (g.dataManager, g.UIManager) = (data, ui));
        root.Add<AutoPause>(w => (w.IsPlaying, w.Paused) = (() => game.IsPlaying, () => game.currentMode!.StartGracePeriod()));
        // The audio ad is placed below the top bar, which the goals may fill, and below the buttons in the corner.
        var audio = root.AddAudioSlot(-466, 560 - BoosterPanelLayout.TopInset);
        audio.Add<OcclusionFader>(g => g.group = audio.Add<Group>());
        var touches = root.Layer("Touches", TouchOrder);
        touches.Get<Canvas>()!.TakesPointers = false;
        touches.AddClickFX();
    }
}
