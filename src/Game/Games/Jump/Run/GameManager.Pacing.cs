namespace PimbrelJump;

public sealed partial class GameManager
{
    public int indexConfiglevelCarpet;
    public LevelConfig CurrentLevel = LevelConfig.EASY;
    public float countTimeSpawn, currentSpawnTime;

    /// <summary>Paces by the tables of a map rather than by drawn sets.</summary>
    public bool ABtest;

    public void SetUpMapDefault() { }
    public void SetMapAndLevel(Map map) { }
    public void SetMapAndLevelMapB() { }
}
