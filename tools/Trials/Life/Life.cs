using Simulator;

/// <summary>Simulates a player's days. Each has two sessions, during which the game is sometimes killed and started again.</summary>
sealed class Life
{
    const float SessionMinutes = 10;

    /// <summary>One player in this many spends money.</summary>
    const int PlayersPerCustomer = 3;

    /// <summary>Script for the simulator: ads close by themselves, once the reward is earned.</summary>
    const string PhoneScript = """{ "ads": { "rules": [{ "closeMs": 3100 }] } }""";

    static readonly DateTimeOffset firstMorning = new(2026, 3, 2, 8, 0, 0, TimeSpan.Zero);
    static readonly TimeSpan[] sessionTimes = [TimeSpan.Zero, TimeSpan.FromHours(11)];

    readonly Trial trial;
    readonly string folder;
    readonly GameKiller killer;
    readonly KillCheck killCheck = new();
    readonly Diary diary;
    int session;

    public Life(Trial trial, string folder)
    {
        this.trial = trial;
        this.folder = folder;
        killer = new(trial.Random);
        diary = new(trial.Player.Name);
        File.WriteAllText(Path.Combine(folder, "simulator.json"), PhoneScript);
    }

    public void Play(int days)
    {
        for (var day = 0; day < days; day++)
        {
            foreach (var time in sessionTimes) PlaySession(firstMorning.AddDays(day) + time);
            diary.EndDay();
            trial.Keep(folder, $"day-{day + 1}");
        }
        diary.Report(trial);
        trial.Measure("kills", killCheck.Checks);
        trial.AddRate("balances correct after a kill", killCheck.Checks - killCheck.Faults, killCheck.Checks);
    }

    void PlaySession(DateTimeOffset start)
    {
        session++;
        var begin = diary.Minutes;
        var isKilled = false;
        while (diary.Minutes < begin + SessionMinutes)
            isKilled = !StartAndPlay(start.AddMinutes(diary.Minutes - begin), begin + SessionMinutes, isKilled);
    }

    /// <summary>Starts the game and plays until the session ends; returns false if the game was killed before that.</summary>
    bool StartAndPlay(DateTimeOffset start, float end, bool isAfterKill)
    {
        using var host = trial.Reopen(Simulation.Setup, folder, start);
        host.RunUntil(static () => PimbrelMain.HomeUI.Instance is { IsLive: true }, 30);
        host.Run(3);
        if (isAfterKill) killCheck.Check(Diary.Owned);
        diary.RecordChanges();
        var finger = new Finger(host);
        var viewer = new Viewer(finger, killer);
        var games = new GamePlayer(trial, finger, diary, viewer, killer);
        var hub = new HubPlayer(finger, diary, viewer, killer);
        var customer = !isAfterKill && trial.Number % PlayersPerCustomer == 0 ? new Customer(finger, killer, killCheck) : null;
        host.Stepped = killer.Step;
        try
        {
            while (diary.Minutes < end)
            {
                if (HubPlayer.IsInGame)
                {
                    games.Play();
                }
                else if (!hub.DoNext())
                {
                    customer?.Shop(session);
                    customer = null;
                    hub.StartGame();
                }
                diary.RecordChanges();
            }
            host.Close();
            return true;
        }
        catch (GameKiller.Killed)
        {
            killCheck.RecordExpected(Diary.Owned);
            return false;
        }
        finally
        {
            diary.End();
        }
    }
}
