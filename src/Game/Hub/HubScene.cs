using Pimbrel;
using PimbrelMain;
using Startup;

namespace Hub;

/// <summary>The second scene: the hero's home, from which every game starts.</summary>
public static class HubScene
{
    public const string Name = ServicesScene.Next;

    /// <summary>Half the height of the hub camera's view, in world units.</summary>
    public const float CameraHalfHeight = 10;

    static string[] Preload =>
    [
        "sound/BGMain", "sound/Click", "art/hero/hero", "art/ui/hand", "art/ui/gift", "art/jump/slice", "art/ui/tabbar", "art/ui/tab-on",
        "art/ui/button-lemon",
        .. Assets.FilesIn($"art/hub/chapter-{Prefs.GetInt("chapter") + 1}").Select(static file => Path.ChangeExtension(file, null)),
    ];

    public static void Register()
    {
        ChapterTemplates.Register();
        Templates.Register(TaskCardLayout.Template, TaskCardLayout.Build);
        Templates.Register(GuideLayout.Template, GuideLayout.Build);
        Scenes.Register(Name, Build, Preload, Prepare);
    }

    /// <summary>
    /// Warms up code, tables with their sprites, the save key and JSON types; on another thread, so that the splash keeps moving.
    /// </summary>
    static void Prepare()
    {
        CompilingAhead.Begin();
        ChapterList.Create();
        _ = GameTable.Rows;
        _ = DB_SpriteResourceSO.Instance;
        _ = DB_PackConfigSO.Current;
        _ = master.SaveKey.Current;
        Json.WarmUp(typeof(DataPackage), typeof(ConfigNewAds.ConfigAdsNew), typeof(DataRewardTime), typeof(ListObjectSkinDataNew),
            typeof(DB_Event), typeof(List<DB_Event>));
    }

    static void Build()
    {
        SoundObjects.Build();
        TutorialOverlayLayout.Build();

        var camera = new SceneObject("MainCamera").Add(new Camera { HalfHeight = CameraHalfHeight });
        var chapter = new SceneObject("ChapterScene");
        var story = ChapterList.Create();
        var hub = HubLayout.Build(story, chapter);

        AddManager<LoadingResources>();
        AddManager<DataBuildManager>();
        AddManager<Pimbrel.DataManager>(m => m.dataListMinigame = hub.minigameUI.minigames);
        new SceneObject(nameof(Pimbrel.GameManager)).Add(new Pimbrel.GameManager
        {
            followChapter = story,
            homeUI = hub.homeUI,
            stotyUI = hub.stotyUI,
            onCanvas = hub.rectTransformCanvas,
            mainCamera = camera,
        });
        BuildLayout.AddBuildManager(hub, story, chapter);
    }

    static void AddManager<T>(Action<T>? setUp = null) where T : Component, new() => new SceneObject(typeof(T).Name).Add(setUp);
}
