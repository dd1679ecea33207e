namespace MergeBoard;

/// <summary>Layouts of the endless game: a jar for each scenery, and the screen over them.</summary>
static class ClassicLayout
{
    const float AimHeight = 3.17f;
    const int DroppableCount = 4;

    public static void Register()
    {
        for (var i = 0; i < ClassicMode.Paths.Length; i++)
        {
            var map = i;
            Templates.Register(ClassicMode.Paths[map], root => Build(root, map));
        }
        Templates.Register("UI/Screens/ClassicScreen", BuildScreen);
    }

    static void Build(SceneObject root, int map)
    {
        var (fruits, feel) = (MergeBalance.Current.fruits, MergeBalance.Current.feel);
        root.At("Background").AddSprite("background-" + AdventureMode.sceneries[map], Depth.Scenery);
        JarLayout.Walls(root, feel);
        var aimLine = root.At("AimLine").Add<LineRenderer>(static l => (l.Sprite, l.Width, l.SortingLayer) = (Assets.Sprite("art/merge/aim-dot"), 22 / JarWorld.PixelsPerUnit, Depth.Aim));
        var (stick, figure, next) = JarLayout.Dropper(root, AimHeight);
        var pile = root.At("Fruits");
        root.Add<BlockScreen>(d =>
        {
            (d.fruitPrefabs, d.spawnableFruits, d.specialFruit) = (fruits, fruits[..DroppableCount], fruits[DroppableCount]);
            (d.fruitLineRenderer, d.fruitYSpawnPos, d.fruitsParent) = (aimLine, AimHeight, pile);
            (d.stick, d.dropper, d.nextFruitRenderer) = (stick, figure, next.AddSprite("fruit-size1", Depth.Dropper, 1));
        });
        root.Add<MergeManager>(m =>
            (m.mergeParticle, m.mergeSound, m.audioSource, m.bugsPrefabs) = (BurstLayout.Add(root), Assets.Clip("Pop4"), root.Add<AudioSource>(), ["Merge/Object6", "Merge/Object6", "Merge/Object7", "Merge/Object6"]));
        var deadLine = JarLayout.DeadLine(root, feel);
        root.Add<ClassicMode>(m => (m.map, m.mapSize, m.center, m.deadLine, m.fruits) = (map, new Vector2(feel.width, feel.height), new Vector2(0, feel.centre), deadLine, pile));
    }

    /// <summary>Builds the screen: the score, the pause button, and three small buttons that switch between the jars.</summary>
    static void BuildScreen(SceneObject root)
    {
        const float gap = 130, size = 100;
        root.FillParent();
        var pause = root.PauseButton("lemon", -70, -74);
        var corner = root.Ui("Corner", -18, -130, 164, 100, anchor: Vector2.One, pivot: Vector2.One).Column();
        var panel = root.Ui("Points", 150, -74, 252, 92, anchor: new Vector2(0, 1)).Picture("art/ui/panel-cream");
        panel.Get<Image>()!.BorderScale = 0.6f;
        var points = panel.UiFill("Number", 14).Text("", 56);
        var best = root.Ui("Best", 294, -74, 420, 60, anchor: new Vector2(0, 1), pivot: new Vector2(0, 0.5f)).Text("", 38, align: Align.Left);
        var jarButtons = root.UiFill("Jars");
        root.Add<ClassicScreen>(s =>
            (s.pauseButton, s.chapterGoal, s.points, s.best, s.jarButtons) = (pause, LevelModeLayout.ChapterGoal(corner), points.Get<Label>()!, best.Get<Label>()!, jarButtons));
        var selector = root.Add<SelectMapManager>();
        Action[] actions = [selector.Map1, selector.Map2, selector.Map3];
        for (var i = 0; i < actions.Length; i++)
            jarButtons.Ui("Map" + (i + 1), (i - 1) * gap, -864, size, size).Picture("art/ui/round-cream", takesPointers: true).Tappable(actions[i])
                .Ui("Fruit", 0, 0, 74, 74).Picture($"art/merge/fruit-size{2 + 2 * i}").Get<Image>()!.KeepProportions = true;
    }
}
