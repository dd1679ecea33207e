using System.Globalization;
using Games;
using Merge;

namespace MergeBoard;

/// <summary>Layouts of everything in flight: goals, bugs, points and the key.</summary>
static class FlyingLayout
{
    const float IconSize = 110;

    public static SceneObject Goal(SceneObject parent, Sprite? sprite, ColorRange? trail = null)
    {
        var icon = parent.Ui("FlyingGoal", 0, 0, IconSize, IconSize);
        if (trail is { } colors) icon.Ui("Trail").Add(new Trail { Width = 46, Seconds = 0.3f, Tint = colors.From.WithAlpha(0.6f) });
        icon.Ui("Picture", 0, 0, IconSize, IconSize).Add(new Image { Sprite = sprite, KeepProportions = true });
        return icon;
    }

    public static SceneObject Bug(SceneObject parent, int id) =>
        parent.Ui("FlyingBug", 0, 0, 150, 145).Figure(id == ObjectIds.Beetle ? "art/merge/bug-beetle" : "art/merge/bug-bee", "fly");

    public static SceneObject Points(SceneObject parent, int points, Color color)
    {
        var label = parent.Ui("Points", 0, 0, 260, 90).Text(points.ToString(CultureInfo.InvariantCulture), 66, color, outline: 10);
        label.LocalScale = new Vector2(0.6f);
        return label;
    }

    /// <summary>Creates the key to the chain, with the fruit that earned it.</summary>
    public static SceneObject Key(SceneObject parent, FruitItemObjectSO fruit)
    {
        var key = parent.At("Key");
        key.AddSprite("key", Depth.Flash);
        var icon = key.At("Fruit", 0, 50 / JarWorld.PixelsPerUnit);
        icon.LocalScale = new Vector2(32 / JarWorld.PixelsPerUnit / fruit.scale);
        icon.Add(new SpriteRenderer
        {
            Sprite = fruit.icon,
            SortingLayer = Depth.Flash,
            SortingOrder = 1,
            PixelsPerUnit = JarWorld.PixelsPerUnit,
        });
        return key;
    }

    /// <summary>Plays a few sparks where a goal's icon has landed.</summary>
    public static void Sparks(SceneObject parent, Vector2 position)
    {
        const float removalDelay = 2;
        var sparks = parent.Ui("Sparks");
        sparks.Position = position;
        sparks.Add(new Particles
        {
            Sprites = [Assets.Sprite("art/merge/burst-star"), Assets.Sprite("art/merge/burst-sparkle")],
            Burst = 9,
            Duration = 0,
            PlayOnEnable = true,
            StartSize = (22, 48),
            StartSpeed = (160, 420),
            Life = (0.3f, 0.6f),
            Spin = (-200, 200),
            Drag = 2,
            Gravity = new Vector2(0, -500),
            StartColor = (Palette.Lemon, Color.White),
        });
        Tweening.Call(removalDelay, sparks.Destroy, sparks);
    }
}
