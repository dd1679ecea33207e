using Games;

namespace PimbrelJump;

/// <summary>Builds the plate on which the hero starts, and the components that spawn the slices.</summary>
static class JumpTower
{
    const float PlateY = -3.197f, SpawnX = 4;

    /// <summary>
    /// Y of the landing mark, relative to its slice. The angle from there tells a landing on top from a collision with the side.
    /// </summary>
    const float LandingMarkY = -1.235f;

    static readonly string[] gifts = ["art/jump/gift-rocket", "art/jump/gift-shield", "art/jump/gift-skin"];

    public static (PimbrelCarpet Plate, SpawnCarpet Spawner) Add(SceneObject root)
    {
        var tower = root.At("Tower");
        var shards = tower.At("ShieldBreak").AddFigure("shield-break", World.Front);
        shards.Owner.ActiveSelf = false;
        var plate = BuildSlice(tower, "Plate", "plate", shards);
        plate.Owner.LocalPosition = new Vector2(0, PlateY);
        plate.islife = false;
        plate.rod.ActiveSelf = false;

        var left = tower.At("leftPos", -SpawnX, PlateY + PimbrelCarpet.CarpetHeight);
        var right = tower.At("rightPos", SpawnX, PlateY + PimbrelCarpet.CarpetHeight);
        var stones = tower.Add<ControllerStone>();
        tower.Add<SpawnFactory>();
        var spawner = tower.Add(new SpawnCarpet
        {
            spawnPosList = [left, right],
            ControllerStone = stones,
            listSprite = [.. gifts.Select(Assets.Sprite)],
            sliceTemplate = parent => BuildSlice(parent, "Slice", "slice", shards),
        });
        return (plate, spawner);
    }

    static PimbrelCarpet BuildSlice(SceneObject parent, string name, string figure, RigRenderer shards) =>
        SceneObject.Build(name, parent, slice =>
        {
            var stick = slice.At("StickHolder", PimbrelCarpet.StickPosition.X, PimbrelCarpet.StickPosition.Y).At("Stick")
                .AddSprite("stick", World.Slices);
            var mark = slice.At("LandingMark", 0, LandingMarkY);
            var body = slice.At("Body");
            var cake = body.AddFigure(figure, World.Slices, "idle");
            var gift = slice.At("Gift").At("Picture").AddSprite("gift-rocket", World.SliceOverlays, 1, 0.8f);
            gift.ActiveSelf = false;

            var streak = slice.At("Streak");
            streak.Burst(World.SliceOverlays, 1, 1, "art/jump/fx-streak-0").With(p =>
            {
                p.StartSpeed = (0, 0);
                p.Life = (0.4f, 0.4f);
                p.AlphaOverLife = new Curve((0, 0), (0.25f, 1), (1, 0));
            });

            slice.Add(new PimbrelCarpet
            {
                skeletonAnimation = cake,
                fxBreakShield = shards,
                fxPerfectStreak = streak.Add<Effect>(),
                body = body,
                giftCarpet = gift,
                rod = stick,
                landingMark = mark,
            });
        }).Get<PimbrelCarpet>();
}
