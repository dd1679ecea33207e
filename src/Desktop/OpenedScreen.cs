/// <summary>Opens any single scene or template, so that a developer sees it at once.</summary>
static class OpenedScreen
{
    const string Scene = "Opened";

    /// <summary>Returns the game, set up to open with a single scene or template.</summary>
    public static GameSetup Of(GameSetup game, string name) => new(() =>
    {
        game.Register();
        DemoScene.Register();
        if (Scenes.Names.Contains(name))
        {
            Scenes.Register(Scene, () => Scenes.Load(name));
        }
        else if (Templates.Has(name))
        {
            Scenes.Register(Scene, () => BuildTemplate(name));
        }
        else
        {
            var names = string.Join(", ", Scenes.Names.Concat(Templates.Paths).Order(StringComparer.Ordinal));
            throw new OptionException($"unknown scene or template {name}; choose one of {names}");
        }
    }, Scene);

    static void BuildTemplate(string path)
    {
        Scenes.Build(SoundObjects.Build);
        var canvas = UiBuilding.NewCanvas("Canvas", 0);
        var created = Templates.Create(path)!;
        if (created.FindBelow<Camera>() == null)
        {
            new SceneObject("Camera").Add(new Camera
            {
                HalfHeight = 9.6f,
                Background = Color.Hex("#CFE9F7"),
            });
        }
        if (created.RectOrNull != null && created.GetOrNull<Canvas>() == null) created.SetParent(canvas, keepWorldTransform: false);
    }
}
