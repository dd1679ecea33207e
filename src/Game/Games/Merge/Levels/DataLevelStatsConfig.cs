/// <summary>A stored table of limits.</summary>
public class DataLevelStatsConfig
{
    public int version;
    public string? LevelDefault;
}
