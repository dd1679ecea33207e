/*
 * Adds one panel in which the bars and hearts share Fill, where a tween drives the fill amount
 * back and forth without input. The loading bar's fill stays whole, and its movement comes from a
 * texture scrolling behind a mask. The health bar waits for taps: its button lowers a captured
 * value and hands it to a SpriteBar, which works on two overlaid parts.
 */
namespace Foundation;

/// <summary>Bars that fill from any side, a loading bar with moving stripes, and a health bar.</summary>
static class BarSamples
{
    public static void Build(SceneObject list)
    {
        var panel = list.Section("Bars", 560);
        AddBar(panel, 130, "leaf", UIImage.FillDirection.Right);
        AddBar(panel, 40, "sky", UIImage.FillDirection.Left);
        AddHeart(panel, 245, UIImage.FillDirection.Up);
        AddHeart(panel, 385, UIImage.FillDirection.Down);
        AddLoadingBar(panel);
        AddHealthBar(panel);
    }

    static void AddBar(SceneObject panel, float y, string color, UIImage.FillDirection direction)
    {
        var frame = panel.Ui("Bar " + direction, -150, y, 600, 66).Picture("art/ui/bar-frame");
        Fill(frame.UiFill("Fill", 9), "bar-fill-" + color, direction);
    }

    static void AddHeart(SceneObject panel, float x, UIImage.FillDirection direction)
    {
        var heart = panel.Ui("Heart " + direction, x, 85, 130, 130).Picture("art/ui/icon-heart-empty");
        Fill(heart.UiFill("Fill"), "icon-heart", direction);
    }

    static void AddLoadingBar(SceneObject panel)
    {
        var bar = panel.Ui("Loading", 0, -50, 900, 66).Picture("art/ui/bar-frame");
        bar.UiFill("Fill", 9).Picture("art/ui/bar-fill-lemon");
        var window = bar.UiFill("Window", 12);
        // Clips the stripes to a rounded window inset by 12, which is 3 units further in than the
        // yellow fill, so a rim of the fill stays visible around them.
        window.Add(new Mask { CornerRadius = 21 });
        window.UiFill("Stripes").Picture("art/ui/bar-stripes").Add(new TextureTiling { speed = -0.12f });
    }

    static void AddHealthBar(SceneObject panel)
    {
        var foe = panel.Ui("Foe", -380, -175, 150, 150).Picture("art/hub/avatars/avatar-11-octopus");
        var life = panel.Ui("Life", -20, -175, 500, 66).Picture("art/ui/bar-frame");
        // The shadow is created before the health part, so that the health is drawn in front of
        // it.
        var shadow = Part(life, "Shadow", "lemon");
        var health = Part(life, "Health", "strawberry");
        var bar = life.Add(new SpriteBar { fillbar = health, shrinkBar = shadow });
        var remaining = 1f;
        panel.Sample("Hit", 355, -175, () =>
        {
            // The captured value lasts between taps: 1, 0.75, 0.5, 0.25, 0, and the next tap finds
            // it below 0.1 and refills to 1.
            remaining = remaining < 0.1f ? 1 : remaining - 0.25f;
            bar.UpdateBar(remaining);
            foe.Shake(0.3f, 14);
        }, "strawberry", 200);
        bar.UpdateBar(remaining);
    }

    static void Fill(SceneObject part, string sprite, UIImage.FillDirection direction)
    {
        var image = part.Add(new UIImage { sprite = Assets.Sprite("art/ui/" + sprite), fillDirection = direction, TakesPointers = false });
        // One way takes 2.5 seconds, so a bar is empty again after 5.
        Tweening.Value(0, 1, 2.5f, progress => image.fillAmount = progress, part).PingPong();
    }

    static SceneObject Part(SceneObject frame, string name, string color)
    {
        var part = frame.UiFill(name, 9).Picture("art/ui/bar-fill-" + color);
        // With the pivot on the left edge, a change of width or horizontal scale leaves the left
        // end in place. The offsets follow the pivot and restate the inset of 9.
        part.Rect.Pivot = new Vector2(0, 0.5f);
        part.Rect.OffsetMin = new Vector2(9);
        part.Rect.OffsetMax = new Vector2(-9);
        return part;
    }
}
