using PimbrelJump;
using Climb = PimbrelJump.GameManager;
using Hero = PimbrelJump.PimbrelMain;

/// <summary>One life in the jump game; the moon and stealth are its challenges.</summary>
sealed class JumpTrials : IGame
{
    const float LongestLife = 600, Frame = 1 / 60f;
    const string Opening = "Trial";

    static readonly GameSetup setup = new(static () =>
    {
        PimbrelGame.Setup.Register();
        Prefs.SetInt("HasTutorial", 0);
        Scenes.Register(Opening, static () => Templates.Create("MiniGame/MiniGame2"));
    }, Opening);

    public string Name => "jump";
    public IReadOnlyList<string> Cases { get; } = ["climb", nameof(ChallengeMap.Moon), nameof(ChallengeMap.Stealth)];

    public void Play(Trial trial)
    {
        var host = trial.Open(setup);
        host.Step();
        var game = Climb.Instance!;
        if (Enum.TryParse<ChallengeMap>(trial.Case, out var map))
        {
            game.currentChallengeMap = map;
            CanvasManager.instance!.canvasChallenge.ClickPlayChallenge();
        }
        game.startBtn.startGameButton.Clicked!();

        var (slices, landings, perfect, seconds, tap) = (SpawnCarpet.Instance!.listCarpet, 0, 0, 0f, 0f);
        var (seen, number, stand) = ((PimbrelCarpet?)null, -1, game.oldCarpet);
        for (; !game.gameOver && !game.winChallenge && seconds < LongestLife; seconds += Frame)
        {
            if (slices.Count > 0 && slices[^1].number != number)
            {
                (seen, number) = (slices[^1], slices[^1].number);
                tap = HopTiming.BestTap(seen, trial.Player) + trial.MissedSeconds();
            }
            if (seen is { islife: true, isUpperFadeCarpet: false, pauseMove: { } slide } && slide.Elapsed >= tap) Hero.Instance!.ClickToJump();
            host.Step();
            if (game.oldCarpet == stand) continue;
            stand = game.oldCarpet;
            landings++;
            if (game.listCarpetPerfect.Count > 0) perfect++;
        }
        trial.Measure("score", ScoreController.Instance!.score);
        trial.Measure("seconds", seconds);
        trial.Measure("landings", landings);
        trial.Share("perfect", perfect, landings);
        trial.Share("unfair ends", game.gameOver && HopTiming.CameDownOnTop(seen!, Hero.Instance!));
        if (game.mapChallenge) trial.Share("won", game.winChallenge);
    }
}
