namespace PimbrelJump;

public sealed partial class GameManager
{
    // Seconds of each slide, as read from the tables.
    public List<float> easyLevelCarpetMove = [], MEDIUMLevelCarpetMove = [], DIFFICULTLevelCarpetMove = [], easyReviveLevelCarpetMove = [];

    // Seconds until the next slice, as read from the tables.
    public List<float> easyLevelCarpetSpawn = [], MEDIUMLevelCarpetSpawn = [], DIFFICULTLevelCarpetSpawn = [],
        easyReviveLevelCarpetSpawn = [];

    // Seconds until the next slice, paired with the seconds of the slide.
    public List<KeyValuePair<float, float>> easyLevel = [], MEDIUMLevel = [], DIFFICULTLevel = [], easyLevelRevive = [];

    /// <summary>Index of the next entry in the current list.</summary>
    public int indexConfiglevelCarpet;
    public LevelConfig CurrentLevel = LevelConfig.EASY;
    public float countTimeSpawn, currentSpawnTime;

    /// <summary>Whether the pacing comes from the tables of a map rather than from randomly generated lists.</summary>
    public bool ABtest;

    public void SetUpMapDefault()
    {
        if (ABtest) SetMapAndLevel(Map.Earth);
        else SetMapAndLevelMapB();
    }

    public void SetMapAndLevel(Map map)
    {
        (easyLevelCarpetMove, easyLevelCarpetSpawn) = Read(map, LevelConfig.EASY);
        (MEDIUMLevelCarpetMove, MEDIUMLevelCarpetSpawn) = Read(map, LevelConfig.MEDIUM);
        (DIFFICULTLevelCarpetMove, DIFFICULTLevelCarpetSpawn) = Read(map, LevelConfig.DIFFICULT);
        (easyReviveLevelCarpetMove, easyReviveLevelCarpetSpawn) = Read(map, LevelConfig.EASYREVIVE);
        easyLevel = AddKeyAndValue(easyLevelCarpetSpawn, easyLevelCarpetMove);
        MEDIUMLevel = AddKeyAndValue(MEDIUMLevelCarpetSpawn, MEDIUMLevelCarpetMove);
        DIFFICULTLevel = AddKeyAndValue(DIFFICULTLevelCarpetSpawn, DIFFICULTLevelCarpetMove);
        easyLevelRevive = AddKeyAndValue(easyReviveLevelCarpetSpawn, easyReviveLevelCarpetMove);
        if (!mapChallenge) return;
        CurrentLevel = LevelConfig.EASY;
        countSumCarpetChallenge = easyLevel.Count;
        countWinChallengeCarpet = easyLevel.Count;
    }

    public void SetMapAndLevelMapB() => SetLists(_levelConfigCarpet.ReadDataTimeSpawnCarpetAndMove);

    public static List<KeyValuePair<float, float>> AddKeyAndValue(List<float> keys, List<float> values) =>
        [.. keys.Select((key, i) => KeyValuePair.Create(key, values[i]))];

    // The intervals are read at the index that was picked for the slide times, so those come first.
    (List<float>, List<float>) Read(Map map, LevelConfig level) =>
        (_levelConfigCarpet.ReadDataOfMap(map, level), _levelConfigCarpet.ReadDataSpawnOfMap(map, level));

    void SetLists(Func<LevelConfig, List<KeyValuePair<float, float>>> read)
    {
        easyLevel = read(LevelConfig.EASY);
        MEDIUMLevel = read(LevelConfig.MEDIUM);
        DIFFICULTLevel = read(LevelConfig.DIFFICULT);
        easyLevelRevive = read(LevelConfig.EASYREVIVE);
    }

    List<KeyValuePair<float, float>> ListOf(LevelConfig level) => level switch
    {
        LevelConfig.EASY => easyLevel,
        LevelConfig.MEDIUM => MEDIUMLevel,
        LevelConfig.DIFFICULT => DIFFICULTLevel,
        _ => easyLevelRevive,
    };
}
