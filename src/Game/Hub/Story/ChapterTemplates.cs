namespace Hub;

/// <summary>Templates of the chapter scenes. Positions are in pixels of the artwork, from its upper left corner.</summary>
static class ChapterTemplates
{
    static readonly Vector2 center = Canvas.Size / 2;
    static readonly Vector2 heroFeet = new(542, 1380), heroSize = new(440, 460);

    /// <summary>The parts in drawing order, with the point around which each one grows; null for ground, which fades in.</summary>
    static readonly (string Task, Vector2? Pivot)[][] parts =
    [
        [
            ("cottage_lawn", null), ("cottage_walls", new(474, 1000)), ("cottage_roof", new(480, 766)), ("cottage_door", new(480, 1014)),
            ("cottage_tree", new(903, 1036)), ("cottage_fence", new(540, 1138)), ("cottage_patch", new(164, 1448)),
            ("cottage_well", new(900, 1456)),
        ],
        [
            ("bakery_paving", null), ("bakery_front", new(540, 1014)), ("bakery_roof", new(540, 602)), ("bakery_shop", new(540, 1020)),
            ("bakery_cake", new(540, 426)), ("bakery_lamps", new(540, 1034)), ("bakery_cafe", new(162, 1444)),
            ("bakery_fountain", new(905, 1446)),
        ],
        [
            ("harbour_bay", null), ("harbour_tower", new(872, 1008)), ("harbour_lamp", new(875, 394)), ("harbour_boat", new(495, 950)),
            ("harbour_house", new(150, 1150)), ("harbour_pier", null), ("harbour_cart", new(170, 1442)), ("harbour_scope", new(899, 1454)),
        ],
        [
            ("fair_lawn", null), ("fair_wheel", new(285, 1020)), ("fair_tent", new(838, 1018)), ("fair_lights", new(553, 1022)),
            ("fair_booth", new(152, 1114)), ("fair_bunting", new(540, 1166)), ("fair_cup", new(160, 1444)),
            ("fair_striker", new(912, 1444)),
        ],
    ];

    static readonly Dictionary<string, float> swayDegrees = new() { ["cottage_tree"] = 0.6f, ["harbour_boat"] = 1.8f };
    static readonly Dictionary<string, Vector2> chimneys = new() { ["cottage_roof"] = new(638, 262), ["bakery_roof"] = new(748, 276) };

    public static string PathOf(int chapter) => $"Chapter/Chapter{chapter + 1}";

    public static void Register()
    {
        for (var i = 0; i < parts.Length; i++)
        {
            var chapter = i;
            Templates.Register(PathOf(i), root => Build(root, $"art/hub/chapter-{chapter + 1}/", parts[chapter]));
        }
    }

    static void Build(SceneObject root, string folder, (string Task, Vector2? Pivot)[] layers)
    {
        root.LocalScale = new Vector2(2 * HubScene.CameraHalfHeight / Canvas.Size.Y);
        AddSprite(root, "Background", folder + "background", center);
        ChapterAmbience.AddClouds(root, folder + "clouds");
        var list = new List<ChapterPart>();
        for (var i = 0; i < layers.Length; i++) list.Add(AddPart(root, $"{folder}task-{i + 1}", layers[i].Task, layers[i].Pivot));

        AddSprite(root, "HeroShadow", "art/hub/hero-shadow", new Vector2(540, 1386), isFullScene: false);
        var hero = new SceneObject("Hero", root) { LocalPosition = ToLocal(heroFeet) }.Add(new RigRenderer
        {
            Figure = "art/hero/hero",
            PixelsPerUnit = 1,
            Pivot = new Vector2(222, 6) / heroSize,
        });
        hero.Owner.Add<WornCostume>();

        var sparkles = new SceneObject("Sparkles", root).Sparkles();
        sparkles.PixelsPerUnit = 1;
        sparkles.StartSpeed = (250, 900);
        sparkles.StartSize = (30, 80);
        root.Add(new ChapterScene { Parts = list, Hero = hero, Sparkles = sparkles, Confetti = Confetti(root) });
    }

    static ChapterPart AddPart(SceneObject root, string path, string task, Vector2? growthPoint)
    {
        var pivot = growthPoint ?? center;
        var before = AddSprite(root, task + "_before", path + "-before", pivot);
        var built = AddSprite(root, task, path, pivot);
        built.ActiveSelf = false;

        if (swayDegrees.TryGetValue(task, out var degrees))
        {
            ChapterAmbience.Sway(before, degrees);
            ChapterAmbience.Sway(built, degrees);
        }
        if (chimneys.TryGetValue(task, out var chimney)) ChapterAmbience.AddSmoke(built, ToLocal(chimney) - ToLocal(pivot));
        if (task == "cottage_lawn") ChapterAmbience.AddButterfly(built);
        return new ChapterPart(task, before, built, IsGround: growthPoint == null);
    }

    static Particles Confetti(SceneObject root) =>
        new SceneObject("Confetti", root) { LocalPosition = new Vector2(0, center.Y + 60) }.Add(new Particles
        {
            PixelsPerUnit = 1,
            Sprites = ScreenPieces.ConfettiBits,
            Rate = 60,
            Duration = 2.6f,
            Burst = 20,
            MaxCount = 240,
            Area = new Vector2(Canvas.Size.X, 0),
            Direction = -90,
            Spread = 50,
            Gravity = new Vector2(0, -900),
            Drag = 1.6f,
            Life = (2.6f, 3.6f),
            StartSpeed = (100, 400),
            StartSize = (26, 46),
            StartAngle = (0, 360),
            Spin = (-260, 260),
        });

    /// <summary>Creates an object at a point of the scene, with a sprite on it; most sprites are as large as the scene.</summary>
    static SceneObject AddSprite(SceneObject root, string name, string path, Vector2 pivot, bool isFullScene = true)
    {
        var part = new SceneObject(name, root) { LocalPosition = ToLocal(pivot) };
        var sprite = new SceneObject("Picture", part) { LocalPosition = isFullScene ? -ToLocal(pivot) : Vector2.Zero };
        sprite.Add(new SpriteRenderer { Sprite = Assets.Sprite(path), PixelsPerUnit = 1 });
        return part;
    }

    static Vector2 ToLocal(Vector2 pixel) => new(pixel.X - center.X, center.Y - pixel.Y);
}
