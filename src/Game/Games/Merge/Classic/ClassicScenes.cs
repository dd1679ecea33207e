namespace MergeBoard;

/// <summary>The endless game without goals, in three jars; each opens alone.</summary>
static class ClassicScenes
{
    const float AimHeight = 3.17f;
    const int Droppable = 5;

    static readonly string[] sceneries = ["orchard", "kitchen", "beach"];

    public static readonly string[] Maps = [.. sceneries.Select(static scenery => "merge-classic-" + scenery)];

    public static void Register()
    {
        for (var map = 0; map < Maps.Length; map++)
        {
            var scenery = sceneries[map];
            Scenes.Register(Maps[map], () => Build(scenery));
        }
    }

    static void Build(string scenery)
    {
        SoundObjects.Build();
        var fruits = MergeBalance.Current.fruits;
        var root = new SceneObject("Classic");
        root.At("Camera").Add<Camera>(static c => c.HalfHeight = 4.8f);
        root.At("Background").Drawn("background-" + scenery, Depth.Scenery);
        JarLayout.Walls(root, MergeBalance.Current.feel);
        var line = root.At("AimLine").Add<LineRenderer>(static l => (l.Sprite, l.Width, l.SortingLayer) = (Assets.Sprite("art/merge/aim-dot"), 22 / Placing.PixelsPerUnit, Depth.Aim));
        root.Add<NormalFruitManager>(d =>
        {
            (d.fruitPrefabs, d.spawnableFruits, d.specialFruit) = (fruits, fruits[..Droppable], fruits[Droppable]);
            (d.fruitLineRenderer, d.fruitYSpawnPos, d.fruitsParent) = (line, AimHeight, root.At("Fruits"));
        });
        root.Add<MergeManager>(m =>
            (m.mergeParticle, m.mergeSound, m.audioSource, m.bugsPrefabs) = (BurstLayout.Add(root), Assets.Clip("Pop4"), root.Add<AudioSource>(), ["Merge/Object6", "Merge/Object6", "Merge/Object7", "Merge/Object6"]));
        AddMaps(root);
    }

    /// <summary>Three small pictures that lead from one jar to the next.</summary>
    static void AddMaps(SceneObject root)
    {
        const float gap = 130, size = 100;
        var chooser = root.Add<SelectMapManager>();
        Action[] ways = [chooser.Map1, chooser.Map2, chooser.Map3];
        var bar = root.Layer("Maps", 10);
        for (var i = 0; i < ways.Length; i++)
            bar.Ui("Map" + (i + 1), (i - 1) * gap, -864, size, size).Picture("art/ui/round-cream", takesPointers: true).Tappable(ways[i])
                .Ui("Fruit", 0, 0, 74, 74).Picture($"art/merge/fruit-size{2 + 2 * i}").Get<Image>()!.KeepShape = true;
    }
}
