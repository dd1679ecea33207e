namespace PimbrelJump;

/// <summary>Builds the plate on which the hero starts, and the components that spawn the slices.</summary>
static class JumpTower
{
    const float PlateY = -3.197f, SpawnX = 4;

    /// <summary>Placed so that the angle from it tells a landing anywhere on a slice's top from a collision with its side.</summary>
    const float MarkY = -1.235f;

    public static void Add(SceneObject root, GameManager game)
    {
        var tower = root.At("Tower");
        var shards = tower.At("ShieldBreak").Rigged("shield-break", Placing.Front);
        shards.Owner.ActiveSelf = false;
        var plate = Slice(tower, "Plate", "plate", shards);
        plate.Owner.LocalPosition = new Vector2(0, PlateY);
        (plate.islife, plate.rod.ActiveSelf) = (false, false);
        game.floorCarpet = plate.Owner;
        game.skeletonAnimationCarpetStart = plate.skeletonAnimation;

        var left = tower.At("leftPos", -SpawnX, PlateY + PimbrelCarpet.CarpetHeight);
        var right = tower.At("rightPos", SpawnX, PlateY + PimbrelCarpet.CarpetHeight);
        (game.leftPosInitPosition, game.rightPosInitPosition) = (left.LocalPosition, right.LocalPosition);
        var stones = tower.Add<ControllerStone>();
        tower.Add<SpawnFactory>();
        tower.Add<SpawnCarpet>(s =>
        {
            (s.spawnPosList, s.ControllerStone) = ([left, right], stones);
            s.listSprite = [Assets.Sprite("art/jump/gift-rocket"), Assets.Sprite("art/jump/gift-shield"), Assets.Sprite("art/jump/gift-skin")];
            s.sliceTemplate = parent => Slice(parent, "Slice", "slice", shards);
        });
        game._levelConfigCarpet = game.Owner.Add<LevelConfigCarpet>();
        game.setUpMatStealth = game.Owner.Add<SetUpMatStealth>();
    }

    static PimbrelCarpet Slice(SceneObject parent, string name, string figure, RigRenderer shards)
    {
        PimbrelCarpet made = null!;
        SceneObject.Build(name, parent, slice =>
        {
            var stick = slice.At("StickHolder", PimbrelCarpet.StickPlace.X, PimbrelCarpet.StickPlace.Y).At("Stick").Drawn("stick", Placing.Slices);
            var mark = slice.At("LandingMark", 0, MarkY);
            var body = slice.At("Body");
            var cake = body.Rigged(figure, Placing.Slices, "idle");
            var gift = slice.At("Gift").At("Picture").Drawn("gift-rocket", Placing.Marks, 1, 0.8f);
            gift.ActiveSelf = false;
            var light = slice.At("Streak");
            light.Burst(Placing.Marks, 1, 1, "art/jump/fx-streak-0").With(p =>
                (p.StartSpeed, p.Life, p.AlphaOverLife) = ((0, 0), (0.4f, 0.4f), new Curve((0, 0), (0.25f, 1), (1, 0))));
            made = slice.Add<PimbrelCarpet>(c =>
            {
                (c.skeletonAnimation, c.fxBreakShield, c.fxPerfectStreak) = (cake, shards, light.Add<Effect>());
                (c.body, c.giftCarpet, c.rod, c.landingMark) = (body, gift, stick, mark);
            });
        });
        return made;
    }
}
