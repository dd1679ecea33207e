/// <summary>The layout that a level uses.</summary>
public sealed class DB_LevelOrder
{
    public int Level;
    public int LevelUse;
    public byte LevelType;
}
