using PimbrelMain;

/// <summary>Taps at random for a number of minutes (the case), and reports whenever that leaves the hub in a wrong state.</summary>
sealed class ClumsyTrials : IGame
{
    const float Settling = 4;
    const int TapsBetweenLooks = 25, LongestVisit = 400;

    public string Name => "clumsy";
    public IReadOnlyList<string> Cases { get; } = ["20", "5", "60"];

    public void Play(Trial trial)
    {
        var host = trial.Open(new GameSetup(static () =>
        {
            Simulator.Simulation.Setup.Register();
            (string, int)[] grown = [("tut_step_x", 9), ("completed_tutorial_buygame_0", 1), ("completed_tutorial_dailygift_0", 1), ("checkUnlockAllMinigames", 1), ("teckit", 30)];
            foreach (var (key, value) in grown) Prefs.SetInt(key, value);
        }, Simulator.Simulation.Setup.FirstScene));
        host.RunUntil(static () => HomeUI.Instance.OrNull() is { IsLive: true }, 30);

        var hands = new ClumsyHands(trial, host);
        var (visits, inGame, faults) = (0, 0, 0);
        for (var taps = 1; Time.RealNow < 60 * int.Parse(trial.Case); taps++)
        {
            if (!HubPlayer.IsInGame) inGame = 0;
            else if (inGame++ == 0) visits++;
            hands.DoAnything();
            if (inGame > LongestVisit) Tell("there is no way out of " + HomeUI.Instance!.currentGameObject);
            if (taps % TapsBetweenLooks != 0) continue;
            host.Run(Settling);
            if (HubOrder.Fault() is { } fault) Tell(fault);
        }
        trial.Measure("visits", visits);
        trial.Measure("faults", faults);

        void Tell(string fault)
        {
            faults++;
            Console.Error.WriteLine($"{trial.Number}, {Time.RealNow:0} s: {fault}, after {string.Join(", ", hands.Last)}");
            if (HubPlayer.IsInGame) Pimbrel.GameManager.Instance!.exit();
        }
    }
}
