using Games;
using Hub;

namespace Merge;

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
        MergePopupLayouts.Register();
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
        {
            if (file.EndsWith(".svg", StringComparison.Ordinal)) yield return file[..^4];
        }
    }

    static void Build(SceneObject root)
    {
        var balance = MergeBalance.Current;
        root.Add<PimbrelMain.MiniGame1>();
        MergeBoard.JarLayout.AddCamera(root);
        var managers = new SceneObject("Managers", root);
        managers.Add(new ConfigManager { featureConfig = balance.features, _defaultBonusTimeSystem = balance.bonusTime });
        var data = managers.Add(new DataManager { itemObjectContainer = balance.Objects, boosterContainer = balance.Boosters });
        var screens = root.Layer("Screens", ScreenOrder);
        var ui = managers.Add(new UIManager
        {
            canvas = screens.Get<Canvas>(),
            screenHolder = screens,
            popupHolder = root.Layer("Popups", PopupOrder),
        });
        MergePacksLayout.AddManager(managers, ui.popupHolder, root.Layer("Flights", FlightOrder));
        managers.Add<BackKey>();
        var game = root.Add(new GameManager { dataManager = data, UIManager = ui });
        root.Add(new AutoPause { IsPlaying = () => game.IsPlaying, Paused = () => game.currentMode!.StartGracePeriod() });
        // The audio ad is placed below the top bar, which the goals may fill, and below the buttons in the corner.
        var audio = root.AddAudioSlot(-466, 560 - BoosterPanelLayout.TopInset);
        audio.Add(new OcclusionFader { group = audio.Add<Group>() });
        var touches = root.Layer("Touches", TouchOrder);
        touches.Get<Canvas>().TakesPointers = false;
        touches.AddClickFX();
    }
}
