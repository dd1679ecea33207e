namespace PimbrelJump;

/// <summary>
/// Layout of the tutorial: a dimmed game, a tapping hand and a hint. A tap anywhere below the top bar makes the hero hop.
/// </summary>
static class TutorialLayout
{
    const int Order = 6;

    // Leaves the pause button uncovered.
    static readonly Border tapBorder = ScreenPieces.FullWindow with { Top = 170 };

    public static void Build(SceneObject parent) => SceneObject.Build("Tutorial", parent, tutorial =>
    {
        tutorial.MakeRect().SizeDelta = Canvas.Size;
        tutorial.Add(new Canvas { Order = Order });
        var background = tutorial.UiFill("Background").With(g => g.Add(new Image { Tint = Color.Hex("#3B214048"), TakesPointers = false }));
        background.Ui("Hint", 0, 160, 900, 130).TextByKey("jump_hint", 84, Color.White, outline: 11);
        var hand = tutorial.Ui("Hand", 190, -470, 180, 196).Figure("art/ui/hand", "Click2");
        var button = tutorial.TapArea("JumpButton", tapBorder).OnTap(null).Get<Button>();
        tutorial.Add(new TutorialJumping { backTutorial = background, HandClick = hand, btnJumping = button });
    });
}
