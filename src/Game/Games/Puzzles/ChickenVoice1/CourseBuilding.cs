using Games;

namespace Fazzle;

/// <summary>Builds the objects of a course.</summary>
static class CourseBuilding
{
    const string Art = "chicken-voice1/";
    const int Behind = -10, Ground = 0, Front = 5, Flying = 12;
    const float BridgeHeight = 0.24f;

    /// <summary>Width of the sprite at either end of the ground.</summary>
    const float EndWidth = 0.5f;

    public static void Add(SceneObject course, CourseItem item)
    {
        switch (item.kind)
        {
            case "ground": AddGround(course, item); break;
            case "platform-small": AddPlatform(course, item, 1.4f, 0.5f); break;
            case "platform-large": AddPlatform(course, item, 2.9f, 0.5f); break;
            case "bridge": AddBridge(course, item); break;
            case "finish": AddFinish(course, item); break;
            case "spikes": AddSpikes(course, item); break;
            case "spike-wheel": AddSpinner(course, item).Add(new CircleCollider { Radius = 0.6f, IsTrigger = true }); break;
            case "spike-bar": AddSpinner(course, item).Add(new BoxCollider { Size = new Vector2(2.6f, 0.4f), IsTrigger = true }); break;
            case "bee": AddBee(course, item); break;
            default: AddStanding(course, item, Behind); break;
        }
    }

    /// <summary>Marks an object as one that loses the level when touched.</summary>
    public static SceneObject MarkDeadly(SceneObject item)
    {
        item.Tag = Chicken1.LoseZone;
        return item;
    }

    /// <summary>Adds a horizontally repeated sprite, given its top left corner, and returns the parent.</summary>
    public static SceneObject AddRow(SceneObject parent, string spriteName, float left, float top, float width, int order)
    {
        var sprite = Assets.Sprite("art/puzzles/" + Art + spriteName);
        parent.At(spriteName, left, top).Add(new SpriteRow
        {
            Sprite = sprite,
            Width = width,
            SortingOrder = order,
            PixelsPerUnit = LevelBuilding.PixelsPerUnit,
        });
        return parent;
    }

    static void AddGround(SceneObject course, CourseItem item)
    {
        const float depth = 3, waveWidth = 0.5f, overlap = 0.01f;
        var left = item.x;
        var right = item.to!.Value;
        var ground = course.At("Ground", (left + right) / 2, item.y);
        ground.Layer = Chicken1.GroundLayer;
        ground.Add(new BoxCollider { Size = new Vector2(right - left, depth), Offset = new Vector2(0, -depth / 2), Friction = 0 });
        AddRow(course, "ground-left", left, item.y, EndWidth, Ground);

        // The middle part is stretched a little to fit whole waves of grass, or the last one would be cut off.
        var innerWidth = right - left - 2 * EndWidth;
        var wavesWidth = MathF.Max(1, MathF.Round(innerWidth / waveWidth)) * waveWidth;
        var middle = course.At("Middle", left + EndWidth - overlap, item.y);
        middle.LocalScale = new Vector2((innerWidth + 2 * overlap) / wavesWidth, 1);
        AddRow(middle, "ground", 0, 0, wavesWidth, Ground);
        AddRow(course, "ground-right", right - EndWidth, item.y, EndWidth, Ground);
    }

    /// <summary>
    /// Adds an object that the chicken can stand on, with its surface at the item's position. <paramref name="surface"/> is how many
    /// pixels of its picture are above the surface.
    /// </summary>
    static SceneObject AddPlatform(SceneObject course, CourseItem item, float width, float height, float surface = 0)
    {
        var platform = course.At(item.kind, item.x, item.y);
        platform.Layer = Chicken1.GroundLayer;
        var sprite = Assets.Sprite("art/puzzles/" + Art + item.kind);
        platform.Part("Picture", 0, surface - sprite.Size.Y / 2).AddSprite(Art + item.kind, Ground);
        var body = platform.Add(new Body { Kind = BodyKind.Kinematic });
        platform.Add(new BoxCollider { Size = new Vector2(width, height), Offset = new Vector2(0, -height / 2), Friction = 0 });
        AddMovement(platform, body, item);
        return platform;
    }

    /// <summary>Lets an object move back and forth, unless its item has no path.</summary>
    static void AddMovement(SceneObject mover, Body body, CourseItem item, bool isTurnAround = false)
    {
        if (item.to == null && item.toY == null) return;
        var path = new Vector2(item.to ?? item.x, item.toY ?? item.y) - new Vector2(item.x, item.y);
        mover.Add(new ChickenObstacle1
        {
            startPos = mover.Position,
            endPos = mover.Position + path,
            time = item.seconds,
            isTurnAround = isTurnAround,
            rb = body,
        });
    }

    static void AddBridge(SceneObject course, CourseItem item)
    {
        var bridge = AddPlatform(course, item, 1.5f, BridgeHeight);
        bridge.Add(new Bridge1 { sprite = bridge.Get("Picture") });
    }

    /// <summary>Adds the flag, which wins the level, and the nest under it, which is ordinary ground.</summary>
    static void AddFinish(SceneObject course, CourseItem item)
    {
        var finish = AddPlatform(course, item, 2.2f, 0.5f, surface: 268);
        var flag = finish.Part("Flag", 30, 90);
        flag.Tag = Chicken1.WinZone;
        flag.Add(new BoxCollider { Size = new Vector2(1.1f, 0.8f), IsTrigger = true });
    }

    static void AddSpikes(SceneObject course, CourseItem item)
    {
        var spikes = MarkDeadly(AddStanding(course, item, Front));
        spikes.Add(new BoxCollider { Size = new Vector2(0.7f, 0.35f), Offset = new Vector2(0, -0.1f), IsTrigger = true });
    }

    static SceneObject AddSpinner(SceneObject course, CourseItem item)
    {
        var spinner = MarkDeadly(course.At(item.kind, item.x, item.y).AddSprite(Art + item.kind, Front));
        spinner.Spin(-item.seconds);
        return spinner;
    }

    static void AddBee(SceneObject course, CourseItem item)
    {
        var bee = MarkDeadly(course.At("Bee", item.x, item.y));
        bee.AddFigure(Art + "bee", Flying, "fly");
        var body = bee.Add(new Body { Kind = BodyKind.Kinematic });
        bee.Add(new CircleCollider { Radius = 0.35f, IsTrigger = true });
        AddMovement(bee, body, item, isTurnAround: true);
    }

    static SceneObject AddStanding(SceneObject course, CourseItem item, int order)
    {
        var height = Assets.Sprite("art/puzzles/" + Art + item.kind).Size.Y / LevelBuilding.PixelsPerUnit;
        return course.At(item.kind, item.x, item.y + height / 2).AddSprite(Art + item.kind, order);
    }
}
