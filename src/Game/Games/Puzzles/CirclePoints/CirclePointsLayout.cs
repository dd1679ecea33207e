namespace Fazzle;

/// <summary>Layout of the picnic cloth with a round figure on a plate.</summary>
static class CirclePointsLayout
{
    const float X = 540, Y = 1340, FigureRadius = 163, LineWidth = 38;

    public static void Build(SceneObject root, CirclePointsLevel level)
    {
        root.Background("circle-points/background");
        var figure = root.Place("Figure", X, Y).AddSprite("circle-points/circle-" + level.figure, scale: level.scale);
        var radius = (FigureRadius + LineWidth / 2) * level.scale / LevelBuilding.PixelsPerUnit;
        var path = CirclePoints.CalculatePoints(figure.Position, radius);
        root.Add(new CirclePoints
        {
            figure = figure,
            cirle = figure.Get<SpriteRenderer>(),
            points = path,
            speed = level.speed,
            expand = level.expand,
            caterpillar = LineLayout.AddCaterpillar(root, path, level, "circle-points", Palette.Strawberry),
            goal = LineLayout.AddGoal(root, path, level, "circle-points"),
        });
    }
}
