/// <summary>A stored table of level limits.</summary>
public class DataLevelStatsConfig
{
    public int version;
    public string? LevelDefault;
}
