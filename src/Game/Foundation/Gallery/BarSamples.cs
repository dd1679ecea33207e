/// <summary>Bars that fill from any side, run, and creep.</summary>
static class BarSamples
{
    static readonly (string Colour, UIImage.FillDirection Way)[] bars =
        [("leaf", UIImage.FillDirection.Right), ("sky", UIImage.FillDirection.Left)];

    public static void Build(SceneObject list)
    {
        var panel = list.Section("Bars", 560);
        for (var i = 0; i < bars.Length; i++)
        {
            var (colour, way) = bars[i];
            var frame = panel.Ui("Bar " + way, -150, 130 - 90 * i, 600, 66).Picture("art/ui/bar-frame");
            Fill(frame.UiFill("Fill", 9), "bar-fill-" + colour, way);
        }
        foreach (var (x, way) in new[] { (245f, UIImage.FillDirection.Up), (385f, UIImage.FillDirection.Down) })
        {
            var heart = panel.Ui("Heart " + way, x, 85, 130, 130).Picture("art/ui/icon-heart-empty");
            Fill(heart.UiFill("Fill"), "icon-heart", way);
        }

        var road = panel.Ui("Loading", 0, -60, 900, 70);
        road.Add<Mask>(m => m.CornerRadius = 35);
        road.UiFill("Stripes").Picture("art/hub/backgrounds/tab-games").Add<TextureTiling>();

        var life = panel.Ui("Life", -150, -175, 600, 66).Picture("art/ui/bar-frame");
        var (shadow, health) = (Part(life, "Shadow", "lemon"), Part(life, "Health", "strawberry"));
        var bar = life.Add<SpriteBar>(b => (b.fillbar, b.shrinkBar) = (health, shadow));
        var left = 1f;
        panel.Sample("Hit", 320, -175, () =>
        {
            left = left <= 0.2f ? 1 : left - 0.2f;
            bar.UpdateBar(left);
        }, "strawberry", 220);
    }

    static void Fill(SceneObject part, string picture, UIImage.FillDirection way)
    {
        var image = part.Add<UIImage>(i => (i.sprite, i.fillDirection, i.TakesPointers) = (Assets.Sprite("art/ui/" + picture), way, false));
        Tweening.Value(0, 1, 2.5f, share => image.fillAmount = share, part).Ease(Ease.InOutSine).Loops(-1, LoopKind.Yoyo);
    }

    static SceneObject Part(SceneObject frame, string name, string colour)
    {
        var part = frame.UiFill(name, 9).Picture("art/ui/bar-fill-" + colour);
        part.Rect!.Pivot = new Vector2(0, 0.5f);
        part.Rect.OffsetMin = new Vector2(9);
        part.Rect.OffsetMax = new Vector2(-9);
        return part;
    }
}
