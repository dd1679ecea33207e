/// <summary>A stored table of level limits.</summary>
public sealed class DataLevelStatsConfig
{
    public int version;
    public string? LevelDefault;
}
