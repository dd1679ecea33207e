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
        o.Add<Buoyancy>(b => (b.Width, b.Depth, b.Lift, b.Drag) = (feel.width, depth, feel.waterLift, 2));
        o.Add<WaterSurface>(static w => (w.SortingLayer, w.Tint, w.RimColor, w.RimWidth, w.Swell, w.Response) =
            (Depth.WaterFront, Color.Hex("#6CC7FF").WithAlpha(0.2f), Color.White.WithAlpha(0.85f), 0.05f, 0.025f, 0.3f));
        o.Add<BoxCollider>(c => (c.Size, c.Offset, c.IsTrigger) = (new Vector2(feel.width, depth), new Vector2(0, -depth / 2), true));
        o.Add<WaterController>(w => (w.idleEffect, w.effect, w.buoyancyEffector) = (0.08f, 0.3f, o.Get<Buoyancy>()!));
    }

    static void Splash(SceneObject o) => o.Add<Particles>(static p =>
    {
        p.Sprites = [Assets.Sprite("art/merge/water-drop")];
        (p.SortingLayer, p.Burst, p.Duration, p.PlayOnEnable, p.Direction, p.Spread) = (Depth.Juice, 12, 0, true, 90, 80);
        (p.StartSize, p.StartSpeed, p.Life, p.Gravity, p.Area) = ((0.1f, 0.22f), (2, 4.5f), (0.4f, 0.7f), new Vector2(0, -12), new Vector2(0.5f, 0));
    });
}
