using Games;
using Merge;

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
        var fruits = MergeBalance.Current.fruits;
        var feel = MergeBalance.Current.feel;
        root.At("Background").AddSprite("background-" + AdventureMode.sceneries[map], Depth.Scenery);
        JarLayout.Walls(root, feel);
        var aimLine = JarLayout.AimLine(root);
        var (stick, figure, next) = JarLayout.Dropper(root, AimHeight);
        var pile = root.At("Fruits");

        root.Add(new BlockScreen
        {
            fruitPrefabs = fruits,
            spawnableFruits = fruits[..DroppableCount],
            specialFruit = fruits[DroppableCount],
            fruitLineRenderer = aimLine,
            fruitYSpawnPos = AimHeight,
            fruitsParent = pile,
            stick = stick,
            dropper = figure,
            nextFruitRenderer = next.AddSprite("fruit-size1", Depth.Dropper, 1),
        });

        var beetle = ObjectLayout.PathOf(ObjectIds.Beetle);
        var bee = ObjectLayout.PathOf(ObjectIds.Bee);
        root.Add(new MergeManager
        {
            mergeParticle = BurstLayout.Add(root),
            mergeSound = Assets.Clip("Pop4"),
            audioSource = root.Add<AudioSource>(),
            bugsPrefabs = [beetle, beetle, bee, beetle],
        });

        var deadLine = JarLayout.DeadLine(root, feel);
        root.Add(new ClassicMode
        {
            map = map,
            mapSize = new Vector2(feel.width, feel.height),
            center = new Vector2(0, feel.centre),
            deadLine = deadLine,
            fruits = pile,
        });
    }

    /// <summary>Builds the screen: the score, the pause button, and three small buttons that switch between the jars.</summary>
    static void BuildScreen(SceneObject root)
    {
        const float gap = 130, size = 100;
        root.FillParent();
        var pause = root.PauseButton("lemon", -70, -74);
        var corner = root.Ui("Corner", -18, -130, 164, 100, anchor: Vector2.One, pivot: Vector2.One).Column();
        var panel = root.Ui("Points", 150, -74, 252, 92, anchor: new Vector2(0, 1)).Picture("art/ui/panel-cream");
        panel.Get<Image>().BorderScale = 0.6f;
        var points = panel.UiFill("Number", 14).Text("", 56);
        var best = root.Ui("Best", 294, -74, 420, 60, anchor: new Vector2(0, 1), pivot: new Vector2(0, 0.5f))
            .Text("", 38, align: Align.Left);
        var jarButtons = root.UiFill("Jars");
        root.Add(new ClassicScreen
        {
            pauseButton = pause,
            chapterGoal = LevelModeLayout.AddChapterGoal(corner),
            points = points.Get<Label>(),
            best = best.Get<Label>(),
            jarButtons = jarButtons,
        });

        var selector = root.Add<SelectMapManager>();
        Action[] actions = [selector.Map1, selector.Map2, selector.Map3];
        for (var i = 0; i < actions.Length; i++)
        {
            var button = jarButtons.Ui("Map" + (i + 1), (i - 1) * gap, -864, size, size)
                .Picture("art/ui/round-cream", takesPointers: true).Tappable(actions[i]);
            button.Ui("Fruit", 0, 0, 74, 74).Picture($"art/merge/fruit-size{2 + 2 * i}").Get<Image>().KeepProportions = true;
        }
    }
}
