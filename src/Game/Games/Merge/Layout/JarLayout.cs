using Games;
using Merge;

namespace MergeBoard;

/// <summary>Layout of a level: the jar with its walls, the dropper above it and the scenery behind.</summary>
public static class JarLayout
{
    const float WallHeight = 14, WallThickness = 3, WallTop = 10;
    static readonly Vector2 jarPosition = JarWorld.AtPixel(540, 1100);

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
        var camera = root.At("Camera").Add<Camera>();
        camera.Owner.Add(new CameraManager { mainCamera = camera, uiCamera = camera });
    }

    static void Build(SceneObject root)
    {
        var feel = MergeBalance.Current.feel;
        var background = root.At("Background");
        var scenery = background.AddSprite("background-orchard", Depth.Scenery);
        var walls = Walls(root, feel);
        var items = root.At("Items");
        var effects = root.At("Effects");
        var bursts = BurstLayout.Add(root);
        var aimHeight = root.At("AimHeight", 0, feel.aimHeight);
        var deadLine = DeadLine(root, feel);
        var aimLine = AimLine(root);
        var target = aimLine.Owner.At("Target");
        target.AddSprite("aim-target", Depth.Shells);
        aimLine.Owner.Add(new LineTiling { lineRenderer = aimLine });

        var (stick, figure, next) = Dropper(root, feel.aimHeight);
        var holder = stick.At("Holder");
        var sounds = root.Add<JarSounds>();

        root.Add(new AdventureMode
        {
            mapSize = new Vector2(feel.width, feel.height),
            center = new Vector2(0, feel.centre),
            fruitContainer = MergeBalance.Current.Fruits,
            heightWeightConfigs = feel.nextFruit,
            lineRenderer = aimLine,
            aimTarget = target,
            bursts = bursts,
            sounds = sounds,
            background = background,
            scenery = scenery,
            ySpawnPos = aimHeight,
            deadLine = deadLine,
            wallObject = walls,
            itemContainer = items,
            vfxContainer = effects,
            stick = stick,
            spawnPoint = next,
            holderPoint = holder,
            dropper = figure,
            strength = feel.shakeStrength,
            tilt = feel.shakeTilt,
            duration = feel.shakeSeconds,
            vibrato = feel.shakeSwings,
        });
    }

    /// <summary>Creates the dotted line below the dropper.</summary>
    internal static LineRenderer AimLine(SceneObject root) => root.At("AimLine").Add(new LineRenderer
    {
        Sprite = Assets.Sprite("art/merge/aim-dot"),
        Width = 22 / JarWorld.PixelsPerUnit,
        SortingLayer = Depth.Aim,
    });

    /// <summary>Creates the dropper, which holds the next fruit behind glass.</summary>
    internal static (SceneObject Stick, RigRenderer Figure, SceneObject Next) Dropper(SceneObject root, float height)
    {
        var stick = root.At("Stick", 0, height);
        var figure = stick.At("Dropper", 0, 70 / JarWorld.PixelsPerUnit).AddFigure("dropper", Depth.Dropper, "idle");
        var next = stick.At("Next", 0, 46 / JarWorld.PixelsPerUnit);
        stick.At("Glass", 0, 46 / JarWorld.PixelsPerUnit).AddSprite("dropper-glass", Depth.Dropper, 3);
        return (stick, figure, next);
    }

    /// <summary>Creates the line that no fruit may reach.</summary>
    internal static SceneObject DeadLine(SceneObject root, MergeFeel feel)
    {
        var line = root.At("DeadLine", 0, feel.deadLine);
        line.Add(new LineRenderer
        {
            Points = { new Vector2(-feel.width / 2, 0), new Vector2(feel.width / 2, 0) },
            Sprite = Assets.Sprite("art/merge/dead-line"),
            Width = 28 / JarWorld.PixelsPerUnit,
            SortingLayer = Depth.DeadLine,
        });
        return line;
    }

    /// <summary>Creates the jar. Its walls are thick blocks, so that nothing slips through, however hard it is shaken.</summary>
    internal static SceneObject Walls(SceneObject root, MergeFeel feel)
    {
        var jar = root.At("Jar", jarPosition.X, jarPosition.Y);
        jar.Add(new Body { Kind = BodyKind.Kinematic });
        jar.AddSprite("container-back", Depth.JarBack);
        jar.At("Front").AddSprite("container-front", Depth.JarFront);

        var sideX = (feel.width + WallThickness) / 2;
        var sideY = WallTop - WallHeight / 2 - jarPosition.Y;
        var sideSize = new Vector2(WallThickness, WallHeight);
        Wall("Left", new Vector2(-sideX, sideY), sideSize);
        Wall("Right", new Vector2(sideX, sideY), sideSize);
        var bottomY = feel.floor - jarPosition.Y - WallThickness / 2;
        Wall("Bottom", new Vector2(0, bottomY), new Vector2(feel.width + 2 * WallThickness, WallThickness));
        return jar;

        void Wall(string name, Vector2 position, Vector2 size) =>
            jar.At(name, position.X, position.Y).Add(new BoxCollider { Size = size, Friction = feel.friction, Bounce = feel.bounce });
    }
}
