namespace Fazzle;

/// <summary>Layout of the picnic cloth with half a melon and a bowl.</summary>
static class CollectSeedsLayout
{
    const string Art = "collect-seeds/";
    const int Melon = -10, Bowl = -5, Seed = 0, Hand = 10, Bee = 20;
    const float MelonX = 540, MelonY = 860, BowlY = 1650;

    public static void Build(SceneObject root, CollectSeedsLevel level)
    {
        root.Background(Art + "background");
        var melon = root.Place("Melon", MelonX, MelonY).Drawn(Art + "melon", Melon);
        if (level.spin != 0) melon.Spin(360 / level.spin);
        var bowl = root.Place("Bowl", 540, BowlY);
        bowl.Part("Picture", 0, -15).Drawn(Art + "bowl", Bowl);
        root.Add<CollectSeeds>(game =>
        {
            (game.seedCount, game.scatter, game.levelkey) = (level.seedCount, level.scatter, root.Name);
            (game.melon, game.bowl) = (melon.Part("Seeds"), bowl);
            game.seedPrefab = i => game.melon.Part($"seed{i}").Drawn(Art + "seed", Seed);
            game.hand = root.Place("Hand", 800, 1560);
            game.hand.Part("Picture", 6, -130).Drawn(Art + "hand", Hand);
            game.bee = AddBee(root, level);
        });
    }

    static MelonBee AddBee(SceneObject root, CollectSeedsLevel level)
    {
        var bee = root.Place("Bee", -200, 480);
        var figure = bee.Part("Figure");
        figure.Rigged("chicken-voice1/bee", Bee, "fly", 1.5f);
        figure.MoveLocalYTo(0.12f, 0.3f).ToAndFro();
        return bee.Add<MelonBee>(b =>
        {
            (b.home, b.seat) = (bee.Position, LevelBuilding.AtPixel(MelonX, MelonY));
            (b.pause, b.stay, b.feints) = (new Vector2(level.pause[0], level.pause[1]), level.stay, level.feints);
        });
    }
}
