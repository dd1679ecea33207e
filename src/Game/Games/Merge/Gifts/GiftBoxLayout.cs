/// <summary>Layout of a gift box that a tap opens.</summary>
static class GiftBoxLayout
{
    public static GiftBox Build(SceneObject root)
    {
        root.UiFill("Backdrop").Add<Image>(static i => i.Tint = Palette.Backdrop);
        var dust = root.Ui("Dust", 0, -210).Add<Particles>(static p =>
        {
            p.Sprites = [Assets.Sprite("art/merge/burst-puff")];
            (p.Burst, p.StartSpeed, p.StartSize, p.Life, p.Area) = (12, (50, 200), (60, 120), (0.3f, 0.55f), new Vector2(440, 0));
        });
        var figure = root.Ui("Box", 0, 0, 480, 480).Figure("art/ui/gift");
        var confetti = root.Ui("Confetti").Add<Particles>(static p =>
        {
            p.Sprites = ScreenPieces.ConfettiBits;
            (p.Burst, p.StartSpeed, p.StartSize, p.Life) = (30, (500, 1100), (26, 50), (0.8f, 1.4f));
            (p.Spread, p.Gravity, p.Spin) = (80, new Vector2(0, -1400), (-300, 300));
        });
        var gift = root.Add<GiftBox>(b =>
        {
            (b.giftBoxSkeleton, b.showIn, b.idle, b.open) = (figure.Get<RigRenderer>()!, "Drop", "Idle_5", "Open");
            (b.playfx, b.openFx, b.boxJump, b.smokeFx) = ("lid", confetti, "ground", dust);
        });
        root.TapArea("Open").OnTap(gift.OnStartOpening);
        return gift;
    }
}
