namespace Fazzle.KnifesHit;

/// <summary>Layout of the evening forest with the log.</summary>
static class KnifeHitLayout
{
    const int Blade = -1, Log = 0, Fruit = 1, Effect = 3, Icon = 4;
    const float X = 540, LogY = 856, KnifeY = 1656, LogRadius = 404, AppleRadius = 461;

    public static void Build(SceneObject root, KnifeHitLevel level)
    {
        root.Background("knife-hit/background");
        var log = AddLog(root, level);
        var apples = AppleRing.PickAngles(level.apples);
        foreach (var angle in apples) AddApple(log.Owner, angle);
        root.Add(new KnifeHit
        {
            knifePrefabs = NewKnife,
            circle = log,
            totalKnifes = level.knives,
            levelRequirement = level.mustStick,
            appleRequirement = apples.Count,
            knifeCounter = AddCounter(root),
        });
    }

    static Knife NewKnife(KnifeHit game) => SceneObject.Build("Knife", game.Owner, knife =>
    {
        knife.Position = LevelBuilding.AtPixel(X, KnifeY);
        knife.AddSprite("knife-hit/knife", Blade);
        knife.Add(new BoxCollider { Size = new Vector2(0.2f, 1.4f), IsOn = false });
        knife.Add(new Knife { game = game });
        knife.Add<PopIn>();
    }).Get<Knife>();

    static Circle AddLog(SceneObject root, KnifeHitLevel level)
    {
        var log = root.Place("Log", X, LogY).AddSprite("knife-hit/" + level.log, Log);
        log.Add(new Body { Kind = BodyKind.Kinematic });
        log.Add(new CircleCollider { Radius = LogRadius / LevelBuilding.PixelsPerUnit });
        log.Add(new LogRotation { turns = level.turns });

        var flash = AddBurst(root, LogY + LogRadius, count: 1, size: 0.9f, speed: 0, "hit");
        var splinters = AddBurst(root, LogY + LogRadius, count: 7, size: 0.16f, speed: 5, "splinter");
        var pieces = AddBurst(root, LogY, count: 9, size: 1.1f, speed: 7,
            $"{level.log}-piece-1", $"{level.log}-piece-2", $"{level.log}-piece-3");
        // The pieces appear all over the log, not only at its centre.
        pieces.Area = new Vector2(1.3f * LogRadius / LevelBuilding.PixelsPerUnit);
        return log.Add(new Circle { particleHit = [flash, splinters], breakParticle = pieces });
    }

    /// <summary>Adds a burst of sprites that fly off, spin and fall, or only flash if their speed is 0.</summary>
    static Particles AddBurst(SceneObject root, float y, int count, float size, float speed, params string[] sprites)
    {
        var burst = root.Place("Burst", X, y).Add(new Particles
        {
            Sprites = Array.ConvertAll(sprites, static name => Assets.Sprite("art/puzzles/knife-hit/" + name)),
            Burst = count,
            StartSize = (size * 0.8f, size),
            StartSpeed = (speed * 0.5f, speed),
            SortingOrder = Effect,
        });
        if (speed == 0)
        {
            burst.Life = (0.15f, 0.15f);
            return burst;
        }
        burst.Life = (0.6f, 1.1f);
        burst.Gravity = new Vector2(0, -16);
        burst.Spin = (-500, 500);
        burst.StartAngle = (0, 360);
        return burst;
    }

    static void AddApple(SceneObject log, float degrees)
    {
        var position = AppleRadius * Angles.Direction(degrees);
        var apple = log.Part("Apple", position.X, position.Y).AddSprite("knife-hit/apple", Fruit);
        apple.LocalRotation = degrees - 90;
        apple.Add(new CircleCollider { Radius = 0.3f, IsTrigger = true });
        apple.Add(new Apple { splitParticle = [AddHalf(apple, "left", -22), AddHalf(apple, "right", 22)] });
    }

    static SceneObject AddHalf(SceneObject apple, string side, float right)
    {
        var half = apple.Part("Half", right).AddSprite("knife-hit/apple-half-" + side, Effect);
        half.ActiveSelf = false;
        return half;
    }

    static KnifeCounter AddCounter(SceneObject root)
    {
        const float x = 90, firstY = 1330, gap = 62;
        var counter = root.Part("Counter");
        return counter.Add(new KnifeCounter { knifeCounterPrefab = AddIcon });

        SceneObject AddIcon(int index)
        {
            var y = firstY + index * gap;
            counter.Place("Slot", x, y).AddSprite("knife-hit/knife-icon-off", Icon);
            return counter.Place("Icon", x, y).AddSprite("knife-hit/knife-icon", Icon + 1);
        }
    }
}
