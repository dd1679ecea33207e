namespace PimbrelJump;

/// <summary>Picks the pacing lists of a run from the tables.</summary>
public sealed partial class LevelConfigCarpet : Component
{
    public DataCoffig dataCoffigEarth = JumpPacing.Earth(), dataCoffigMoon = JumpPacing.Moon();
    public DataCoffigStealth dataCoffigMagic = JumpPacing.Stealth();
    public DataCoffigMapStone dataCoffigUniverse = JumpPacing.Stone();
    public DataConfigB dataTestB = JumpPacing.Random();

    /// <summary>Index of the last picked candidate, so that intervals and slide times stay together.</summary>
    public int index;

    static GameManager Game => GameManager.Instance!;

    /// <summary>Picks a candidate for a level and returns its slide times.</summary>
    public List<float> ReadDataOfMap(Map thisMap, LevelConfig thisLevel) => thisMap switch
    {
        Map.Earth => ReadFileConfigTimeMoveCarpetEarth(thisLevel),
        Map.Moon => ReadFileConfigTimeMoveCarpetMoon(thisLevel),
        Map.Magic => ReadFileConfigTimeMoveCarpetMagic(thisLevel),
        Map.Universe => ReadFileConfigTimeMoveCarpetUniverse(thisLevel),
        _ => [],
    };

    /// <summary>Returns the intervals of the candidate whose slide times were just picked.</summary>
    public List<float> ReadDataSpawnOfMap(Map thisMap, LevelConfig thisLevel) => thisMap switch
    {
        Map.Earth => ReadFileConfigSpawnCarpetEarth(thisLevel),
        Map.Moon => ReadFileConfigSpawnCarpetMoon(thisLevel),
        _ => [],
    };

    public List<float> ReadFileConfigTimeMoveCarpetEarth(LevelConfig level) => RandomLeveConfig(MovesOf(dataCoffigEarth, level));
    public List<float> ReadFileConfigTimeMoveCarpetMoon(LevelConfig level) => RandomLeveConfig(MovesOf(dataCoffigMoon, level));
    public List<float> ReadFileConfigTimeMoveCarpetMagic(LevelConfig level) =>
        level == LevelConfig.EASYREVIVE ? [] : RandomLeveConfig(dataCoffigEarth.timeMoveEasay);
    public List<float> ReadFileConfigTimeMoveCarpetUniverse(LevelConfig level) => ReadFileConfigTimeMoveCarpetMagic(level);
    public List<float> ReadFileConfigSpawnCarpetEarth(LevelConfig level) => SelectionLeveConfig(IntervalsOf(dataCoffigEarth, level));
    public List<float> ReadFileConfigSpawnCarpetMoon(LevelConfig level) => SelectionLeveConfig(IntervalsOf(dataCoffigMoon, level));

    public List<float> RandomLeveConfig(List<FloatListContainer> candidates)
    {
        index = Dice.Shared.Next(candidates.Count);
        if (candidates == dataCoffigMoon.timeMoveEasay && Game.mapChallenge)
            Game.currentLevelChallenge = index = Math.Min(dataCoffigMoon.currentMapMoonLevel, candidates.Count - 1);
        return candidates.Count == 0 ? [] : candidates[index].values;
    }

    public List<float> SelectionLeveConfig(List<FloatListContainerSpawn> candidates) =>
        candidates.Count == 0 ? [] : candidates[index].valuesSpawn;

    static List<FloatListContainer> MovesOf(DataCoffig data, LevelConfig level) => level switch
    {
        LevelConfig.EASY => data.timeMoveEasay,
        LevelConfig.MEDIUM => data.timeMoveMedium,
        LevelConfig.DIFFICULT => data.timeMoveDifficult,
        LevelConfig.EASYREVIVE => data.timeMoveEasayRevive,
        _ => [],
    };

    static List<FloatListContainerSpawn> IntervalsOf(DataCoffig data, LevelConfig level) => level switch
    {
        LevelConfig.EASY => data.timeMoveEasaySpawn,
        LevelConfig.MEDIUM => data.timeMoveMediumSpawn,
        LevelConfig.DIFFICULT => data.timeMoveDifficultSpawn,
        LevelConfig.EASYREVIVE => data.timeMoveEasaySpawnRevive,
        _ => [],
    };
}
