using PimbrelJump;
using Climb = PimbrelJump.GameManager;

/// <summary>One run of the jump game, or of its moon or stealth challenge.</summary>
sealed class JumpTrials : IGame
{
    const float LongestRun = 600;
    const string SceneName = "Trial";

    static readonly GameSetup setup = new(static () =>
    {
        PimbrelGame.Setup.Register();
        Prefs.SetBool(PrefKeys.JumpTutorial, false);
        Scenes.Register(SceneName, static () => Templates.Create("MiniGame/MiniGame2"));
    }, SceneName);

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

        var hopper = new Hopper(trial);
        var landings = 0;
        var perfect = 0;
        var seconds = 0f;
        var lastSlice = game.oldCarpet;
        for (; !game.gameOver && !game.winChallenge && seconds < LongestRun; seconds += Trial.FrameSeconds)
        {
            hopper.Watch(Trial.FrameSeconds);
            host.Step();
            if (game.oldCarpet == lastSlice) continue;
            lastSlice = game.oldCarpet;
            landings++;
            if (game.listCarpetPerfect.Count > 0) perfect++;
        }

        trial.Measure("score", ScoreController.Instance!.score);
        trial.Measure("seconds", seconds);
        trial.Measure("landings", landings);
        trial.Measure("hammers", ScoreController.Instance.countBonusHander);
        trial.AddRate("perfect", perfect, landings);
        trial.AddRate("unfair ends", game.gameOver && hopper.SeemedToLand);
        if (game.mapChallenge) trial.AddRate("won", game.winChallenge);
    }
}
