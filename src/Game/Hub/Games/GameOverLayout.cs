using Ads;

namespace Hub;

/// <summary>Layout of the result screen of a lost puzzle; hidden until the level ends.</summary>
public static class GameOverLayout
{
    public static GameOverUI Build(SceneObject parent)
    {
        var popup = parent.UiFill("GameOver");
        popup.ActiveSelf = false;
        var window = popup.Window("games_over", 880, 1090, null, "popup-4", "ribbon-strawberry").DelayTaps();
        popup.AddEndScreenAds(window);
        window.Ui("Glow", 0, 170, 620, 620).Picture("art/ui/fx-glow");
        var hero = window.Ui("Hero", 0, 170, 380, 397).Hero("sad");

        var score = window.Ui("Score", 0, -130, 700, 210);
        var number = score.Ui("Number", 0, 40, 600, 130).Text("", 116, Palette.Cream, outline: 12);
        var best = score.Ui("Best", 0, -66, 600, 64).Text("", 46);
        var newBest = window.Ui("NewBest", 0, -130, 700, 210);
        newBest.Ui("Crown", 0, 472, 150, 150).Picture("art/ui/icon-crown");
        var newNumber = newBest.Ui("Number", 0, 26, 600, 130).Text("", 116, Palette.Lemon, outline: 12);
        newBest.Ui("Words", 0, -74, 600, 64).TextByKey("games_new_best", 50);
        var noScore = window.Ui("OneMoreTry", 0, -110, 700, 110).TextByKey("jump_revive", 68);
        var progress = noScore.Ui("Reached", 0, -104, 250, 96).Picture("art/ui/counter").UiFill("Text", new Border(18, 8, 18, 4))
            .Text("", 56, Palette.Lemon);
        score.ActiveSelf = false;
        newBest.ActiveSelf = false;

        var home = window.HomeButton(-265, -385);
        var replay = window.TextButton("Again", 110, -385, 500, 150, "leaf", "games_again", "icon-replay");
        popup.Add<FrameAdHider>();
        return popup.Add(new GameOverUI
        {
            Score = score,
            scoretxt = number.Get<Label>(),
            highScoretxt = best.Get<Label>(),
            HighScore = newBest,
            newHighScoretxt = newNumber.Get<Label>(),
            noScore = noScore,
            progress = progress.Get<Label>(),
            confetti = popup.ConfettiWithCannons(),
            hero = hero.Get<RigRenderer>(),
            HomeBtn = home.Get<Button>().UseForBackKey(),
            replayBtn = replay.Get<Button>(),
        });
    }
}
