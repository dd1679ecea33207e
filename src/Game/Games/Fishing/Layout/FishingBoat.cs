namespace Fishing;

/// <summary>Builds the boat with the fisher, the hook, the line, the bucket and the effects of the power booster.</summary>
static class FishingBoat
{
    const int AimDots = 6;

    /// <summary>Position of the ring under the hull, from which the hook hangs.</summary>
    static readonly Vector2 ring = Sea.AtPixel(540, 852);
    static readonly Vector2 fisherPivot = new(286 / 572f, 1 - 407 / 426f), hookPivot = new(45 / 92f, 1 - 8 / 98f);

    public static void Add(SceneObject root, GameManager game, Water2DEffects water)
    {
        var boat = root.At("Boat", ring.X, ring.Y);
        var fisher = boat.At("Fisher").AddFigure("fisher", Sea.Boat, "Idle", fisherPivot);
        game.bucketController = AddBucket(root);
        var power = AddPower(boat);

        var line = AddLine(root);
        var hookRest = boat.At("HookRest");
        hookRest.LocalRotation = 180;
        var hook = hookRest.At("Hook");
        (hook.Tag, hook.LocalRotation) = (Tags.Hook, 180);
        var size = new Vector2(92, 98) / Sea.PixelsPerUnit;
        hook.At("Picture", (0.5f - hookPivot.X) * size.X, (0.5f - hookPivot.Y) * size.Y).AddSprite("hook", Sea.Hook, 1);
        hook.Add<CircleCollider>(c => (c.Radius, c.Offset, c.IsTrigger) = (0.17f, new Vector2(0, -0.3f), true));
        var aim = hook.At("Aim");
        for (var i = 0; i < AimDots; i++) aim.At("Dot", 0, -0.75f - 0.3f * i).AddSprite("bubble-1", Sea.Mines, scale: 1.25f).Tint = Color.White.WithAlpha(1 - 0.15f * i);
        var caught = hook.At("Caught", 0, -0.3f).Burst(Sea.Splash, 8, 1.6f, "bubble-1", "bubble-2").With(p =>
            (p.StartSpeed, p.Life, p.Drag, p.Gravity) = ((0.6f, 1.8f), (0.4f, 0.8f), 2, new Vector2(0, 1.5f)));
        hook.Add<HookController>(h =>
        {
            (h.itemHolder, h.hookHolder, h.bucket) = (hook.At("Catch", 0, (8 - 70) / Sea.PixelsPerUnit), boat.At("HookUnderWay"), game.bucketController.Owner);
            (h.fisher, h.pimb, h.FXPower, h.line, h.caughtFX, h.water) = (fisher, fisher.Owner, power, line, caught, water);
            (h.rotateSpeed, h.hookForce, h.maxDistanceShoot, h.returnForce) =
                (FishingTable.SwingSpeed, FishingTable.FlightSpeed, FishingTable.Reach, FishingTable.ReelForce);
            (h.dotLine, h.parentFishHoler, h.fishHolderPrefab) = (aim, boat, static parent => parent.At("ShownCatch").Add<CatchDisplay>());
        });
        AddWalls(root);
    }

    static FishingLine AddLine(SceneObject root)
    {
        var line = root.At("Line");
        LineRenderer AddThread(string name, float width, Color color, int order) => line.At(name).Add<LineRenderer>(r =>
            (r.Width, r.Tint, r.SortingLayer, r.SortingOrder) = (width / Sea.PixelsPerUnit, color, Sea.Hook, order));
        return line.Add<FishingLine>(l => (l.lineRenderer, l.core) = (AddThread("Thread", 9, Palette.Plum, -2), AddThread("Core", 4, Palette.Cream, -1)));
    }

    static void AddWalls(SceneObject root)
    {
        var walls = root.At("Walls");
        walls.Add<Body>(b => b.Kind = BodyKind.Static);
        SceneObject AddWall(string name) => walls.At(name).With(w => w.Add<BoxCollider>(c => (c.Size, c.IsTrigger) = (new Vector2(1, 12), true)));
        walls.Add<WallController>(w => (w.leftWall, w.rightWall) = (AddWall("Left"), AddWall("Right")));
    }

    static BucketController AddBucket(SceneObject root)
    {
        var bucket = root.AtPixel("Bucket", 690, 772);
        var visual = bucket.At("Visual");
        var picture = visual.At("Picture", 0, 175 / Sea.PixelsPerUnit).AddSprite("bucket-empty", Sea.BehindBoat, 1);
        var front = visual.At("Front", 0, 175 / Sea.PixelsPerUnit);
        front.AddSprite("bucket-front", Sea.Thrown);
        var inside = bucket.At("Catch");
        var area = inside.Add<BoxCollider>(c => (c.Size, c.Offset, c.IsTrigger) = (new Vector2(1.3f, 0.3f), new Vector2(0, 1.3f), true));
        var animator = bucket.Add<BucketAnimator>(p => (p.visual, p.picture, p.front, p.empty, p.filling, p.full) =
            (visual, picture, front, Sea.Sprite("bucket-empty"), Sea.Sprite("bucket-filling"), Sea.Sprite("bucket-full")));
        return inside.Add<BucketController>(b => (b.spawnArea, b.animator, b.bigFish) = (area, animator, FishingItems.CreateBigFish));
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
