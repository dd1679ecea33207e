/// <summary>One player's days: sittings at the game, of which some end with a killed program.</summary>
sealed class Life
{
    const float MinutesOfSitting = 10;
    const int SittingsToKill = 4;

    static readonly DateTimeOffset birth = new(2026, 3, 2, 8, 0, 0, TimeSpan.Zero);
    static readonly TimeSpan[] sittings = [TimeSpan.Zero, TimeSpan.FromHours(11)];

    readonly Trial trial;
    readonly string folder;

    public Life(Trial trial, string folder)
    {
        (this.trial, this.folder) = (trial, folder);
        File.WriteAllText(Path.Combine(folder, "simulator.json"), """{ "ads": { "rules": [{ "load": "NoFill" }] } }""");
    }

    public Diary Diary { get; } = new();

    public void Live(int days)
    {
        for (var day = 0; day < days; day++)
        {
            foreach (var sitting in sittings) Sit(birth.AddDays(day) + sitting);
            Diary.EndDay();
        }
    }

    void Sit(DateTimeOffset start)
    {
        using var host = trial.GoOn(new GameSetup(static () =>
        {
            Simulator.Simulation.Setup.Register();
            Log.OnlyErrors = true;
        }, Simulator.Simulation.Setup.FirstScene), folder, start);
        host.RunUntil(static () => PimbrelMain.HomeUI.Instance.OrNull() is { IsLive: true }, 30);
        host.Run(2);
        Log.OnlyErrors = true;
        Diary.BeginSitting();
        var finger = new Finger(host);
        var (games, hub) = (new GamePlayer(trial, finger, Diary), new HubPlayer(finger, Diary));
        while (Diary.MinutesOfSitting < MinutesOfSitting)
        {
            if (HubPlayer.IsInGame) games.Play();
            else if (!hub.DoNext()) hub.StartGame();
            Diary.Look();
        }
        Diary.EndSitting();
        // Every few sittings the program is killed in the hub in place of being closed.
        if (Diary.Sittings % SittingsToKill == 0) return;
        host.Close();
    }
}
