/// <summary>Which layout a level is played in.</summary>
public class DB_LevelOrder
{
    public int Level;
    public int LevelUse;
    public byte LevelType;
}
