/// <summary>Limits that take the place of a layout's own.</summary>
public class DB_LevelConfig
{
    public int level;
    public bool hasTime;
    public int requireTime;
    public bool hasScore;
    public int requireScore;
    public bool hasMove;
    public int requireMove;
}
