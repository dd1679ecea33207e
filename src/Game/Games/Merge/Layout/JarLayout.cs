namespace MergeBoard;

/// <summary>Layout of a level: the jar with its walls, the dropper above it and the scenery behind.</summary>
public static class JarLayout
{
    const float WallHeight = 14, WallWidth = 3, WallTop = 10;
    static readonly Vector2 jarPlace = Placing.AtPixel(540, 1100);

    public static void Register()
    {
        FruitLayout.Register();
        ObjectLayout.Register();
        WaterLayout.Register();
        Templates.Register(AdventureMode.Path, Build);
        ClassicLayout.Register();
    }

    /// <summary>Adds the camera that shows the jar.</summary>
    public static void AddCamera(SceneObject root)
    {
        var eye = root.At("Camera").Add<Camera>();
        eye.Owner.Add<CameraManager>(c => c.mainCamera = c.uiCamera = eye);
    }

    static void Build(SceneObject root)
    {
        var feel = MergeBalance.Current.feel;
        var scenery = root.At("Background");
        var picture = scenery.Drawn("background-orchard", Depth.Scenery);
        var walls = Walls(root, feel);
        var items = root.At("Items");
        var remains = root.At("Remains");
        var bursts = BurstLayout.Add(root);
        var aimHeight = root.At("AimHeight", 0, feel.aimHeight);
        var line = DeadLine(root, feel);
        var dots = root.At("AimLine").Add<LineRenderer>(l => (l.Sprite, l.Width, l.SortingLayer) = (Assets.Sprite("art/merge/aim-dot"), 22 / Placing.PixelsPerUnit, Depth.Aim));
        var target = dots.Owner.At("Target");
        target.Drawn("aim-target", Depth.Shells);
        dots.Owner.Add<LineTiling>(t => t.lineRenderer = dots);

        var (stick, figure, next) = Dropper(root, feel.aimHeight);
        var holder = stick.At("Holder");
        var sounds = root.Add<JarSounds>();

        root.Add<AdventureMode>(m =>
        {
            (m.mapSize, m.center) = (new Vector2(feel.width, feel.height), new Vector2(0, feel.centre));
            (m.fruitContainer, m.heightWeightConfigs) = (MergeBalance.Current.Fruits, feel.nextFruit);
            (m.lineRenderer, m.aimTarget, m.bursts, m.sounds, m.background, m.scenery) = (dots, target, bursts, sounds, scenery, picture);
            (m.ySpawnPos, m.deadLine, m.wallObject, m.itemContainer, m.vfxContainer) = (aimHeight, line, walls, items, remains);
            (m.stick, m.spawnPoint, m.holderPoint, m.dropper) = (stick, next, holder, figure);
            (m.strength, m.tilt, m.duration, m.vibrato) = (feel.shakeStrength, feel.shakeTilt, feel.shakeSeconds, feel.shakeSwings);
        });
    }

    /// <summary>Creates the dropper, which holds the next fruit behind glass.</summary>
    internal static (SceneObject Stick, RigRenderer Figure, SceneObject Next) Dropper(SceneObject root, float height)
    {
        var stick = root.At("Stick", 0, height);
        var figure = stick.At("Dropper", 0, 70 / Placing.PixelsPerUnit).Rigged("dropper", Depth.Dropper, "idle");
        var next = stick.At("Next", 0, 46 / Placing.PixelsPerUnit);
        stick.At("Glass", 0, 46 / Placing.PixelsPerUnit).Drawn("dropper-glass", Depth.Dropper, 3);
        return (stick, figure, next);
    }

    /// <summary>Creates the line that no fruit may reach.</summary>
    internal static SceneObject DeadLine(SceneObject root, MergeFeel feel)
    {
        var line = root.At("DeadLine", 0, feel.deadLine);
        line.Add<LineRenderer>(l =>
        {
            l.Points.AddRange([new Vector2(-feel.width / 2, 0), new Vector2(feel.width / 2, 0)]);
            (l.Sprite, l.Width, l.SortingLayer) = (Assets.Sprite("art/merge/dead-line"), 28 / Placing.PixelsPerUnit, Depth.DeadLine);
        });
        return line;
    }

    /// <summary>Creates the jar. Its walls are thick blocks, so that nothing slips through, however hard it is shaken.</summary>
    internal static SceneObject Walls(SceneObject root, MergeFeel feel)
    {
        var jar = root.At("Jar", jarPlace.X, jarPlace.Y);
        jar.Add<Body>(b => b.Kind = BodyKind.Kinematic);
        jar.Drawn("container-back", Depth.JarBack);
        jar.At("Front").Drawn("container-front", Depth.JarFront);
        var (side, floor) = ((feel.width + WallWidth) / 2, feel.floor - jarPlace.Y);
        Wall("Left", new Vector2(-side, WallTop - WallHeight / 2 - jarPlace.Y), new Vector2(WallWidth, WallHeight));
        Wall("Right", new Vector2(side, WallTop - WallHeight / 2 - jarPlace.Y), new Vector2(WallWidth, WallHeight));
        Wall("Bottom", new Vector2(0, floor - WallWidth / 2), new Vector2(feel.width + 2 * WallWidth, WallWidth));
        return jar;

        void Wall(string name, Vector2 place, Vector2 size) =>
            jar.At(name, place.X, place.Y).Add<BoxCollider>(c => (c.Size, c.Friction, c.Bounce) = (size, feel.friction, feel.bounce));
    }
}
