namespace Fazzle;

/// <summary>Layout of the orchard: a bow on a stump, a tree with apples, and a board that stops the arrow.</summary>
static class ShotAppleLayout
{
    const int Trunk = 0, Board = 1, Crown = 2, Apple = 3, Bow = 4, Arrow = 5, Grass = 6;
    const float ArrowY = 1230, GroundY = 1700;

    public static void Build(SceneObject root, ShotAppleLevel level)
    {
        root.Background("shot-apple/background");
        root.Place("Trunk", 950, 980).AddSprite("shot-apple/tree-trunk", Trunk);
        root.Place("Board", 940, 1190).AddSprite("shot-apple/target-board", Board);
        root.Place("Crown", 720, 560).AddSprite("shot-apple/tree-crown", Crown);
        root.Place("Stump", 120, 1530).AddSprite("shot-apple/stump", Trunk);
        var bow = root.Place("Bow", 130, ArrowY).AddSprite("shot-apple/bow", Bow);
        root.Place("Ground", 540, GroundY + 100).Add(new BoxCollider { Size = new Vector2(40, 1) });
        root.Place("Grass", 540, 1850).AddSprite("shot-apple/grass-front", Grass);
        root.Add<ShotApple>(game =>
        {
            game.bow = bow;
            game.bowString = AddString(bow);
            game.treeWinPos = root.Place("Pinned", 800, 1210);
            game.arrowPoint = root.Place("Ready", 150, ArrowY);
            game.aim = game.arrowPoint.AddAimingDots(new Vector2(190, 0), new Vector2(690, 0), Trunk);
            game.apples = Array.ConvertAll(level.apples, apple => AddApple(root, apple));
            game.times = Array.ConvertAll(level.apples, static apple => (apple.shake, apple.delay));
            game.arrowPreb = position => NewArrow(root, position);
        });
    }

    static BowString AddString(SceneObject bow)
    {
        const float offsetX = -55, halfLength = 205;
        var cord = bow.Part("String", offsetX);
        return cord.Add(new BowString
        {
            strokes = [AddStroke(cord, 9, Palette.Plum), AddStroke(cord, 4, Palette.Cream)],
            drawDistance = 40 / LevelBuilding.PixelsPerUnit,
        });

        static LineRenderer AddStroke(SceneObject cord, float width, Color tint) => cord.Part("Stroke").Add<LineRenderer>(r =>
        {
            r.Points.AddRange([new(0, halfLength / LevelBuilding.PixelsPerUnit), default,
                new(0, -halfLength / LevelBuilding.PixelsPerUnit)]);
            r.Width = width / LevelBuilding.PixelsPerUnit;
            r.Tint = tint;
            r.SortingOrder = Apple;
        });
    }

    static SceneObject AddApple(SceneObject root, ShotAppleLevel.Fruit fruit)
    {
        var apple = root.Place("Apple", fruit.position).AddSprite("shot-apple/apple", Apple);
        apple.LocalScale = new Vector2(fruit.scale);
        apple.Add(new Body { Kind = BodyKind.Kinematic });
        apple.Add(new CircleCollider
        {
            Radius = 52 / LevelBuilding.PixelsPerUnit,
            Offset = new Vector2(0, -8) / LevelBuilding.PixelsPerUnit,
            Bounce = 0.35f,
        });
        return apple;
    }

    static Arrow NewArrow(SceneObject root, Vector2 position)
    {
        Arrow result = null!;
        SceneObject.Build("Arrow", root, arrow =>
        {
            arrow.Position = position;
            arrow.AddSprite("shot-apple/arrow", Arrow);
            arrow.Add(new Body { Kind = BodyKind.Kinematic, IsFast = true });
            arrow.Add(new BoxCollider { Size = new Vector2(1.4f, 0.34f), IsTrigger = true, IsOn = false });
            result = arrow.Add<Arrow>();
        });
        result.Owner.LocalScale = new Vector2(0.3f, 1);
        result.Owner.ScaleTo(1, 0.25f).Ease(Ease.OutBack);
        return result;
    }
}
