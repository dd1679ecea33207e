namespace Fazzle;

/// <summary>Layout of what both line games share: the line and its head, the pin and the goal.</summary>
static class LineLayout
{
    const int Track = -1, Goal = -1, Line = 2, Pin = 5, Head = 6;
    const float Outline = 50, Fill = 38, NeckToCenter = 64;

    public static void Build(SceneObject root, LineWrapping game, LineLevel level, string folder, Color color)
    {
        game.speed = level.speed;
        game.expand = level.expand;
        AddTrack(root, game);
        var start = game.points[0];
        new SceneObject("Pin", root) { Position = start }.AddSprite(folder + "/pin", Pin, level.scale);
        game.caterpillar = AddCaterpillar(root, folder, color, level.scale);
        if (level.hasGoal) AddGoal(root, game, folder);
    }

    /// <summary>Adds a thin line that shows the path around the figure.</summary>
    static void AddTrack(SceneObject root, LineWrapping game) => root.Part("Track").Add<LineRenderer>(r =>
    {
        r.Points.AddRange(game.points);
        r.Width = 0.035f;
        r.Tint = Palette.Plum.WithAlpha(0.35f);
        r.SortingOrder = Track;
    });

    static Caterpillar AddCaterpillar(SceneObject root, string folder, Color color, float scale)
    {
        var line = root.Part("Line");
        var head = root.Part("Head");
        var face = head.Part("Face", 0, NeckToCenter).AddSprite(folder + "/line-head", Head).Get<SpriteRenderer>();
        var stripes = Assets.Sprite($"art/puzzles/{folder}/line");
        return line.Add<Caterpillar>(c =>
        {
            c.strokes = [AddStroke(line, Outline * scale, Palette.Plum, 0), AddStroke(line, Fill * scale, color, 1),
                AddStroke(line, Outline * scale, Color.White, 2)];
            c.strokes[2].Sprite = stripes;
            c.head = head;
            c.face = face;
            c.happy = Assets.Sprite($"art/puzzles/{folder}/line-head-happy");
            c.sad = Assets.Sprite($"art/puzzles/{folder}/line-head-sad");
        });
    }

    static LineRenderer AddStroke(SceneObject line, float width, Color tint, int order) =>
        line.Part("Stroke").Add(new LineRenderer { Width = width / LevelBuilding.PixelsPerUnit, Tint = tint, SortingOrder = Line + order });

    /// <summary>Adds the zone in which the head must be when the player lets go.</summary>
    static void AddGoal(SceneObject root, LineWrapping game, string folder)
    {
        const float width = 170;
        var length = new TravelPath(game.points).Length;
        var height = length * game.expand / 100;
        var goal = new SceneObject("Goal", root)
        {
            Position = game.points[0] + new Vector2(0, length + height / 2 + NeckToCenter / LevelBuilding.PixelsPerUnit),
        };
        goal.AddSprite(folder + "/goal", Goal).Get<SpriteRenderer>().Size = new Vector2(width / LevelBuilding.PixelsPerUnit, height);
        game.goal = goal;
        goal.ScaleTo(1.06f, 0.5f).PingPong();
    }
}
