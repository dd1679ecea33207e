/// <summary>Limits that override those of a layout.</summary>
public sealed class DB_LevelConfig
{
    public int level;
    public bool hasTime;
    public int requireTime;
    public bool hasScore;
    public int requireScore;
    public bool hasMove;
    public int requireMove;
}
