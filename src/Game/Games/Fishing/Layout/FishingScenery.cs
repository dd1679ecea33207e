using Games;

namespace Fishing;

/// <summary>Builds the camera, the sky with its clouds, and the water with its plants, light and bubbles.</summary>
static class FishingScenery
{
    public const float WaterTop = 0.75f;

    const float CloudWidth = 8, CloudSeconds = 24;

    public static (SceneObject View, SceneObject SlidingClouds) Add(SceneObject root)
    {
        var view = root.At("View");
        // The background has the colour of the sky's upper edge, as the camera sees beyond that edge when the big fish is hit high up.
        view.At("Eye").Add(new Camera { HalfHeight = GameManager.ViewHalfHeight, Background = Color.Hex("#8FB4F7") });

        var scenery = root.At("Scenery");
        AddHanging(scenery, "Sky", "sky", 14.5f, Sea.Sky);
        AddHanging(scenery, "Deep", "water", WaterTop, Sea.Deep);
        var clouds = AddClouds(scenery);
        AddLight(scenery);
        AddPlants(scenery);
        AddBubbles(scenery);
        return (view, clouds);
    }

    /// <summary>Adds a sprite whose upper edge is at the given height.</summary>
    static SpriteRenderer AddHanging(SceneObject parent, string name, string sprite, float top, int layer, float x = 0)
    {
        var height = Sea.Sprite(sprite).Size.Y / Sea.PixelsPerUnit;
        return parent.At(name, x, top - height / 2).AddSprite(sprite, layer);
    }

    static SceneObject AddClouds(SceneObject scenery)
    {
        var clouds = scenery.At("SlidingClouds");
        for (var i = 0; i < 2; i++)
            AddHanging(clouds, "Clouds", "sky-slide", 14, Sea.Clouds, i * CloudWidth).Tint = Color.White.WithAlpha(0.55f);
        clouds.ActiveSelf = false;
        clouds.MoveLocalXTo(-CloudWidth, CloudSeconds).Ease(Ease.Linear).Loops(-1);
        return clouds;
    }

    static void AddLight(SceneObject scenery)
    {
        var rays = AddHanging(scenery, "Light", "water-rays", WaterTop, Sea.Deep);
        rays.SortingOrder = 1;
        rays.Owner.MoveLocalXTo(0.3f, 5).PingPong();
        Tweening.Value(0.3f, 0.7f, 3.3f, alpha => rays.Tint = Color.White.WithAlpha(alpha), rays).PingPong();
    }

    static void AddPlants(SceneObject scenery)
    {
        AddPlant("plant-rock", 250, 1905, 0.9f);
        AddPlant("plant-kelp", 60, 1850, 1, sways: true);
        AddPlant("plant-fan", 150, 1900, 0.8f, sways: true);
        AddPlant("plant-coral", 960, 1880, 1);
        AddPlant("plant-tubes", 820, 1890, 0.7f);
        AddPlant("plant-kelp", 1030, 1880, 0.8f, sways: true, isMirrored: true);

        void AddPlant(string sprite, float x, float y, float scale, bool sways = false, bool isMirrored = false)
        {
            var plant = scenery.AtPixel(sprite, x, y);
            var height = Sea.Sprite(sprite).Size.Y / Sea.PixelsPerUnit * scale;
            plant.At("Picture", 0, height / 2).AddSprite(sprite, Sea.Plants, scale: scale).FlipX = isMirrored;
            if (!sways) return;
            plant.LocalRotation = -3;
            plant.RotateTo(3, 2 + x / 1000).PingPong();
        }
    }

    static void AddBubbles(SceneObject scenery) => scenery.At("Bubbles", 0, -5).Add(new Particles
    {
        Sprites = [Sea.Sprite("bubble-1"), Sea.Sprite("bubble-2"), Sea.Sprite("bubble-3")],
        SortingLayer = Sea.Plants,
        Rate = 0.9f,
        Loop = true,
        PlayOnEnable = true,
        Area = new Vector2(5, 0.2f),
        Direction = 90,
        Spread = 14,
        StartSpeed = (0.5f, 0.9f),
        Life = (5, 6),
        StartSize = (0.08f, 0.3f),
        AlphaOverLife = new Curve((0, 0), (0.1f, 0.9f), (0.85f, 0.9f), (1, 0)),
    });
}
