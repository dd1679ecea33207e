/// <summary>The layout that a level uses.</summary>
public class DB_LevelOrder
{
    public int Level;
    public int LevelUse;
    public byte LevelType;
}
