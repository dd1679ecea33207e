using Games;

namespace Fishing;

/// <summary>Builds the contents of the sea: the items with their spawner, and the mines.</summary>
static class FishingSea
{
    static readonly string[] puffs = ["explosion-puff-1", "explosion-puff-2", "explosion-puff-3"];
    static readonly string[] shards = ["explosion-shard-1", "explosion-shard-2", "explosion-star"];

    public static void Add(SceneObject root)
    {
        var items = root.At("Aquarium");
        root.At("Spawner").Add(new AquariumControler
        {
            aquarium = items,
            create = FishingItems.Create,
            fishes = FishingTable.FishKinds,
            trashes = FishingTable.TrashKinds,
            spawnRates = FishingTable.FishRates,
            maxFishCount = FishingTable.MaxFish,
            minDelay = FishingTable.EmptyDelay,
            initialDelay = FishingTable.NearlyFullDelay,
        });
        root.At("Mines").Add(new MineField { positions = FishingTable.MinePositions, count = FishingTable.MineCount, create = BuildMine });
    }

    static void BuildMine(SceneObject parent, Vector2 position) => SceneObject.Build("Mine", parent, mine =>
    {
        const float chainLink = 132, chainTop = 150;
        mine.LocalPosition = position;
        var visual = mine.At("Visual");
        // The chain reaches down to the lower edge of the view.
        var bottom = -GameManager.ViewHalfHeight - position.Y;
        var chain = visual.At("Chain");
        for (var y = -chainTop / Sea.PixelsPerUnit; y > bottom; y -= chainLink / Sea.PixelsPerUnit)
            chain.At("Links", 0, y).AddSprite("mine-chain", Sea.Mines);
        visual.AddSprite("mine", Sea.Mines, 1);
        visual.LocalRotation = -4;
        visual.RotateTo(4, 2.1f).PingPong();

        var body = mine.At("Body");
        body.Tag = Tags.Mine;
        var collider = body.Add(new CircleCollider { Radius = 0.38f, IsTrigger = true });
        body.Add(new SeaMineController { sprite = visual, col = collider, bombFX = BuildExplosion });
    });

    static SceneObject BuildExplosion(SceneObject parent) => SceneObject.Build("Explosion", parent, fx =>
    {
        var flash = fx.At("Flash").AddSprite("explosion-flash", Sea.Splash, 2);
        CutEffects.GrowAndFade(flash, from: 0.9f, to: 1.1f, growSeconds: 0.1f, seconds: 0.25f);
        var ring = fx.At("Ring").AddSprite("explosion-ring", Sea.Splash, 1);
        CutEffects.GrowAndFade(ring, from: 0.2f, to: 1.1f, growSeconds: 0.3f, seconds: 0.3f);
        fx.At("Puffs").Burst(Sea.Splash, 8, 1, puffs).With(static p =>
        {
            p.StartSpeed = (1.5f, 3.5f);
            p.Drag = 3;
            p.Life = (0.45f, 0.65f);
            p.Spin = (-90, 90);
            p.SizeOverLife = new Curve((0, 1), (1, 0.2f));
            p.PlayOnEnable = true;
        });
        fx.At("Shards").Burst(Sea.Splash, 9, 1, shards).With(static p =>
        {
            p.StartSpeed = (2, 5);
            p.Life = (0.5f, 0.9f);
            p.Gravity = new Vector2(0, -4);
            p.Spin = (-360, 360);
            p.PlayOnEnable = true;
        });
        fx.At("Bubbles").Burst(Sea.Splash, 14, 1, "bubble-1", "bubble-2").With(static p =>
        {
            p.StartSpeed = (0.5f, 3);
            p.Drag = 3;
            p.Life = (0.6f, 1.2f);
            p.Gravity = new Vector2(0, 2);
            p.PlayOnEnable = true;
        });
    });
}
