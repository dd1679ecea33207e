namespace Fazzle;

/// <summary>Layout of what both line games share: the caterpillar, the pin that holds it, and the goal.</summary>
static class LineLayout
{
    const int Track = -1, Goal = -1, Line = 2, Pin = 5, Head = 6;
    const float Outline = 50, Fill = 38, NeckToCenter = 64;

    /// <summary>Adds a thin line along the path around the figure, and the caterpillar, pinned to the start of the path.</summary>
    public static Caterpillar AddCaterpillar(SceneObject root, List<Vector2> path, LineLevel level, string folder, Color color)
    {
        AddTrack(root, path);
        new SceneObject("Pin", root) { Position = path[0] }.AddSprite(folder + "/pin", Pin, level.scale);

        var line = root.Part("Line");
        var head = root.Part("Head");
        var face = head.Part("Face", 0, NeckToCenter).AddSprite(folder + "/line-head", Head);
        var outline = AddStroke(line, Outline * level.scale, Palette.Plum, 0);
        var fill = AddStroke(line, Fill * level.scale, color, 1);
        var stripes = AddStroke(line, Outline * level.scale, Color.White, 2);
        stripes.Sprite = Assets.Sprite($"art/puzzles/{folder}/line");
        return line.Add(new Caterpillar
        {
            strokes = [outline, fill, stripes],
            head = head,
            face = face.Get<SpriteRenderer>(),
            happy = Assets.Sprite($"art/puzzles/{folder}/line-head-happy"),
            sad = Assets.Sprite($"art/puzzles/{folder}/line-head-sad"),
        });
    }

    /// <summary>Adds the zone in which the head must be when the player lets go. Returns null in a level without one.</summary>
    public static SceneObject? AddGoal(SceneObject root, List<Vector2> path, LineLevel level, string folder)
    {
        const float width = 170;
        if (!level.hasGoal) return null;
        var length = new TravelPath(path).Length;
        var height = length * level.expand / 100;
        var goal = new SceneObject("Goal", root)
        {
            Position = path[0] + new Vector2(0, length + height / 2 + NeckToCenter / LevelBuilding.PixelsPerUnit),
        };
        goal.AddSprite(folder + "/goal", Goal).Get<SpriteRenderer>().Size = new Vector2(width / LevelBuilding.PixelsPerUnit, height);
        goal.ScaleTo(1.06f, 0.5f).PingPong();
        return goal;
    }

    static void AddTrack(SceneObject root, List<Vector2> path)
    {
        var track = root.Part("Track").Add(new LineRenderer
        {
            Width = 0.035f,
            Tint = Palette.Plum.WithAlpha(0.35f),
            SortingOrder = Track,
        });
        track.Points.AddRange(path);
    }

    static LineRenderer AddStroke(SceneObject line, float width, Color tint, int order) =>
        line.Part("Stroke").Add(new LineRenderer { Width = width / LevelBuilding.PixelsPerUnit, Tint = tint, SortingOrder = Line + order });
}
