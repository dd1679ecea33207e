using Simulator;

/// <summary>Simulates a player's days as sittings, in which the game is sometimes killed and started again.</summary>
sealed class Life
{
    const float MinutesOfSitting = 10;

    /// <summary>One player in this many spends money.</summary>
    const int PlayersToCustomer = 3;

    /// <summary>Script for the simulator: ads close by themselves, as soon as they have paid.</summary>
    const string Phone = """{ "ads": { "rules": [{ "closeMs": 3100 }] } }""";

    static readonly DateTimeOffset birth = new(2026, 3, 2, 8, 0, 0, TimeSpan.Zero);
    static readonly TimeSpan[] sittings = [TimeSpan.Zero, TimeSpan.FromHours(11)];

    readonly Trial trial;
    readonly string folder;
    readonly Mishap mishap;
    readonly Books books = new();
    readonly Diary diary;
    int sitting;

    public Life(Trial trial, string folder)
    {
        (this.trial, this.folder) = (trial, folder);
        (mishap, diary) = (new(trial.Chance), new(trial.Player.Name));
        File.WriteAllText(Path.Combine(folder, "simulator.json"), Phone);
    }

    public void Live(int days)
    {
        for (var day = 0; day < days; day++)
        {
            foreach (var time in sittings) Sit(birth.AddDays(day) + time);
            diary.EndDay();
            trial.Keep(folder, $"day-{day + 1}");
        }
        diary.Report(trial);
        trial.Measure("kills", books.Checks);
        trial.Share("books in order after a kill", books.Checks - books.Faults, books.Checks);
    }

    void Sit(DateTimeOffset start)
    {
        sitting++;
        var (begin, isKilled) = (diary.Minutes, false);
        while (diary.Minutes < begin + MinutesOfSitting) isKilled = !PlayOn(start.AddMinutes(diary.Minutes - begin), begin + MinutesOfSitting, isKilled);
    }

    /// <summary>Starts the game and plays until the sitting ends; returns false if the game was killed before that.</summary>
    bool PlayOn(DateTimeOffset start, float end, bool isAfterKill)
    {
        using var host = trial.GoOn(Simulation.Setup, folder, start);
        host.RunUntil(static () => PimbrelMain.HomeUI.Instance.OrNull() is { IsLive: true }, 30);
        host.Run(3);
        if (isAfterKill) books.Check(Diary.Owned);
        diary.Look();
        var finger = new Finger(host);
        var viewer = new Viewer(finger, mishap);
        var (games, hub) = (new GamePlayer(trial, finger, diary, viewer, mishap), new HubPlayer(finger, diary, viewer, mishap));
        var customer = !isAfterKill && trial.Number % PlayersToCustomer == 0 ? new Customer(finger, mishap, books) : null;
        host.Stepped = mishap.Step;
        try
        {
            while (diary.Minutes < end)
            {
                if (HubPlayer.IsInGame) games.Play();
                else if (!hub.DoNext())
                {
                    customer?.Shop(sitting);
                    customer = null;
                    hub.StartGame();
                }
                diary.Look();
            }
            host.Close();
            return true;
        }
        catch (Mishap.Killed)
        {
            books.Close(Diary.Owned);
            return false;
        }
        finally
        {
            diary.End();
        }
    }
}
