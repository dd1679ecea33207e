namespace Fazzle;

/// <summary>Layout of the orchard: a bow on a stump, a tree with apples, and a board that stops the arrow.</summary>
static class ShotAppleLayout
{
    const int Trunk = 0, Board = 1, Crown = 2, Apple = 3, Cord = 3, Bow = 4, Arrow = 5, Grass = 6;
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

        var pinned = root.Place("Pinned", 800, 1210);
        var ready = root.Place("Ready", 150, ArrowY);
        root.Add(new ShotApple
        {
            bow = bow,
            bowString = AddString(bow),
            treeWinPos = pinned,
            arrowPoint = ready,
            aim = ready.AddAimingDots(new Vector2(190, 0), new Vector2(690, 0), Trunk),
            apples = Array.ConvertAll(level.apples, apple => AddApple(root, apple)),
            times = Array.ConvertAll(level.apples, static apple => (apple.shake, apple.delay)),
            arrowPreb = position => NewArrow(root, position, pinned),
        });
    }

    static BowString AddString(SceneObject bow)
    {
        const float offsetX = -55, halfLength = 205 / LevelBuilding.PixelsPerUnit;
        var cord = bow.Part("String", offsetX);
        return cord.Add(new BowString
        {
            strokes = [AddStroke(cord, 9, Palette.Plum), AddStroke(cord, 4, Palette.Cream)],
            drawDistance = 40 / LevelBuilding.PixelsPerUnit,
        });

        static LineRenderer AddStroke(SceneObject cord, float width, Color tint)
        {
            var stroke = cord.Part("Stroke").Add(new LineRenderer
            {
                Width = width / LevelBuilding.PixelsPerUnit,
                Tint = tint,
                SortingOrder = Cord,
            });
            stroke.Points.AddRange([new(0, halfLength), Vector2.Zero, new(0, -halfLength)]);
            return stroke;
        }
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

    static Arrow NewArrow(SceneObject root, Vector2 position, SceneObject pinned)
    {
        var arrow = SceneObject.Build("Arrow", root, o =>
        {
            o.Position = position;
            o.AddSprite("shot-apple/arrow", Arrow);
            o.Add(new Body { Kind = BodyKind.Kinematic, IsFast = true });
            o.Add(new BoxCollider { Size = new Vector2(1.4f, 0.34f), IsTrigger = true, IsOn = false });
            o.Add(new Arrow { treeWinPos = pinned });
        });
        arrow.LocalScale = new Vector2(0.3f, 1);
        arrow.ScaleTo(1, 0.25f).Ease(Ease.OutBack);
        return arrow.Get<Arrow>();
    }
}
