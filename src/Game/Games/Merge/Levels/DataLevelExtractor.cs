/// <summary>Finds the layout and the limits of a level; after the last level it goes on with earlier layouts.</summary>
public class DataLevelExtractor : Component
{
    public const int MAX_LEVEL = 200;
    const int FirstRepeated = 30;

    public static List<DB_LevelConfig?> ListLevelConfigCache = [];

    static DataLevelExtractor() => Statics.OnReset(static () => ListLevelConfigCache = []);

    /// <summary>The number in the order table for any level that a player may reach.</summary>
    public static int ConvertLevel(int level) => level <= MAX_LEVEL ? level : new Random(level).Next(FirstRepeated, MAX_LEVEL);
}
