namespace Fazzle;

/// <summary>Layout of the craft mat with a figure on its paper.</summary>
static class DrawAllLayout
{
    const float X = 540, Y = 1370;

    public static void Build(SceneObject root, DrawAllLevel level)
    {
        root.Background("draw-all/background");
        var figure = root.Place("Figure", X, Y).AddSprite("draw-all/figure-" + level.figure, scale: level.scale);
        root.Add<DrawAll>(game =>
        {
            game.figure = figure;
            game.sprite = figure.Get<SpriteRenderer>();
            foreach (var corner in level.points) game.points.Add(figure.Position + corner * level.scale);
            game.points.Add(game.points[0]);
            LineLayout.Build(root, game, level, "draw-all", Color.Hex("#5FD6B4"));
        });
    }
}
