using Hub;

/// <summary>Records when the player first got each item, in minutes of play, and what they owned at the end of each day.</summary>
sealed class Diary(string player)
{
    readonly Dictionary<string, (int Day, float Minute)> firstOwned = [];
    readonly List<int> newItemsPerDay = [];
    readonly Dictionary<EGameGet, (float Minutes, int Hammers)> today = [];
    Balance balance, earned, spent;
    float previousMinutes;
    int day = 1, previousItems;

    /// <summary>Minutes of play so far, in all sessions.</summary>
    public float Minutes => previousMinutes + (float)Time.RealNow / 60;

    public int GamesPlayedToday => today.Count;

    /// <summary>Everything that the player owns in the hub: built tasks, finished chapters, games and wardrobe items.</summary>
    public static IEnumerable<string> Owned
    {
        get
        {
            var chapters = Pimbrel.GameManager.Instance!.followChapter.listChapter.chapter;
            for (var i = 0; i < chapters.Count; i++)
            {
                var tasks = chapters[i].dataChapter;
                foreach (var task in tasks.listTasks.SelectMany(static group => group.tasks).Where(static task => task.isUnlocked))
                    yield return "task " + task.taskName;
                if (tasks.BuiltCount == tasks.TaskCount) yield return $"chapter {i + 1}";
            }
            foreach (var row in GameTable.Rows.Where(static row => MinigamesUI.IsPlayable(row.game))) yield return $"game {row.game}";
            var wardrobe = PimbrelMain.UIManager.Instance!.ShopSkin;
            foreach (var item in wardrobe.listSkin.Concat(wardrobe.listCarpetData).SelectMany(static page => page.listDataShopSkin)
                .Where(static item => item._done))
            {
                yield return "item " + item._name;
            }
        }
    }

    public float MinutesIn(EGameGet game) => today.GetValueOrDefault(game).Minutes;

    /// <summary>Adds the session to the minutes played. Its clock starts from 0 again when the game is next opened.</summary>
    public void End() => previousMinutes = Minutes;

    /// <summary>Records what has changed since the last call.</summary>
    public void RecordChanges()
    {
        var change = Balance.Current - balance;
        earned += change.Gains();
        spent += (default(Balance) - change).Gains();
        balance = Balance.Current;
        foreach (var name in Owned) firstOwned.TryAdd(name, (day, Minutes));
    }

    /// <summary>Records a visit to a game, with the hammers that it paid.</summary>
    public void AddVisit(EGameGet game, float minutes, int hammers) =>
        today[game] = (MinutesIn(game) + minutes, today.GetValueOrDefault(game).Hammers + hammers);

    public void EndDay()
    {
        newItemsPerDay.Add(firstOwned.Count - previousItems);
        previousItems = firstOwned.Count;
        var owned = $"built {CountOwned("task"),2}  games {CountOwned("game"),2}  items {CountOwned("item"),2}";
        string[] balances =
        [
            $"hammers +{earned.Hammers} -{spent.Hammers} = {balance.Hammers}",
            $"tickets +{earned.Tickets} -{spent.Tickets} = {balance.Tickets}",
            $"stars +{earned.Stars} -{spent.Stars} = {balance.Stars}",
        ];
        var games = today.Select(static t => $"{t.Key.ToString()["Game_".Length..]} {t.Value.Minutes:0.0} min +{t.Value.Hammers}");
        Console.Error.WriteLine($"{player,-8} day {day,2}  {previousMinutes,4:0} min  new {newItemsPerDay[^1],2}  {owned}"
            + $"  {string.Join("  ", balances)}  {string.Join(' ', games)}");

        earned = default;
        spent = default;
        today.Clear();
        day++;
    }

    public void Report(Trial trial)
    {
        // Discard what the scripted players of the individual games have measured.
        trial.Findings.Clear();
        Report(trial, "first task (min)",
            firstOwned.Where(static f => f.Key.StartsWith("task", StringComparison.Ordinal)).Select(static f => f.Value.Minute));
        for (var chapter = 1; chapter <= HubBalance.Current.chapters.Count; chapter++)
        {
            Report(trial, $"chapter {chapter} (min)",
                firstOwned.Where(f => f.Key == $"chapter {chapter}").Select(static f => f.Value.Minute));
        }
        trial.Measure("games unlocked", CountOwned("game"));
        trial.Measure("last game (day)",
            firstOwned.Where(static f => f.Key.StartsWith("game", StringComparison.Ordinal)).Max(static f => f.Value.Day));
        trial.AddRate("days with new items", newItemsPerDay.Count(static n => n > 0), newItemsPerDay.Count);
        trial.Measure("hammers", balance.Hammers);
        trial.Measure("tickets", balance.Tickets);
        trial.Measure("stars", balance.Stars);
    }

    static void Report(Trial trial, string name, IEnumerable<float> minutes)
    {
        if (minutes.Any()) trial.Measure(name, minutes.Min());
    }

    int CountOwned(string kind) => firstOwned.Keys.Count(name => name.StartsWith(kind, StringComparison.Ordinal));
}
