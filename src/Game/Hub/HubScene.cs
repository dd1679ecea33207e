/// <summary>The second scene: the hero at home.</summary>
public static class HubScene
{
    public const string Name = ServicesScene.Next;

    public static void Register() => Scenes.Register(Name, Build, "art/hero/splash-scene", "art/hero/hero", "art/ui/logo-mark", "sound/BGMain", "sound/Click");

    static void Build()
    {
        SoundObjects.Build();
        TutorialOverlay.Build();
        // Read behind the splash, so that the first reward does not wait for it.
        _ = DB_SpriteResourceSO.Instance;
        BuildScreen();
    }

    static void BuildScreen() => UiBuilding.NewCanvas(Name, 0, hub =>
    {
        hub.UiFill("Scene").Picture("art/hero/splash-scene");
        hub.Ui("Hero", -4, -32, 560, 585).Figure("art/hero/hero", "idle");
        hub.Ui("Logo", 0, 657, 560, 525).Picture("art/ui/logo-mark")
            .Ui("Title", 0, -156, 370, 74).Text("Pimbrel", 60, Color.White, outline: 8);
    });
}
