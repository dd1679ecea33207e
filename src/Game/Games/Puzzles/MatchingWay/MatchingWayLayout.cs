namespace Fazzle;

/// <summary>Layout of two banks with water between them, and the blocks that rise from it.</summary>
static class MatchingWayLayout
{
    const int Guide = -1, Block = 0, Bank = 1, Ball = 2, Goal = 3;
    const float CenterX = 540, RoadY = 1140, BlockHeight = 1231, ColumnWidth = 173, BallRadius = 50, GoalWidth = 208;

    /// <summary>Size of a block's cut-off corners, which let the ball climb a small step.</summary>
    const float Bevel = 26;

    public static void Build(SceneObject root, MatchingWayLevel level)
    {
        root.Background("matching-way/background");
        var left = CenterX - level.blockCount * ColumnWidth / 2;
        var right = CenterX + level.blockCount * ColumnWidth / 2;
        AddBank(root, left, -1, RoadY);
        AddBank(root, right, 1, RoadY + level.drop);
        var goal = AddGoal(root, right + 110, RoadY + level.drop);
        // Shows where the bridge should run.
        root.Place("Guide", left, RoadY).AddAimingDots(Vector2.Zero, new Vector2(right - left, -level.drop), Guide);

        var blockX = left + ColumnWidth / 2;
        var blockY = RoadY + level.drop / 2 + BlockHeight / 2;
        root.Add(new MatchingWay
        {
            startPoint = root.Place("Start", blockX, blockY + level.swing),
            endPoint = root.Place("End", blockX, blockY - level.swing),
            speed = level.speed,
            distance = ColumnWidth / LevelBuilding.PixelsPerUnit,
            blockCount = level.blockCount,
            forceAmount = level.forceAmount,
            circleObject = AddBall(root, left - 70),
            goal = goal,
            newBlock = number => AddBlock(root, number),
        });
    }

    static SceneObject AddBlock(SceneObject root, int number)
    {
        const float right = ColumnWidth / 2 / LevelBuilding.PixelsPerUnit;
        const float top = BlockHeight / 2 / LevelBuilding.PixelsPerUnit;
        const float bevel = Bevel / LevelBuilding.PixelsPerUnit;
        Vector2[] corners =
        [
            new(-right, -top), new(right, -top),
            new(right, top - bevel / 2), new(right - bevel, top),
            new(bevel - right, top), new(-right, top - bevel / 2),
        ];
        return SceneObject.Build("Block", root, block =>
        {
            block.AddSprite($"matching-way/block-{number % 3 + 1}", Block);
            block.Add(new Body { Kind = BodyKind.Kinematic });
            block.Add(new PolygonCollider { Corners = corners });
        });
    }

    static void AddBank(SceneObject root, float edge, int side, float y)
    {
        const float width = 600, height = 860;
        var bank = root.Place("Bank", edge + side * width / 2, y + height / 2);
        bank.AddSprite("matching-way/bank", Bank);
        bank.Add(new BoxCollider { Size = new Vector2(width, height) / LevelBuilding.PixelsPerUnit });
    }

    static SceneObject AddGoal(SceneObject root, float x, float y)
    {
        var goal = root.Place("Win", x, y - 112).AddSprite("matching-way/goal", Goal);
        // Touching the house's wall is enough to win.
        goal.Add(new BoxCollider { Size = new Vector2(GoalWidth / LevelBuilding.PixelsPerUnit, 1), IsTrigger = true });
        return goal;
    }

    static SceneObject AddBall(SceneObject root, float x)
    {
        var ball = root.Place("Ball", x, RoadY - BallRadius).AddSprite("matching-way/ball", Ball);
        ball.Add<Body>();
        ball.Add(new CircleCollider { Radius = BallRadius / LevelBuilding.PixelsPerUnit });
        ball.Add<CheckObjectWin>();
        return ball;
    }
}
