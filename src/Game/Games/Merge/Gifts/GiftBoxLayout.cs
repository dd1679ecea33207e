namespace Merge;

/// <summary>Layout of a gift box that a tap opens.</summary>
static class GiftBoxLayout
{
    public static GiftBox Build(SceneObject root)
    {
        root.UiFill("Backdrop").Add(new Image { Tint = Palette.Backdrop });
        var dust = root.Ui("Dust", 0, -210).Add(new Particles
        {
            Sprites = [Assets.Sprite("art/merge/burst-puff")],
            Burst = 12,
            StartSpeed = (50, 200),
            StartSize = (60, 120),
            Life = (0.3f, 0.55f),
            Area = new Vector2(440, 0),
        });
        var figure = root.Ui("Box", 0, 0, 480, 480).Figure("art/ui/gift");
        var confetti = root.Ui("Confetti").Add(new Particles
        {
            Sprites = ScreenPieces.ConfettiBits,
            Burst = 30,
            StartSpeed = (500, 1100),
            StartSize = (26, 50),
            Life = (0.8f, 1.4f),
            Spread = 80,
            Gravity = new Vector2(0, -1400),
            Spin = (-300, 300),
        });
        var gift = root.Add(new GiftBox
        {
            giftBoxSkeleton = figure.Get<RigRenderer>(),
            showIn = "Drop",
            idle = "Idle_5",
            open = "Open",
            playfx = "lid",
            openFx = confetti,
            boxJump = "ground",
            smokeFx = dust,
        });
        root.TapArea("Open").OnTap(gift.OnStartOpening);
        return gift;
    }
}
