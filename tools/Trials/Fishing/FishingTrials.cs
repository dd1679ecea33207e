using Fishing;

/// <summary>One round of the fishing game, plain or with a booster.</summary>
sealed class FishingTrials : IGame
{
    const float LongestRound = 180, PowerSecondsLeft = 32, ClockSecondsLeft = 5;
    const string SceneName = "Trial", Power = "power", Clock = "time";

    static readonly GameSetup setup = new(static () =>
    {
        PimbrelGame.Setup.Register();
        Prefs.SetBool(PrefKeys.FishingTutorial, true);
        Scenes.Register(SceneName, static () => Templates.Create("MiniGame/MiniGame3"));
    }, SceneName);

    public string Name => "fishing";
    public IReadOnlyList<string> Cases { get; } = ["round", Power, Clock];

    public void Play(Trial trial)
    {
        var host = trial.Open(setup);
        host.Run(1);
        host.Tap(Vector2.Zero);
        var game = Fishing.GameManager.Instance!;
        var angler = new Angler(trial, host);
        while (game.gameState == GameState.Fishing)
        {
            UseBooster(game, trial.Case);
            angler.Step();
        }
        var swordsman = new Swordsman(trial, host);
        var end = game.uiController.uiSlash.uiEnd;
        while (!end.Owner.IsActive && Time.Now < LongestRound) swordsman.Step();

        trial.Measure("score", end.curScore);
        trial.Measure("hammers", end.reciveHeart);
        trial.Measure("seconds", (float)Time.Now);
        trial.Measure("caught", swordsman.Thrown.Count);
        trial.AddRate("sliced", swordsman.Sliced, Math.Max(1, swordsman.Thrown.Count(static name => name.StartsWith("fish"))));
        trial.Measure("best combo", swordsman.BestCombo);
        trial.Measure("hits", swordsman.Hits);
        trial.Measure("mines", angler.MinesHit);
        trial.AddRate("gift", swordsman.Hits > 0);
        foreach (var kind in FishingTable.FishKinds)
            trial.AddRate(kind.Picture["fish-".Length..], swordsman.Thrown.Exists(name => name == kind.Picture));
        trial.FilmEnding();
    }

    /// <summary>Uses a booster once its moment has come.</summary>
    static void UseBooster(Fishing.GameManager game, string booster)
    {
        var hud = game.uiController.uiFishing;
        var items = game.minigame.items;
        if (booster == Power && hud.timer < PowerSecondsLeft && items[0].quantity > 0) hud.OnBoosterPowerClick();
        if (booster == Clock && hud.timer < ClockSecondsLeft && items[1].quantity > 0) hud.OnBoosterTimeClick();
    }
}
