namespace PimbrelJump;

/// <summary>Layout of the start screen: the game's name and the best score. A tap anywhere starts the run.</summary>
static class StartLayout
{
    public static (UIStartGame Screen, Label BestScore, SceneObject Crown) Build(SceneObject layer, SceneObject runButtons)
    {
        var screen = layer.UiFill("Start");
        var button = screen.TapArea("StartButton", ScreenPieces.FullWindow).OnTap(null).Get<Button>();
        button.PressedScale = 1;

        screen.Ui("Name", 0, 610, 760, 180).Picture("art/ui/ribbon-strawberry")
            .Ui("Text", 0, 16, 460, 100).TextByKey("game_jump", 64, Color.White, outline: 9);
        var best = screen.Ui("Best", 0, 400, 420, 240);
        var crown = best.Ui("Crown", 0, 60, 150, 130).Picture("art/jump/crown");
        var number = best.Ui("Value", 0, -60, 400, 120).Text("", 104, Color.White, outline: 12).Get<Label>();

        var hint = screen.Ui("Hint", 0, 120, 900, 120).TextByKey("jump_start", 76, Color.White, outline: 10);
        hint.ScaleTo(1.07f, 0.7f).PingPong();
        screen.Ui("Hand", 190, -470, 180, 196).Figure("art/ui/hand", "Click2");

        var start = screen.Add(new UIStartGame { startGameButton = button, showHightScore = best, runButtons = runButtons });
        return (start, number, crown);
    }
}
