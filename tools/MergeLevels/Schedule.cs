/// <summary>Decides which elements each level contains, and how hard it should be.</summary>
static class Schedule
{
    const int Last = DataLevelExtractor.MAX_LEVEL, Breather = 5, FirstLimit = 12, LastForBeginners = 20, FirstScore = 60, StaysNew = 5;

    static readonly (int Level, Thing Thing)[] news =
        [(3, Thing.Box), (11, Thing.Chain), (18, Thing.Ice), (25, Thing.Rock), (32, Thing.Cup), (40, Thing.Bug), (46, Thing.RoundBox), (53, Thing.TinBox), (60, Thing.Water)];

    /// <summary>Returns the plans of all levels in order, avoiding the same elements twice in a row.</summary>
    public static List<Plan> All(int seed)
    {
        List<Plan> plans = [];
        for (var level = 1; level <= Last; level++) plans.Add(Make(level, new Random(unchecked((seed * Last + level) * -1640531535)), plans.LastOrDefault()?.Things ?? []));
        return plans;
    }

    static Plan Make(int level, Random chance, Thing[] before)
    {
        var newest = Array.FindLast(news, entry => entry.Level <= level);
        var isNew = newest.Level == level;
        var isEasy = level % Breather == 0 || isNew || level < FirstLimit;
        var limit = isEasy ? Limit.None : (Limit)(1 + (level + level / Breather) % 3);
        var share = level <= LastForBeginners ? 0.99f : isEasy ? MathF.Max(0.85f, 0.98f - 0.0005f * level) : 0.95f - 0.5f * level / Last;
        var seconds = level switch { < 3 => 15, < FirstLimit => 20 + 2 * level, < 60 => 45 + 0.5f * level, _ => 72 + 0.1f * level } * (isEasy && level > FirstLimit ? 0.7f : 1);
        var things = ThingsOf(level, newest.Thing, isNew, chance, before);
        // A chain leaves no room for a crowded jar.
        if (limit == Limit.Crowd && things.Contains(Thing.Chain)) limit = Limit.Time;
        return new Plan(level, things, limit, level >= FirstScore && !isEasy && chance.Next(4) == 0, share, seconds, Patterns.All[(level * 5 + level / 11) % Patterns.All.Length], chance);
    }

    /// <summary>Picks a level's elements: a new one appears alone, then in every level for a while; after that, known ones are mixed.</summary>
    static Thing[] ThingsOf(int level, Thing newest, bool isNew, Random chance, Thing[] before)
    {
        var known = news.Where(entry => entry.Level <= level).Select(static entry => entry.Thing).ToList();
        if (known.Count == 0 || isNew) return known.Count == 0 ? [] : [newest];
        var staysNew = level - news.Last(entry => entry.Level <= level).Level < StaysNew;
        for (var turn = 0; ; turn++)
        {
            Thing[] things = [.. known.OrderBy(_ => chance.Next()).Take(1 + chance.Next(level < 30 ? 2 : 3))];
            if (staysNew && !things.Contains(newest)) things[0] = newest;
            if (turn > 20 || !things.Order().SequenceEqual(before.Order())) return things;
        }
    }
}
