namespace Fazzle;

/// <summary>Layout of the three themes: biscuit and hamster, cherry and sundae, key and chest.</summary>
static class MatchingGameLayout
{
    const int Behind = -1, Target = 1, MovingObject = 2, Front = 3;

    public static void Build(SceneObject root, MatchingGameLevel level)
    {
        root.Background("matching-game/background");
        var start = root.Place("Start", level.start);
        var end = root.Place("End", level.end);
        var winPosition = root.Place("Target", level.target);
        var movingObject = AddMovingObject(root, level);
        var (target, reward) = level.theme switch
        {
            "cookie" => AddHamster(root, level),
            "cherry" => AddSundae(root, level),
            _ => AddChest(root, level),
        };

        root.Add(new MatchingGame
        {
            startPoint = start,
            endPoint = end,
            winPosition = winPosition,
            movingObject = movingObject,
            speed = level.speed,
            flyingSpeed = level.flyingSpeed,
            offset = level.offset,
            moveType = level.theme == "cherry" ? 1 : 0,
            target = target,
            winObject = reward,
            lift = movingObject.Find("Lift"),
            soundName = "Throw",
        });
    }

    static SceneObject AddMovingObject(SceneObject root, MatchingGameLevel level)
    {
        const float cookieEdge = 90, keyEdge = 160, cherryEdge = 115;
        var movingObject = root.Place("MovingObject", level.start).AddSprite($"matching-game/object-{level.theme}", MovingObject);
        var toTarget = level.target - level.start;
        var (aimFrom, aimTo) = level.theme switch
        {
            "cherry" => (new Vector2(0, -cherryEdge), new Vector2(0, -toTarget.Y)),
            "key" => (new Vector2(keyEdge, 0), new Vector2(toTarget.X, 0)),
            _ => (new Vector2(cookieEdge, 0), new Vector2(toTarget.X, 0)),
        };
        movingObject.AddAimingDots(aimFrom, aimTo, Behind);
        if (level.theme == "cookie") movingObject.Part("Lift", 0, -88).AddSprite("matching-game/lift", MovingObject);
        return movingObject;
    }

    static (MatchingTarget Target, SceneObject Reward) AddHamster(SceneObject root, MatchingGameLevel level)
    {
        const float mouthOffsetY = 23;
        AddRail(root, level);
        var hamster = root.Place("Hamster", level.target.X, level.target.Y + mouthOffsetY);
        var target = hamster.Add(new MatchingTarget
        {
            body = hamster,
            breadth = 420 / LevelBuilding.PixelsPerUnit,
            swallows = true,
            figure = hamster.AddFigure("matching-game/target-hamster", Target, "idle"),
        });
        return (target, AddReward(root, level.target.X, level.target.Y - 300, "reward-yummy", Front));
    }

    static (MatchingTarget Target, SceneObject Reward) AddSundae(SceneObject root, MatchingGameLevel level)
    {
        const float cherryOffsetY = 354;
        var sundae = root.Place("Sundae", level.target.X, level.target.Y + cherryOffsetY).AddSprite("matching-game/target-sundae", Target);
        var target = sundae.Add(new MatchingTarget { body = sundae, breadth = 240 / LevelBuilding.PixelsPerUnit });
        return (target, AddReward(root, level.target.X, level.target.Y + 160, "reward-glow", Behind, 2));
    }

    static (MatchingTarget Target, SceneObject Reward) AddChest(SceneObject root, MatchingGameLevel level)
    {
        // The key's tip goes into the keyhole, not the key's centre.
        const float keyholeOffsetX = 130, keyholeOffsetY = 12, openedOffsetY = 28;
        var center = level.target + new Vector2(keyholeOffsetX, keyholeOffsetY);
        var chest = root.Place("Chest", center).AddSprite("matching-game/target-chest", Target);
        var target = chest.Add(new MatchingTarget { body = chest, breadth = 330 / LevelBuilding.PixelsPerUnit, opens = true });
        var reward = root.Part("Reward");
        AddReward(reward, center.X, center.Y - 60, "reward-glow", Behind, 2).ActiveSelf = true;
        reward.Place("Opened", center.X, center.Y - openedOffsetY).AddSprite("matching-game/reward-chest-open", Target);
        reward.ActiveSelf = false;
        return (target, reward);
    }

    static void AddRail(SceneObject root, MatchingGameLevel level)
    {
        const float overhang = 110, width = 42;
        var center = (level.start + level.end) / 2;
        var rail = root.Place("Rail", center).AddSprite("matching-game/lift-rail", Behind);
        rail.Get<SpriteRenderer>().Size =
            new Vector2(width, MathF.Abs(level.end.Y - level.start.Y) + 2 * overhang) / LevelBuilding.PixelsPerUnit;
    }

    static SceneObject AddReward(SceneObject parent, float x, float y, string sprite, int order, float scale = 1)
    {
        var reward = parent.Place("Reward", x, y).AddSprite("matching-game/" + sprite, order, scale);
        reward.ActiveSelf = false;
        reward.Add<PopIn>();
        return reward;
    }
}
