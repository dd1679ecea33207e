using System.Numerics;

/// <summary>
/// One small scene for each special feature of the engine, such as water and ropes, to see it at work and learn how to use it.
/// </summary>
static class Showcase
{
    const float PixelsPerUnit = 192;

    public static void Register()
    {
        Scenes.Register("water", WaterScene.Build);
        Scenes.Register("rope", RopeScene.Build);
        Scenes.Register("slicer", SlicerScene.Build);
        Scenes.Register("lines", LinesScene.Build);
        Scenes.Register("drops", DropsScene.Build);
        Scenes.Register("voice", VoiceScene.Build);
    }

    /// <summary>Sets up a background, a line of help, walls on both sides, and what the finger does; the view is 5.6 × 10 units.</summary>
    public static void Stage(string background, string help, Action<Finger>? finger = null)
    {
        UiBuilding.NewCanvas("Background", -1, c => c.UiFill("Picture").Picture(background));
        UiBuilding.NewCanvas("Help", 1, c => c.Ui("Text", 0, 820, 960, 130).Text(help, 52, Color.White, outline: 9, wrap: true));
        new SceneObject("Camera").Add<Camera>();
        SceneObject.Build("Finger", null, o => o.Add<Finger>(f => finger?.Invoke(f)));
        foreach (var side in (ReadOnlySpan<float>)[-1, 1]) Block(side * 4.3f, 0, 3, 40);
    }

    /// <summary>Creates a solid but invisible rectangle.</summary>
    public static SceneObject Block(float x, float y, float width, float height, float rotation = 0) =>
        SceneObject.Build("Block", null, o =>
    {
        o.Position = new Vector2(x, y);
        o.Rotation = rotation;
        o.Add(new BoxCollider { Size = new Vector2(width, height) });
    });

    public static SceneObject NewSprite(string path, Vector2 position, Action<SceneObject>? build = null, int order = 0) =>
        SceneObject.Build(Path.GetFileName(path), null, o =>
        {
            o.Position = position;
            o.Add(new SpriteRenderer { Sprite = Assets.Sprite(path), PixelsPerUnit = PixelsPerUnit, SortingOrder = order });
            build?.Invoke(o);
        });

    public static void Ball(this SceneObject o, float radius, float mass = 1)
    {
        o.Add(new Body { Mass = mass });
        o.Add(new CircleCollider { Radius = radius, Bounce = 0.2f });
    }
}
