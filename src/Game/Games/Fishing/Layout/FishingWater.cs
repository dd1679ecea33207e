using Games;

namespace Fishing;

/// <summary>Builds the surface of the sea, in front of and behind the boat, with its splashes.</summary>
static class FishingWater
{
    const float Width = 8, StripWidth = 4, Depth = 6;

    public static Water2DEffects Add(SceneObject root)
    {
        var back = root.At("BackWaves");
        for (var i = -2; i < 2; i++)
            back.At("Waves", (i + 0.5f) * StripWidth, FishingScenery.WaterTop - 0.08f).AddSprite("water-surface-back", Sea.BehindBoat);
        back.MoveLocalXTo(StripWidth, 14).Ease(Ease.Linear).Loops(-1);

        var water = root.At("Water", 0, FishingScenery.WaterTop);
        water.Add(new Buoyancy { Width = Width, Depth = Depth });
        water.Add(new WaterSurface
        {
            SortingLayer = Sea.Surface,
            Tint = Color.Hex("#6CC7FF").WithAlpha(0.3f),
            Swell = 0.03f,
            Response = 0.4f,
        });
        water.Add(new BoxCollider { Size = new Vector2(Width, Depth), Offset = new Vector2(0, -Depth / 2), IsTrigger = true });
        return water.Add(new Water2DEffects
        {
            SplashFXPrefab = BuildSplash,
            FloatingRange = 0.05f,
            FloatingSpeed = 0.35f,
            SplashFXSounds = [Assets.Clip("WaterSplash1"), Assets.Clip("WaterSplash2"), Assets.Clip("WaterSplash3")],
        });
    }

    static Water2DSplashFX BuildSplash(SceneObject parent)
    {
        var splash = parent.At("Splash");
        var drops = splash.At("Drops").Burst(Sea.Splash, 0, 1, "water-drop").With(static p =>
        {
            p.Direction = 90;
            p.Spread = 70;
            p.FacesVelocity = true;
            p.Area = new Vector2(0.3f, 0);
            p.MinY = FishingScenery.WaterTop - 0.15f;
        });
        var bubbles = splash.At("Bubbles", 0, -0.2f).Burst(Sea.Boat, 0, 1, "bubble-1", "bubble-2").With(static p =>
        {
            p.Direction = -90;
            p.Spread = 120;
            p.StartSpeed = (0.3f, 1.2f);
            p.Gravity = new Vector2(0, 2);
            p.Area = new Vector2(0.4f, 0.2f);
        });
        return splash.Add(new Water2DSplashFX { DropParticles = drops, BubbleParticles = bubbles });
    }
}
