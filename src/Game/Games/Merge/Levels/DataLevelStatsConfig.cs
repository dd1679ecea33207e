/// <summary>A stored table of level limits.</summary>
public sealed class DataLevelStatsConfig
{
    public int version;

    /// <summary>The table as CSV; if it is empty, the built-in one applies.</summary>
    public string? LevelDefault;
}
