using System.Numerics;

/// <summary>Fruits fall into the sea, float on its waves and make new ones.</summary>
static class WaterScene
{
    static readonly float[] radii = [0.22f, 0.28f, 0.36f, 0.44f, 0.54f, 0.65f];

    public static void Build()
    {
        Showcase.Stage("art/merge/background-beach", "Tap to drop a fruit into the water", finger => finger.Down = Drop);
        SceneObject.Build("Sea", null, o =>
        {
            o.Position = new Vector2(0, -1);
            o.Add(new Buoyancy { Width = 6, Depth = 5 });
            o.Add(new WaterSurface { Tint = Color.Hex("#2FA8E8A0"), SortingOrder = 5 });
        });
        Showcase.Block(0, -6, 10, 3);
        for (var i = 0; i < 5; i++) Drop(new Vector2(i - 2, 2 + i * 0.8f));
    }

    static void Drop(Vector2 position)
    {
        var size = Dice.Shared.Next(radii.Length);
        Showcase.NewSprite($"art/merge/fruit-size{size + 1}", position, fruit => fruit.Ball(radii[size], radii[size] * radii[size]));
    }
}
