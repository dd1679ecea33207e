namespace Hub;

/// <summary>
/// Ambient motion in a chapter's scene: clouds, swaying objects, smoke from a chimney, and a butterfly over the restored lawn.
/// </summary>
static class ChapterAmbience
{
    const float CloudHeight = 560, CloudLoopSeconds = 160, ButterflyLoopSeconds = 19, ButterflyScale = 0.4f;

    /// <summary>Scrolls two copies of the same clouds in an endless loop.</summary>
    public static void AddClouds(SceneObject scene, string path)
    {
        var clouds = new SceneObject("Clouds", scene) { LocalPosition = new Vector2(0, CloudHeight) };
        var sprite = Assets.Sprite(path);
        for (var i = 0; i < 2; i++)
        {
            new SceneObject("Picture", clouds) { LocalPosition = new Vector2(-i * sprite.Size.X, 0) }.Add(new SpriteRenderer
            {
                Sprite = sprite,
                PixelsPerUnit = 1,
            });
        }
        clouds.MoveLocalXTo(sprite.Size.X, CloudLoopSeconds).Ease(Ease.Linear).Loops(-1);
    }

    /// <summary>Rocks an object back and forth around its base.</summary>
    public static void Sway(SceneObject item, float degrees)
    {
        item.LocalRotation = -degrees;
        item.RotateTo(degrees, 2.4f).PingPong();
    }

    public static void AddSmoke(SceneObject roof, Vector2 position) =>
        new SceneObject("Smoke", roof) { LocalPosition = position }.Add(new Particles
        {
            PixelsPerUnit = 1,
            Sprites = [Assets.Sprite("art/hub/smoke")],
            Rate = 0.9f,
            Loop = true,
            PlayOnEnable = true,
            MaxCount = 6,
            Direction = 72,
            Spread = 16,
            Gravity = new Vector2(5, 0),
            Life = (3.4f, 4.4f),
            StartSpeed = (36, 50),
            StartSize = (48, 68),
            SizeOverLife = new((0, 0.4f), (1, 1.3f)),
            AlphaOverLife = new((0, 0), (0.12f, 1), (0.5f, 0.8f), (1, 0)),
        });

    /// <summary>Adds a butterfly that flies figures of eight around the hero.</summary>
    public static void AddButterfly(SceneObject lawn)
    {
        var butterfly = new SceneObject("Butterfly", lawn).Add(new RigRenderer
        {
            Figure = "art/merge/butterfly",
            PixelsPerUnit = 1,
            SortingOrder = 1,
        });
        butterfly.Play("fly", loop: true);
        Tweening.Value(0, MathF.Tau, ButterflyLoopSeconds, angle =>
        {
            var flutter = 16 * MathF.Sin(11 * angle);
            butterfly.Owner.LocalPosition = new Vector2(430 * MathF.Sin(angle), 230 * MathF.Sin(2 * angle) + flutter - 160);
            butterfly.Owner.LocalScale = new Vector2(MathF.CopySign(ButterflyScale, MathF.Cos(angle)), ButterflyScale);
        }, butterfly).Ease(Ease.Linear).Loops(-1);
    }
}
