using master;
using Startup;

/// <summary>Opens any single scene or template, so that a developer sees it at once.</summary>
static class OpenedScreen
{
    const string Scene = "Opened", Splash = "Popup/PopupSplashLoading", Packs = "UI/Packs/";

    /// <summary>Returns the game, set up to open with a single scene or template.</summary>
    public static GameSetup Of(GameSetup game, string name) => new(() =>
    {
        game.Register();
        DemoScene.Register();
        if (!Scenes.Names.Contains(name) && !Templates.Has(name))
        {
            var names = string.Join(", ", Scenes.Names.Concat(Templates.Paths).Order(StringComparer.Ordinal));
            throw new OptionException($"unknown scene or template {name}; choose one of {names}");
        }

        if (name == Splash)
        {
            // The game starts with it.
            Scenes.Register(Scene, () => Scenes.Load(game.FirstScene));
        }
        else if (name.StartsWith(Packs, StringComparison.Ordinal))
        {
            // Goods and prices come from the services, so the pack opens after the splash, in place of the hub.
            Scenes.Register(ServicesScene.Next, () => ShowPack(name));
            Scenes.Register(Scene, () => Scenes.Load(game.FirstScene));
        }
        else if (Templates.Has(name))
        {
            Scenes.Register(Scene, () => ShowTemplate(name));
        }
        else
        {
            Scenes.Register(Scene, () => Scenes.Load(name));
        }
    }, Scene);

    static void ShowTemplate(string path)
    {
        Scenes.Build(SoundObjects.Build);
        var canvas = UiBuilding.NewCanvas("Canvas", 0);
        var created = Templates.Create(path)!;
        if (created.FindBelow<Camera>() == null) AddCamera();
        if (created.RectOrNull != null && created.GetOrNull<Canvas>() == null) created.SetParent(canvas, keepWorldTransform: false);
    }

    static void ShowPack(string path)
    {
        Scenes.Build(SoundObjects.Build);
        AddCamera();
        var canvas = UiBuilding.NewCanvas("Canvas", 0);
        var manager = canvas.AddPackManager(canvas);
        var pack = manager.GetAllPackData().First(pack => pack.prefabDir == path);
        // On offer only while it is open: the player's saves stay as they are.
        PackRecords.All.TryAdd(pack.type, new());
        PackRecords.All[pack.type].time_active = time.MGTime.Clock();
        // The popup links to all packs on offer.
        manager.ActivePack();
        manager.ShowPopup(pack, Scene);
    }

    static void AddCamera() => new SceneObject("Camera").Add(new Camera { HalfHeight = 9.6f, Background = Color.Hex("#CFE9F7") });
}
