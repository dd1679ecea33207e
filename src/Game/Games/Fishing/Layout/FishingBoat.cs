using Games;

namespace Fishing;

/// <summary>Builds the boat with the fisher, the hook, the line, the bucket and the effects of the power booster.</summary>
static class FishingBoat
{
    const int AimDots = 6;

    /// <summary>Position of the ring under the hull, from which the hook hangs.</summary>
    static readonly Vector2 ring = Sea.AtPixel(540, 852);
    static readonly Vector2 fisherPivot = new(286 / 572f, 1 - 407 / 426f), hookPivot = new(45 / 92f, 1 - 8 / 98f);

    public static BucketController Add(SceneObject root, Water2DEffects water)
    {
        var boat = root.At("Boat", ring.X, ring.Y);
        var fisher = boat.At("Fisher").AddFigure("fisher", Sea.Boat, "Idle", fisherPivot);
        var bucket = AddBucket(root);
        var power = AddPower(boat);
        var line = AddLine(root);
        var hook = AddHook(boat);
        hook.Add(new HookController
        {
            dotLine = AddAim(hook),
            caughtFX = AddCaughtBubbles(hook),
            // The hook's origin is at row 8 of its picture, and the catch hangs at row 70.
            itemHolder = hook.At("Catch", 0, (8 - 70) / Sea.PixelsPerUnit),
            hookHolder = boat.At("HookUnderWay"),
            bucket = bucket.Owner,
            fisher = fisher,
            pimb = fisher.Owner,
            FXPower = power,
            line = line,
            water = water,
            rotateSpeed = FishingTable.SwingSpeed,
            hookForce = FishingTable.FlightSpeed,
            maxDistanceShoot = FishingTable.Reach,
            returnForce = FishingTable.ReelForce,
            parentFishHoler = boat,
            fishHolderPrefab = static parent => parent.At("ShownCatch").Add<CatchDisplay>(),
        });
        AddWalls(root);
        return bucket;
    }

    static SceneObject AddHook(SceneObject boat)
    {
        var rest = boat.At("HookRest");
        rest.LocalRotation = 180;
        var hook = rest.At("Hook");
        hook.Tag = Tags.Hook;
        hook.LocalRotation = 180;
        var size = new Vector2(92, 98) / Sea.PixelsPerUnit;
        hook.At("Picture", (0.5f - hookPivot.X) * size.X, (0.5f - hookPivot.Y) * size.Y).AddSprite("hook", Sea.Hook, 1);
        hook.Add(new CircleCollider { Radius = 0.17f, Offset = new Vector2(0, -0.3f), IsTrigger = true });
        return hook;
    }

    static SceneObject AddAim(SceneObject hook)
    {
        var aim = hook.At("Aim");
        for (var i = 0; i < AimDots; i++)
        {
            var dot = aim.At("Dot", 0, -0.75f - 0.3f * i).AddSprite("bubble-1", Sea.Mines, scale: 1.25f);
            dot.Tint = Color.White.WithAlpha(1 - 0.15f * i);
        }
        return aim;
    }

    static Particles AddCaughtBubbles(SceneObject hook) =>
        hook.At("Caught", 0, -0.3f).Burst(Sea.Splash, 8, 1.6f, "bubble-1", "bubble-2").With(static p =>
        {
            p.StartSpeed = (0.6f, 1.8f);
            p.Life = (0.4f, 0.8f);
            p.Drag = 2;
            p.Gravity = new Vector2(0, 1.5f);
        });

    static FishingLine AddLine(SceneObject root)
    {
        var line = root.At("Line");
        return line.Add(new FishingLine
        {
            lineRenderer = AddThread("Thread", 9, Palette.Plum, -2),
            core = AddThread("Core", 4, Palette.Cream, -1),
        });

        LineRenderer AddThread(string name, float width, Color color, int order) => line.At(name).Add(new LineRenderer
        {
            Width = width / Sea.PixelsPerUnit,
            Tint = color,
            SortingLayer = Sea.Hook,
            SortingOrder = order,
        });
    }

    static void AddWalls(SceneObject root)
    {
        var walls = root.At("Walls");
        walls.Add(new Body { Kind = BodyKind.Static });
        walls.Add(new WallController { leftWall = AddWall("Left"), rightWall = AddWall("Right") });

        SceneObject AddWall(string name)
        {
            var wall = walls.At(name);
            wall.Add(new BoxCollider { Size = new Vector2(1, 12), IsTrigger = true });
            return wall;
        }
    }

    static BucketController AddBucket(SceneObject root)
    {
        var bucket = root.AtPixel("Bucket", 690, 772);
        var visual = bucket.At("Visual");
        var picture = visual.At("Picture", 0, 175 / Sea.PixelsPerUnit).AddSprite("bucket-empty", Sea.BehindBoat, 1);
        var front = visual.At("Front", 0, 175 / Sea.PixelsPerUnit);
        front.AddSprite("bucket-front", Sea.Thrown);
        var inside = bucket.At("Catch");
        var area = inside.Add(new BoxCollider { Size = new Vector2(1.3f, 0.3f), Offset = new Vector2(0, 1.3f), IsTrigger = true });
        var animator = bucket.Add(new BucketAnimator
        {
            visual = visual,
            picture = picture,
            front = front,
            empty = Sea.Sprite("bucket-empty"),
            filling = Sea.Sprite("bucket-filling"),
            full = Sea.Sprite("bucket-full"),
        });
        return inside.Add(new BucketController { spawnArea = area, animator = animator, bigFish = FishingItems.CreateBigFish });
    }

    static SceneObject AddPower(SceneObject boat)
    {
        var power = boat.At("Power", 0, 0.9f);
        var glow = power.At("Glow");
        glow.AddSprite("power-glow", Sea.BehindBoat);
        glow.Spin(8);
        for (var i = 0; i < 3; i++)
        {
            var bolt = power.At("Bolt", -1.1f + 1.1f * i, 0.9f - 0.5f * (i % 2)).AddSprite("power-bolt", Sea.Surface, scale: 0.7f);
            Tweening.Value(0.1f, 1, 0.3f + 0.07f * i, alpha => bolt.Tint = Color.White.WithAlpha(alpha), bolt).Loops(-1, LoopKind.Yoyo);
        }
        power.ActiveSelf = false;
        return power;
    }
}
