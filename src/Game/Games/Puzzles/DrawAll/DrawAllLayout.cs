namespace Fazzle;

/// <summary>Layout of the craft mat with a figure on its paper.</summary>
static class DrawAllLayout
{
    const float X = 540, Y = 1370;

    public static void Build(SceneObject root, DrawAllLevel level)
    {
        root.Background("draw-all/background");
        var figure = root.Place("Figure", X, Y).AddSprite("draw-all/figure-" + level.figure, scale: level.scale);
        var corners = Array.ConvertAll(level.points, corner => figure.Position + corner * level.scale);
        List<Vector2> path = [.. corners, corners[0]];
        root.Add(new DrawAll
        {
            figure = figure,
            sprite = figure.Get<SpriteRenderer>(),
            points = path,
            speed = level.speed,
            expand = level.expand,
            caterpillar = LineLayout.AddCaterpillar(root, path, level, "draw-all", Color.Hex("#5FD6B4")),
            goal = LineLayout.AddGoal(root, path, level, "draw-all"),
        });
    }
}
