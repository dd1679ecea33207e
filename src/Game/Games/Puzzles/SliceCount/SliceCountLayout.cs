namespace Fazzle;

/// <summary>Layout of the kitchen table with something long on the board.</summary>
static class SliceCountLayout
{
    const int Board = -1, Food = 0, Guest = 2, Mark = 3, Knife = 4, Crumb = 5;
    const float BoardTop = 1280, HoldY = 960;

    /// <summary>Height of each food in its drawing, and the colour of its inside.</summary>
    static readonly Dictionary<string, (float Height, string Inside)> foods = new()
    {
        ["cucumber"] = (182, "#E4F7C8"), ["cake-roll"] = (212, "#FFF3DC"), ["baguette"] = (199, "#FFF3DC"), ["sausage"] = (172, "#FFC3CF"),
    };

    public static void Build(SceneObject root, SliceCountLevel level)
    {
        var (height, inside) = foods[level.food];
        root.Background("slice-count/background");
        root.Place("Board", 540, 1330).Drawn("slice-count/board", Board);
        var container = root.Part("Foods");
        container.Place("Food", 540, BoardTop - height / 2 + 10).Drawn("slice-count/food-" + level.food, Food)
            .Add<Sliceable>(s => (s.CutColor, s.CutWidth) = (Color.Hex(inside), 0.045f));
        root.Add<SliceCount>(game =>
        {
            (game.gameObjectSprite, game.requirement, game.timePlay) = (container, level.requirement, level.seconds);
            game.way = Array.ConvertAll(level.way, static x => LevelBuilding.AtPixel(x, HoldY));
            game.knife = root.Place("Knife", level.way[0], HoldY);
            game.knife.Part("Mark").Drawn("slice-count/cut-mark", Mark);
            game.knifeSprite = game.knife.Part("Blade", 0, 330).Drawn("slice-count/knife", Knife);
            game.snails = Array.ConvertAll(level.snails, s => AddSnail(root, game.knife, s, BoardTop - height + 16));
            game.crumbs = AddCrumbs(root, BoardTop - height);
        });
    }

    static Snail AddSnail(SceneObject root, SceneObject knife, Vector2 settings, float top)
    {
        const float underMiddle = 52;
        var snail = root.Place("Snail", settings.X, top - underMiddle);
        var head = snail.Part("Head", 18, -34).Drawn("slice-count/snail-head", Guest);
        snail.Part("Shell").Drawn("slice-count/snail-shell", Guest + 1);
        return snail.Add<Snail>(s =>
        {
            (s.head, s.knife, s.speed) = (head, knife, settings.Y);
            (s.left, s.right) = (LevelBuilding.AtPixel(170, 0).X, LevelBuilding.AtPixel(910, 0).X);
        });
    }

    static Particles AddCrumbs(SceneObject root, float top) => root.Place("Crumbs", 540, top).Add<Particles>(p =>
    {
        p.Sprites = [Assets.Sprite("art/puzzles/slice-count/crumb-1"), Assets.Sprite("art/puzzles/slice-count/crumb-2")];
        (p.Burst, p.Life, p.StartSpeed, p.StartSize) = (4, (0.4f, 0.6f), (2, 4), (0.12f, 0.18f));
        (p.Spread, p.Gravity, p.Spin, p.StayBehind, p.SortingOrder) = (100, new Vector2(0, -14), (-400, 400), true, Crumb);
    });
}
