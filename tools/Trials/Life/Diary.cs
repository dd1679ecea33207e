using PimbrelMain;

/// <summary>What happened when, in minutes of play, and what the player owned at the end of each day.</summary>
sealed class Diary
{
    readonly Dictionary<string, (int Day, float Minute)> firsts = [];
    readonly List<int> newsOfDays = [];
    (int Hammers, int Tickets, int Stars) held, kept, earned, spent;
    float minutesBefore;
    int day = 1, newsBefore;
    bool isPoorer;

    public int Sittings { get; private set; }
    public float MinutesOfSitting => (float)Time.RealNow / 60;

    /// <summary>Minutes in each game today.</summary>
    public Dictionary<EGameGet, float> Today { get; } = [];

    static (int, int, int) Held => (Manager.Instance.GetHeart(), Manager.Instance.GetTicket(), Manager.Instance.GetStar());

    public void BeginSitting()
    {
        // A killed program may have paid what was unclaimed, but it must not have lost anything.
        held = Held;
        if (Sittings++ > 0) isPoorer |= held.Hammers < kept.Hammers || held.Tickets < kept.Tickets || held.Stars < kept.Stars;
    }

    /// <summary>Notes what is new since the last look.</summary>
    public void Look()
    {
        kept = Held;
        Count(ref earned.Hammers, ref spent.Hammers, kept.Hammers - held.Hammers);
        Count(ref earned.Tickets, ref spent.Tickets, kept.Tickets - held.Tickets);
        Count(ref earned.Stars, ref spent.Stars, kept.Stars - held.Stars);
        held = kept;

        var story = Pimbrel.GameManager.Instance!.followChapter;
        for (var i = 0; i < story.listChapter.chapter.Count; i++)
        {
            var tasks = story.listChapter.chapter[i].dataChapter;
            foreach (var task in tasks.listTasks.SelectMany(static group => group.tasks)) Note(task.isUnlocked, "task " + task.taskName);
            Note(tasks.BuiltCount == tasks.TaskCount, $"chapter {i + 1}");
        }
        foreach (var row in GameTable.Rows) Note(MinigamesUI.IsOpen(row.game), $"game {row.game}");
        var wardrobe = PimbrelMain.UIManager.Instance!.ShopSkin;
        foreach (var item in wardrobe.listSkin.Concat(wardrobe.listCarpetData).SelectMany(static page => page.listDataShopSkin)) Note(item._done, "item " + item._name);
    }

    public void EndSitting() => minutesBefore += MinutesOfSitting;

    public void EndDay()
    {
        newsOfDays.Add(firsts.Count - newsBefore);
        newsBefore = firsts.Count;
        Console.Error.WriteLine($"day {day,2}  {minutesBefore,4:0} min  news {newsOfDays[^1],2}  built {Firsts("task"),2}  games {Firsts("game"),2}  items {Firsts("item"),2}"
            + $"  hammers +{earned.Hammers} -{spent.Hammers} = {kept.Hammers}  tickets +{earned.Tickets} -{spent.Tickets} = {kept.Tickets}  stars +{earned.Stars} -{spent.Stars} = {kept.Stars}"
            + "  " + string.Join(' ', Today.Select(static t => $"{t.Key.ToString()[5..]} {t.Value:0.0}")));
        (earned, spent) = (default, default);
        Today.Clear();
        day++;
    }

    public void Report(Trial trial)
    {
        Report(trial, "first task (min)", firsts.Where(static f => f.Key.StartsWith("task", StringComparison.Ordinal)).Select(static f => f.Value.Minute));
        for (var chapter = 1; chapter <= 3; chapter++) Report(trial, $"chapter {chapter} (min)", firsts.Where(f => f.Key == $"chapter {chapter}").Select(static f => f.Value.Minute));
        trial.Measure("games open", Firsts("game"));
        trial.Measure("last game (day)", firsts.Where(static f => f.Key.StartsWith("game", StringComparison.Ordinal)).Max(static f => f.Value.Day));
        trial.Share("days with news", newsOfDays.Count(static n => n > 0), newsOfDays.Count);
        trial.Measure("hammers", kept.Hammers);
        trial.Measure("tickets", kept.Tickets);
        trial.Measure("stars", kept.Stars);
        trial.Share("poorer after a kill", isPoorer);
    }

    static void Report(Trial trial, string name, IEnumerable<float> minutes)
    {
        if (minutes.Any()) trial.Measure(name, minutes.Min());
    }

    static void Count(ref int earned, ref int spent, int change)
    {
        if (change > 0) earned += change;
        else spent -= change;
    }

    int Firsts(string kind) => firsts.Keys.Count(name => name.StartsWith(kind, StringComparison.Ordinal));

    void Note(bool isThere, string name)
    {
        if (isThere) firsts.TryAdd(name, (day, minutesBefore + MinutesOfSitting));
    }
}
