namespace Fishing;

/// <summary>Layout of the start panel: the game's name, the best score, and a tapping hand.</summary>
static class StartPanel
{
    public static UIStart Build(SceneObject panels, SceneObject taps, UITutorial tutorial)
    {
        var panel = panels.UiFill("Start");
        panel.Ui("Name", 0, 690, 760, 180).Picture("art/ui/ribbon-strawberry")
            .Ui("Text", 0, 16, 460, 100).TextByKey("game_fishing", 64, Color.White, outline: 9);
        var best = panel.Ui("Best", 0, 560, 700, 80).Text("", 56, Color.White, outline: 8).Get<Label>();
        var hint = panel.Ui("Hint", 0, -180, 900, 120).TextByKey("jump_start", 76, Color.White, outline: 10);
        hint.ScaleTo(1.07f, 0.7f).PingPong();
        panel.Ui("Hand", 60, -400, 180, 196).Figure("art/ui/hand", "Click2");
        panel.ActiveSelf = false;
        return panel.Add(new UIStart { touchDetech = taps, bestScore = best, tutorial = tutorial });
    }
}
