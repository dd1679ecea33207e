namespace Fazzle;

/// <summary>Layout of the playroom with a ball on a rope and a basket.</summary>
static class BasketballAndRopeLayout
{
    const int Pole = 0, Board = 1, Rope = 2, Ball = 3, Hook = 4, Net = 5;
    const float JointLength = 76, BallRadius = 78, FloorY = 1700;

    /// <summary>Smaller than the sprite, so that a ball that seems to go in doesn't catch on the ring.</summary>
    const float ColliderRadius = 44;

    /// <summary>Half the width of the ring, which is wider than drawn, to be forgiving.</summary>
    const float RingHalfWidth = 150;

    /// <summary>Distance of the ring below the centre of the basket's sprite.</summary>
    const float RingOffsetY = 22;

    /// <summary>Distance of the win zone below the centre of the basket's sprite.</summary>
    const float ZoneOffsetY = 40;

    public static void Build(SceneObject root, BasketballAndRopeLevel level)
    {
        root.Background("basketball-and-rope/background");
        var net = AddHoop(root, level.hoop);
        AddZone(root, "Lose", 540, FloorY + 150, 4000, 300);
        AddZone(root, "Lose", -250, 960, 100, 4000);
        AddZone(root, "Lose", 1330, 960, 100, 4000);
        var rope = AddRope(root, level);
        root.Add(new BasketballAndRope
        {
            swingAmplitude = level.swingAmplitude,
            speed = level.speed,
            net = net,
            allBody = rope,
            basketball = AddBall(rope[^1]),
        });
        root.Place("Hook", level.hook).AddSprite("basketball-and-rope/rope-hook", Hook);
    }

    /// <summary>Adds the rope, and returns its segments from the top, each a child of the previous one.</summary>
    static SceneObject[] AddRope(SceneObject root, BasketballAndRopeLevel level)
    {
        const float hookOffsetY = 35, halfSegment = 38;
        var segments = new SceneObject[level.segments];
        for (var i = 0; i < segments.Length; i++)
        {
            segments[i] = i == 0
                ? root.Place("Rope", level.hook.X, level.hook.Y + hookOffsetY)
                : segments[i - 1].Part("Joint", 0, -JointLength);
            segments[i].Part("Picture", 0, -halfSegment).AddSprite("basketball-and-rope/rope-segment", Rope);
        }
        return segments;
    }

    static SceneObject AddBall(SceneObject lastSegment)
    {
        var ball = lastSegment.Part("Ball", 0, -JointLength - BallRadius).AddSprite("basketball-and-rope/basketball", Ball);
        ball.Add(new Body { Kind = BodyKind.Kinematic, IsFast = true });
        ball.Add(new CircleCollider { Radius = ColliderRadius / LevelBuilding.PixelsPerUnit, Bounce = 0.5f });
        ball.Add<BasketballCheck>();
        return ball;
    }

    static SceneObject AddHoop(SceneObject root, Vector2 position)
    {
        var x = position.X;
        var y = position.Y;
        var pole = root.Place("Pole", x, (y + FloorY) / 2).AddSprite("basketball-and-rope/hoop-pole", Pole);
        pole.Get<SpriteRenderer>().Size = new Vector2(120, FloorY - y) / LevelBuilding.PixelsPerUnit;
        root.Place("Board", x, y).AddSprite("basketball-and-rope/hoop-back", Board);
        AddRingEnd(root, position, -1);
        AddRingEnd(root, position, 1);
        AddZone(root, "Win", x, y + ZoneOffsetY, 210, 30);
        return root.Place("Net", x, y).AddSprite("basketball-and-rope/hoop-front", Net);
    }

    /// <summary>
    /// Adds the left (-1) or right (1) end of the ring, off which the ball bounces. It extends outwards, which makes up for the
    /// ball's smaller collider.
    /// </summary>
    static void AddRingEnd(SceneObject root, Vector2 hoop, int side)
    {
        const float radius = 25, inset = 8;
        root.Place("Ring", hoop.X + side * (RingHalfWidth + radius - inset), hoop.Y + RingOffsetY + radius - inset)
            .Add(new CircleCollider { Radius = radius / LevelBuilding.PixelsPerUnit, Bounce = 0.5f });
    }

    static void AddZone(SceneObject root, string name, float x, float y, float width, float height) =>
        root.Place(name, x, y).Add(new BoxCollider { Size = new Vector2(width, height) / LevelBuilding.PixelsPerUnit, IsTrigger = true });
}
