namespace Foundation;

/// <summary>Bars that fill from any side, a loading bar with moving stripes, and a health bar.</summary>
static class BarSamples
{
    static readonly (string Color, UIImage.FillDirection Direction)[] bars =
        [("leaf", UIImage.FillDirection.Right), ("sky", UIImage.FillDirection.Left)];

    public static void Build(SceneObject list)
    {
        var panel = list.Section("Bars", 560);
        for (var i = 0; i < bars.Length; i++)
        {
            var (color, direction) = bars[i];
            var frame = panel.Ui("Bar " + direction, -150, 130 - 90 * i, 600, 66).Picture("art/ui/bar-frame");
            Fill(frame.UiFill("Fill", 9), "bar-fill-" + color, direction);
        }
        foreach (var (x, direction) in new[] { (245f, UIImage.FillDirection.Up), (385f, UIImage.FillDirection.Down) })
        {
            var heart = panel.Ui("Heart " + direction, x, 85, 130, 130).Picture("art/ui/icon-heart-empty");
            Fill(heart.UiFill("Fill"), "icon-heart", direction);
        }

        var loading = panel.Ui("Loading", 0, -50, 900, 66).Picture("art/ui/bar-frame");
        loading.UiFill("Fill", 9).Picture("art/ui/bar-fill-lemon");
        var window = loading.UiFill("Window", 12);
        window.Add(new Mask { CornerRadius = 21 });
        window.UiFill("Stripes").Picture("art/ui/bar-stripes").Add(new TextureTiling { speed = -0.12f });

        var foe = panel.Ui("Foe", -380, -175, 150, 150).Picture("art/hub/avatars/avatar-11-octopus");
        var life = panel.Ui("Life", -20, -175, 500, 66).Picture("art/ui/bar-frame");
        var shadow = Part(life, "Shadow", "lemon");
        var health = Part(life, "Health", "strawberry");
        var bar = life.Add(new SpriteBar { fillbar = health, shrinkBar = shadow });
        var remaining = 1f;
        panel.Sample("Hit", 355, -175, () =>
        {
            remaining = remaining < 0.1f ? 1 : remaining - 0.25f;
            bar.UpdateBar(remaining);
            foe.Shake(0.3f, 14);
        }, "strawberry", 200);
        bar.UpdateBar(remaining);
    }

    static void Fill(SceneObject part, string sprite, UIImage.FillDirection direction)
    {
        var image = part.Add(new UIImage { sprite = Assets.Sprite("art/ui/" + sprite), fillDirection = direction, TakesPointers = false });
        Tweening.Value(0, 1, 2.5f, progress => image.fillAmount = progress, part).PingPong();
    }

    static SceneObject Part(SceneObject frame, string name, string color)
    {
        var part = frame.UiFill(name, 9).Picture("art/ui/bar-fill-" + color);
        part.Rect.Pivot = new Vector2(0, 0.5f);
        part.Rect.OffsetMin = new Vector2(9);
        part.Rect.OffsetMax = new Vector2(-9);
        return part;
    }
}
