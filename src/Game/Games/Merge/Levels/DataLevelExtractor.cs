using System.Globalization;

/// <summary>Finds the layout and the limits of a level. Levels past the last one reuse earlier layouts.</summary>
public sealed class DataLevelExtractor : Component
{
    public const int MAX_LEVEL = 200;
    const int FirstReused = 30;

    public static List<DB_LevelConfig?> ListLevelConfigCache = [];

    static DataLevelExtractor() => Statics.OnReset(static () => ListLevelConfigCache = []);

    /// <summary>
    /// Maps a level past the last one to a random earlier level. The result is always the same, as the level is the seed.
    /// </summary>
    public static int ConvertLevel(int level) => level <= MAX_LEVEL ? level : new Random(level).Next(FirstReused, MAX_LEVEL);

    /// <summary>Returns which layout a level uses: from the stored order if it has the level, or else from the built-in one.</summary>
    public static DB_LevelOrder? GetLevelOrder(int level) =>
        ConfigManager.Instance?.GetListLevelOrder().Find(row => row.Level == level) ?? GetLevelOrderDefault(level);

    public static DB_LevelOrder? GetLevelOrderDefault(int level) =>
        Array.Find(Table<DB_LevelOrder>("Levels/ConfigLevelOrder"), row => row.Level == level);

    /// <summary>Returns the layout of a level, or a plain jar if it is missing or damaged.</summary>
    public static LevelData GetLevelData(int level) => Read(GetLevelOrder(ConvertLevel(level)), level);

    /// <summary>Reads a layout, or returns a plain jar if it is missing or damaged.</summary>
    public static LevelData Read(DB_LevelOrder? row, int level)
    {
        var path = row == null ? "" : PathOf(row);
        try
        {
            if (DataAssets.Read<LevelData>(path) is { } data && IsPlayable(data)) return data;
            Log.Warn($"level {level} uses a plain jar: no playable layout at \"{path}\"");
        }
        catch (InvalidDataException e)
        {
            Log.Warn($"level {level} uses a plain jar: {e.Message}");
        }
        return new LevelData { level = level, missionRequires = [new() { itemID = (int)FruitType.Size6 + 1, requireAmount = 1 }] };
    }

    /// <summary>Returns the limits that override those of a level's layout, or null.</summary>
    public static DB_LevelConfig? GetLevelConfig(int level)
    {
        if (GetLevelOrder(ConvertLevel(level)) is not { } row) return null;
        return Array.Find(Table<DB_LevelConfig>($"Levels/ConfigLevel_{row.LevelType}"), limits => limits.level == row.LevelUse);
    }

    /// <summary>Caches the default limits of a range of levels.</summary>
    public static void SetLevelConfigCache(int startLevel, int limit)
    {
        const string builtIn = "DataLevel/ConfigLevelDefault";
        const int minLength = 6;
        var stored = ConfigManager.Instance?.GetLevelStatsConfig().LevelDefault ?? "";
        var rows = stored.Length < minLength ? [] : Parse<DB_LevelConfig>(stored, "the stored table of level limits");
        if (rows.Length == 0) rows = Table<DB_LevelConfig>(builtIn);
        ListLevelConfigCache = [.. Enumerable.Range(startLevel, limit)
            .Select(level => Array.Find(rows, row => row.level == ConvertLevel(level)))];
    }

    static string PathOf(DB_LevelOrder row) =>
        string.Create(CultureInfo.InvariantCulture, $"Levels/Level_{row.LevelType}/Level{row.LevelUse:00000}");

    static bool IsPlayable(LevelData data) =>
        data is { missionRequires: not null, items: not null } && (data.missionRequires.Length > 0 || data.hasScoreCount);

    static T[] Table<T>(string path) => Assets.Text(path + ".csv") is { } text ? Parse<T>(text, path) : [];

    static T[] Parse<T>(string text, string name)
    {
        try
        {
            return CSVSerializer.Deserialize<T>(text);
        }
        catch (Exception e)
        {
            Log.Warn($"{name} can't be read: {e.Message}");
            return [];
        }
    }
}
