namespace PimbrelJump;

/// <summary>Layout of the tutorial: a dimmed game, a tapping hand and a hint. A tap anywhere below the top bar makes the hero hop.</summary>
static class TutorialScreen
{
    const int Order = 6;

    // Leaves the pause button uncovered.
    static readonly Border aroundTaps = ScreenPieces.WholeWindow with { Top = 170 };

    public static void Build(SceneObject parent) => SceneObject.Build("Tutorial", parent, guide =>
    {
        guide.MakeRect().SizeDelta = Canvas.Size;
        guide.Add<Canvas>(c => c.Order = Order);
        var ground = guide.UiFill("Ground").With(g => g.Add<Image>(i => (i.Tint, i.TakesPointers) = (Color.Hex("#3B214048"), false)));
        ground.Ui("Hint", 0, 160, 900, 130).Words("jump_hint", 84, Color.White, outline: 11);
        var hand = guide.Ui("Hand", 190, -470, 180, 196).Figure("art/ui/hand", "Click2");
        var button = guide.TapArea("JumpButton", aroundTaps).OnTap(null).Get<Button>()!;
        guide.Add<TutorialJumping>(t => (t.backTutorial, t.HandClick, t.btnJumping) = (ground, hand, button));
    });
}
