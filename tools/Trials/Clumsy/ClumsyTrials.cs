using PimbrelMain;

/// <summary>Taps at random for a number of minutes (the case), and reports whenever that leaves the hub in a wrong state.</summary>
sealed class ClumsyTrials : IGame
{
    const float SettlingSeconds = 4;
    const int TapsBetweenChecks = 25, MaxTapsInGame = 400;

    public string Name => "clumsy";
    public IReadOnlyList<string> Cases { get; } = ["20", "5", "60"];

    public void Play(Trial trial)
    {
        var host = trial.Open(new GameSetup(static () =>
        {
            Simulator.Simulation.Setup.Register();
            Prefs.SetInt("tut_step_x", 9);
            Prefs.SetInt("completed_tutorial_buygame_0", 1);
            Prefs.SetInt("completed_tutorial_dailygift_0", 1);
            Prefs.SetInt("checkUnlockAllMinigames", 1);
            Prefs.SetInt(PrefKeys.Tickets, 30);
        }, Simulator.Simulation.Setup.FirstScene));
        host.RunUntil(static () => HomeUI.Instance is { IsLive: true }, 30);

        var hands = new ClumsyHands(trial, host);
        var visits = 0;
        var tapsInGame = 0;
        var faults = 0;
        for (var taps = 1; Time.RealNow < 60 * int.Parse(trial.Case); taps++)
        {
            tapsInGame = HubPlayer.IsInGame ? tapsInGame + 1 : 0;
            if (tapsInGame == 1) visits++;
            hands.DoRandomAction();
            if (tapsInGame > MaxTapsInGame) Report("there is no exit from " + HomeUI.Instance!.currentGameObject);
            if (taps % TapsBetweenChecks != 0) continue;
            host.Run(SettlingSeconds);
            if (HubCheck.FindFault() is { } fault) Report(fault);
        }
        trial.Measure("visits", visits);
        trial.Measure("faults", faults);

        void Report(string fault)
        {
            faults++;
            var actions = string.Join(", ", hands.RecentActions);
            Console.Error.WriteLine($"try {trial.Number}, {Time.RealNow:0} s: {fault}; last actions: {actions}");
            if (HubPlayer.IsInGame) Pimbrel.GameManager.Instance!.exit();
        }
    }
}
