/// <summary>The layout that a level uses.</summary>
public sealed class DB_LevelOrder
{
    public int Level;

    /// <summary>Number of the layout within its set.</summary>
    public int LevelUse;

    /// <summary>Number of the set of layouts, which has a folder of its own.</summary>
    public byte LevelType;
}
