using duzero.sdk;

namespace Startup;

/// <summary>The first scene: it holds the services, which live as long as the game.</summary>
public static class ServicesScene
{
    public const string Name = "Services";

    /// <summary>The scene that loads behind the splash.</summary>
    public const string Next = "Hub";

    /// <summary>Above the games and the hub.</summary>
    const int PopupOrder = 510;

    /// <summary>Above the popups, because the first question opens while the splash is still fading out.</summary>
    const int SplashOrder = 515;

    /// <summary>Above the splash and all popups.</summary>
    const int UpdateOrder = 520;

    /// <summary>Registers the scene and its popups. Services are created in the order in which they are added.</summary>
    public static void Register(Action<SceneObject> addServices)
    {
        Scenes.Register(Name, () => Build(addServices), SplashLayout.PreloadedSprites);
        Templates.Register(SplashLayout.Template, SplashLayout.Build);
        Templates.Register(WrapperChoiseLang.Template, LanguageLayout.Build);
        Templates.Register(WrapperChoiseAge.Template, AgeLayout.Build);
        Templates.Register(NoticeLayouts.NoConnection, NoticeLayouts.BuildNoConnection);
        Templates.Register(NoticeLayouts.NoShop, NoticeLayouts.BuildNoShop);
        Templates.Register(RateLayout.Template, RateLayout.Build);
        Templates.Register(UpdateLayout.Template, UpdateLayout.Build);
        PanelLayers.Register();
    }

    /// <summary>Adds a service on its own object, whose name the phone uses to send it messages.</summary>
    public static T Service<T>(this SceneObject services, Action<T>? setUp = null) where T : Component, new() =>
        new SceneObject(typeof(T).Name, services).Add(setUp);

    static void Build(Action<SceneObject> addServices)
    {
        var queue = new SceneObject(nameof(AdsProcessCB)) { RunsWhileSuspended = true };
        queue.KeepAcrossScenes();
        queue.Add<AdsProcessCB>();

        var services = new SceneObject(Name);
        services.KeepAcrossScenes();
        addServices(services);
    }

    /// <summary>Adds the startup manager with the canvases for its popups.</summary>
    public static void AddManager(SceneObject services)
    {
        var cover = WaitCover.Build(NewLayer("ServicePopups", PopupOrder));
        var update = NewLayer("UpdatePopup", UpdateOrder);
        var splash = NewLayer("Splash", SplashOrder);
        splash.Get<Canvas>().FillsWindow = true;
        new SceneObject(nameof(SDKManager), services).Add(new SDKManager
        {
            PopupShowFirstAds = cover,
            canvasUpdate = update,
            CanvasLoading = splash,
        });
    }

    static SceneObject NewLayer(string name, int order)
    {
        var layer = UiBuilding.NewCanvas(name, order);
        layer.KeepAcrossScenes();
        return layer;
    }
}
