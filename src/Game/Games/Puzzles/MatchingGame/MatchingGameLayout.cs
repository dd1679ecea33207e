namespace Fazzle;

/// <summary>Layout of the three themes: biscuit and hamster, cherry and sundae, key and chest.</summary>
static class MatchingGameLayout
{
    const int Behind = -1, Target = 1, MovingObject = 2, Front = 3;

    public static void Build(SceneObject root, MatchingGameLevel level)
    {
        root.Background("matching-game/background");
        root.Add<MatchingGame>(game =>
        {
            game.startPoint = root.Place("Start", level.start);
            game.endPoint = root.Place("End", level.end);
            game.winPosition = root.Place("Target", level.target);
            game.speed = level.speed;
            game.flyingSpeed = level.flyingSpeed;
            game.offset = level.offset;
            game.movingObject = AddMovingObject(root, level);
            game.soundName = "Throw";
            switch (level.theme)
            {
                case "cookie": AddHamster(root, game, level); break;
                case "cherry": AddSundae(root, game, level); break;
                default: AddChest(root, game, level); break;
            }
        });
    }

    static SceneObject AddMovingObject(SceneObject root, MatchingGameLevel level)
    {
        const float edge = 90, keyEdge = 160, cherryEdge = 115;
        var movingObject = root.Place("MovingObject", level.start).AddSprite($"matching-game/object-{level.theme}", MovingObject);
        var delta = level.target - level.start;
        if (level.theme == "cherry") movingObject.AddAimingDots(new Vector2(0, -cherryEdge), new Vector2(0, -delta.Y), Behind);
        else movingObject.AddAimingDots(new Vector2(level.theme == "key" ? keyEdge : edge, 0), new Vector2(delta.X, 0), Behind);
        return movingObject;
    }

    static void AddHamster(SceneObject root, MatchingGame game, MatchingGameLevel level)
    {
        const float mouthOffsetY = 23;
        AddRail(root, level);
        game.lift = game.movingObject.Part("Lift", 0, -88).AddSprite("matching-game/lift", MovingObject);
        var hamster = root.Place("Hamster", level.target.X, level.target.Y + mouthOffsetY);
        game.target = hamster.Add(new MatchingTarget
        {
            body = hamster,
            breadth = 420 / LevelBuilding.PixelsPerUnit,
            swallows = true,
            figure = hamster.AddFigure("matching-game/target-hamster", Target, "idle"),
        });
        game.winObject = Reward(root, level.target.X, level.target.Y - 300, "reward-yummy", Front);
    }

    static void AddSundae(SceneObject root, MatchingGame game, MatchingGameLevel level)
    {
        const float cherryOffsetY = 354;
        game.moveType = 1;
        var sundae = root.Place("Sundae", level.target.X, level.target.Y + cherryOffsetY).AddSprite("matching-game/target-sundae", Target);
        game.target = sundae.Add(new MatchingTarget { body = sundae, breadth = 240 / LevelBuilding.PixelsPerUnit });
        game.winObject = Reward(root, level.target.X, level.target.Y + 160, "reward-glow", Behind, 2);
    }

    static void AddChest(SceneObject root, MatchingGame game, MatchingGameLevel level)
    {
        // The key's tip goes into the keyhole, not the key's centre.
        const float keyholeOffsetX = 130, keyholeOffsetY = 12, openedOffsetY = 28;
        var center = level.target + new Vector2(keyholeOffsetX, keyholeOffsetY);
        var chest = root.Place("Chest", center).AddSprite("matching-game/target-chest", Target);
        game.target = chest.Add(new MatchingTarget { body = chest, breadth = 330 / LevelBuilding.PixelsPerUnit, opens = true });
        game.winObject = root.Part("Reward");
        Reward(game.winObject, center.X, center.Y - 60, "reward-glow", Behind, 2).ActiveSelf = true;
        game.winObject.Place("Opened", center.X, center.Y - openedOffsetY).AddSprite("matching-game/reward-chest-open", Target);
        game.winObject.ActiveSelf = false;
    }

    static void AddRail(SceneObject root, MatchingGameLevel level)
    {
        const float overhang = 110, width = 42;
        var center = (level.start + level.end) / 2;
        root.Place("Rail", center).AddSprite("matching-game/lift-rail", Behind).Get<SpriteRenderer>().Size =
            new Vector2(width, MathF.Abs(level.end.Y - level.start.Y) + 2 * overhang) / LevelBuilding.PixelsPerUnit;
    }

    static SceneObject Reward(SceneObject parent, float x, float y, string sprite, int order, float scale = 1)
    {
        var reward = parent.Place("Reward", x, y).AddSprite("matching-game/" + sprite, order, scale);
        reward.ActiveSelf = false;
        reward.Add<PopIn>();
        return reward;
    }
}
