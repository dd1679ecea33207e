/// <summary>Opens any single scene or template, so that a developer sees it at once.</summary>
static class OpenedScreen
{
    const string Scene = "Opened";

    /// <summary>Returns the same game with another first scene.</summary>
    public static GameSetup Of(GameSetup game, string name) => new(() =>
    {
        game.Register();
        DemoScene.Register();
        Showcase.Register();
        if (Scenes.Names.Contains(name)) Scenes.Register(Scene, () => Scenes.Load(name));
        else if (Templates.Has(name)) Scenes.Register(Scene, () => BuildTemplate(name));
        else throw new FormatException($"there is no scene or template {name}; there are {string.Join(", ", Scenes.Names.Concat(Templates.Paths).Order(StringComparer.Ordinal))}");
    }, Scene);

    static void BuildTemplate(string path)
    {
        Scenes.Build(SoundObjects.Build);
        var canvas = UiBuilding.NewCanvas("Canvas", 0);
        var made = Templates.Create(path)!;
        if (made.GetBelow<Camera>() == null) new SceneObject("Camera").Add<Camera>(c => (c.HalfHeight, c.Background) = (9.6f, Color.Hex("#CFE9F7")));
        if (made.Rect != null && made.Get<Canvas>() == null) made.SetParent(canvas, keepWorldPlace: false);
    }
}
