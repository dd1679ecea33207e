using Games;
using Merge;

namespace MergeBoard;

/// <summary>Layouts of the water in a jar, and of the splash when something falls in.</summary>
static class WaterLayout
{
    public const string SplashPath = "Prefabs/WaterSplash";

    public static void Register()
    {
        Templates.Register(WaterController.Path, Build);
        Templates.Register(SplashPath, Splash);
    }

    static void Build(SceneObject o)
    {
        var feel = MergeBalance.Current.feel;
        var depth = feel.water - feel.floor;
        o.Layer = JarWorld.WaterLayer;
        o.LocalPosition = new Vector2(0, feel.water);
        o.At("Deep", 0, -depth / 2).AddSprite("water-back", Depth.WaterBack).Size = new Vector2(feel.width, depth);
        var buoyancy = o.Add(new Buoyancy { Width = feel.width, Depth = depth, Lift = feel.waterLift, Drag = 2 });
        o.Add(new WaterSurface
        {
            SortingLayer = Depth.WaterFront,
            Tint = Color.Hex("#6CC7FF").WithAlpha(0.2f),
            RimColor = Color.White.WithAlpha(0.85f),
            RimWidth = 0.05f,
            Swell = 0.025f,
            Response = 0.3f,
        });
        o.Add(new BoxCollider { Size = new Vector2(feel.width, depth), Offset = new Vector2(0, -depth / 2), IsTrigger = true });
        o.Add(new WaterController { idleEffect = 0.08f, effect = 0.3f, buoyancyEffector = buoyancy });
    }

    static void Splash(SceneObject o) => o.Add(new Particles
    {
        Sprites = [Assets.Sprite("art/merge/water-drop")],
        SortingLayer = Depth.Juice,
        Burst = 12,
        Duration = 0,
        PlayOnEnable = true,
        Direction = 90,
        Spread = 80,
        StartSize = (0.1f, 0.22f),
        StartSpeed = (2, 4.5f),
        Life = (0.4f, 0.7f),
        Gravity = new Vector2(0, -12),
        Area = new Vector2(0.5f, 0),
    });
}
