/// <summary>Decides which elements each level contains, and how hard it should be.</summary>
static class Schedule
{
    const int LastLevel = DataLevelExtractor.MAX_LEVEL, LastBeginnerLevel = 20, FirstLimitedLevel = 12, FirstScoreLevel = 60;
    const int EasyLevelInterval = 5, LevelsWithNewest = 5;

    static readonly (int Level, Element Element)[] introductions =
    [
        (3, Element.Box), (11, Element.Chain), (18, Element.Ice), (25, Element.Rock), (32, Element.Cup), (40, Element.Bug),
        (46, Element.RoundBox), (53, Element.TinBox), (60, Element.Water),
    ];

    /// <summary>Returns the plans of all levels in order, avoiding the same elements twice in a row.</summary>
    public static List<Plan> All(int seed)
    {
        List<Plan> plans = [];
        for (var level = 1; level <= LastLevel; level++)
        {
            // Similar seeds start similar sequences, so a factor spreads them over all integers.
            var random = new Random(unchecked((seed * LastLevel + level) * -1640531535));
            plans.Add(Make(level, random, plans.LastOrDefault()?.Elements ?? []));
        }
        return plans;
    }

    static Plan Make(int level, Random random, Element[] previous)
    {
        var newest = Array.FindLast(introductions, entry => entry.Level <= level);
        var isEasy = level % EasyLevelInterval == 0 || newest.Level == level || level < FirstLimitedLevel;
        var limit = isEasy ? Limit.None : (Limit)(1 + (level + level / EasyLevelInterval) % 3);
        var elements = PickElements(level, newest, random, previous);
        // A chain leaves no room for a crowded jar.
        if (limit == Limit.Crowd && elements.Contains(Element.Chain)) limit = Limit.Time;
        var hasScore = level >= FirstScoreLevel && !isEasy && random.Next(4) == 0;
        var pattern = Patterns.All[(level * 5 + level / 11) % Patterns.All.Length];
        return new Plan(level, elements, limit, hasScore, WinRateFor(level, isEasy), SecondsFor(level, isEasy), pattern, random);
    }

    static float WinRateFor(int level, bool isEasy)
    {
        if (level <= LastBeginnerLevel) return 0.99f;
        return isEasy ? MathF.Max(0.85f, 0.98f - 0.0005f * level) : 0.95f - 0.5f * level / LastLevel;
    }

    static float SecondsFor(int level, bool isEasy)
    {
        var seconds = level switch
        {
            < 3 => 15,
            < FirstLimitedLevel => 20 + 2 * level,
            < 60 => 45 + 0.5f * level,
            _ => 72 + 0.1f * level,
        };
        return isEasy && level > FirstLimitedLevel ? 0.7f * seconds : seconds;
    }

    /// <summary>
    /// Picks a level's elements: a new one appears alone, then in every level for a while; after that, known ones are mixed.
    /// </summary>
    static Element[] PickElements(int level, (int Level, Element Element) newest, Random random, Element[] previous)
    {
        var introduced = introductions.Where(entry => entry.Level <= level).Select(static entry => entry.Element).ToList();
        if (introduced.Count == 0) return [];
        if (newest.Level == level) return [newest.Element];

        var isRecent = level - newest.Level < LevelsWithNewest;
        for (var attempt = 0; ; attempt++)
        {
            Element[] elements = [.. introduced.OrderBy(_ => random.Next()).Take(1 + random.Next(level < 30 ? 2 : 3))];
            if (isRecent && !elements.Contains(newest.Element)) elements[0] = newest.Element;
            if (attempt > 20 || !elements.Order().SequenceEqual(previous.Order())) return elements;
        }
    }
}
