using System.Globalization;

namespace PimbrelJump;

/// <summary>Picks the pacing lists of a run from the tables.</summary>
public sealed class LevelConfigCarpet : Component
{
    public DataCoffig dataCoffigEarth = JumpPacing.Earth(), dataCoffigMoon = JumpPacing.Moon();
    public DataCoffigStealth dataCoffigMagic = JumpPacing.Stealth();
    public DataCoffigMapStone dataCoffigUniverse = JumpPacing.Stone();
    public DataConfigB dataTestB = JumpPacing.Random();

    /// <summary>Index of the last picked candidate, so that intervals and slide times stay together.</summary>
    public int index;

    static GameManager Game => GameManager.Instance!;
    RewardChallenge StealthReward => dataCoffigMagic.Easy[Math.Min(dataCoffigMagic.currentLevel, dataCoffigMagic.Easy.Count - 1)].reward;
    RewardChallengeMoon MoonReward =>
        dataCoffigMoon.timeMoveEasay[Math.Min(dataCoffigMoon.currentMapMoonLevel, dataCoffigMoon.timeMoveEasay.Count - 1)].reward;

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
        {
            index = Math.Min(dataCoffigMoon.currentMapMoonLevel, candidates.Count - 1);
            Game.currentLevelChallenge = index;
        }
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

    /// <summary>Returns the pacing of a level of the stealth challenge, and adds its slices to <paramref name="thisMap"/>.</summary>
    public List<KeyValuePair<float, float>> ReadDataTimeSpawnCarpetAndMoveMagic(LevelConfig thisLevel, GroupCoffigStealth thisMap) =>
        thisLevel switch
        {
            LevelConfig.EASY => GetTimeSpawnMagic(SelectionMapInListMagic(dataCoffigMagic.Easy), thisMap.Easy),
            LevelConfig.MEDIUM => GetTimeSpawnMagic(SelectionMapInListMagic(dataCoffigMagic.medium), thisMap.medium),
            LevelConfig.DIFFICULT => GetTimeSpawnMagic(SelectionMapInListMagic(dataCoffigMagic.difficult), thisMap.difficult),
            LevelConfig.EASYREVIVE => GetTimeSpawnMagic(SelectionMapInListMagic(dataCoffigMagic.easyRevive), thisMap.easyRevive),
            _ => [],
        };

    public LevelMapMagic SelectionMapInListMagic(List<LevelMapMagic> candidates)
    {
        if (candidates != dataCoffigMagic.Easy || !Game.mapChallenge) return candidates[Dice.Shared.Next(candidates.Count)];
        Game.currentLevelChallenge = Math.Min(dataCoffigMagic.currentLevel, candidates.Count - 1);
        return candidates[Game.currentLevelChallenge];
    }

    public static List<KeyValuePair<float, float>> GetTimeSpawnMagic(LevelMapMagic picked, LevelMapMagic target)
    {
        target.time.AddRange(picked.time);
        return [.. picked.time.Select(static slice => KeyValuePair.Create(slice.timeSpawn, slice.timeMove))];
    }

    /// <summary>Returns the pacing of a level of the stone challenge, and adds its slices to <paramref name="thisMap"/>.</summary>
    public List<KeyValuePair<float, float>> ReadDataTimeSpawnCarpetAndMoveUniverse(LevelConfig thisLevel, SaveDataoffigMapStone thisMap) =>
        thisLevel switch
        {
            LevelConfig.EASY => GetTimeSpawnUniverse(SelectionMapInList(dataCoffigUniverse.Easy), thisMap.Easy),
            LevelConfig.MEDIUM => GetTimeSpawnUniverse(SelectionMapInList(dataCoffigUniverse.medium), thisMap.medium),
            LevelConfig.DIFFICULT => GetTimeSpawnUniverse(SelectionMapInList(dataCoffigUniverse.difficult), thisMap.difficult),
            LevelConfig.EASYREVIVE => GetTimeSpawnUniverse(SelectionMapInList(dataCoffigUniverse.easyRevive), thisMap.easyRevive),
            _ => [],
        };

    public static SetMapStone SelectionMapInList(List<SetMapStone> candidates) => candidates[Dice.Shared.Next(candidates.Count)];

    public static List<KeyValuePair<float, float>> GetTimeSpawnUniverse(SetMapStone picked, SetMapStone target)
    {
        target.SetMap.AddRange(picked.SetMap);
        return [.. picked.SetMap.Select(static slice => KeyValuePair.Create(slice.timeSpawn, slice.timeMove))];
    }

    /// <summary>Returns the number of hammers that the offered challenge pays.</summary>
    public int GetHammerReward() => Game.currentChallengeMap switch
    {
        ChallengeMap.Stealth => StealthReward.hammerRewardCount,
        ChallengeMap.Moon => MoonReward.hammerRewardCount,
        _ => 1,
    };

    /// <summary>Returns the number of tickets that the offered challenge pays.</summary>
    public int GetTicketReward() => Game.currentChallengeMap switch
    {
        ChallengeMap.Stealth => StealthReward.ticketRewardCount,
        ChallengeMap.Moon => MoonReward.ticketRewardCount,
        _ => 1,
    };

    public void UpLevelMapMoonChallenge() =>
        dataCoffigMoon.currentMapMoonLevel = Math.Min(dataCoffigMoon.currentMapMoonLevel + 1, dataCoffigMoon.timeMoveEasay.Count - 1);

    public void UpLevelMapMagicChallenge() =>
        dataCoffigMagic.currentLevel = Math.Min(dataCoffigMagic.currentLevel + 1, dataCoffigMagic.Easy.Count - 1);

    /// <summary>Returns a randomly generated pacing list.</summary>
    public List<KeyValuePair<float, float>> ReadDataTimeSpawnCarpetAndMove(LevelConfig thisLevel) => thisLevel switch
    {
        LevelConfig.EASY => GetTimeSpawn(dataTestB.Easy),
        LevelConfig.MEDIUM => GetTimeSpawn(dataTestB.medium),
        LevelConfig.DIFFICULT => GetTimeSpawn(dataTestB.difficult),
        LevelConfig.EASYREVIVE => GetTimeSpawn(dataTestB.EasyRevive),
        _ => [],
    };

    /// <summary>Generates slices that are due at even intervals, each starting a random time earlier; the first set is repeated.</summary>
    public static List<KeyValuePair<float, float>> GetTimeSpawn(BasicIndex parameters)
    {
        var list = new List<KeyValuePair<float, float>>();
        if (parameters.numberOfSet <= 0) return list;
        var step = parameters.totalTime / parameters.quantity;
        var previousStart = -Lead();
        for (var slice = 1; slice <= parameters.quantity; slice++)
        {
            var lead = Lead();
            var start = step * slice - lead;
            list.Add(KeyValuePair.Create(start - previousStart, 2 * lead));
            previousStart = start;
        }
        var set = list.ToArray();
        for (var repeat = 1; repeat < parameters.numberOfSet; repeat++) list.AddRange(set);
        return list;

        float Lead() => Dice.Between(parameters.min, parameters.max);
    }

    /// <summary>Parses a list such as "2f,1.9f", skipping entries that are not numbers.</summary>
    public static List<float> ReadStringPlayerPrefsUtil(string _stringListConfig)
    {
        Log.Info(_stringListConfig);
        var list = new List<float>();
        foreach (var piece in _stringListConfig.Split(','))
        {
            if (float.TryParse(piece.Replace("f", ""), NumberStyles.Float, CultureInfo.InvariantCulture, out var value)) list.Add(value);
            else Log.Error($"Failed to parse float from string: {piece}");
        }
        return list;
    }
}
