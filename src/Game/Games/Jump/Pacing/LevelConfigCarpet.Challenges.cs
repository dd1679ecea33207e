namespace PimbrelJump;

public sealed partial class LevelConfigCarpet
{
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

    RewardChallenge StealthReward => dataCoffigMagic.Easy[Math.Min(dataCoffigMagic.currentLevel, dataCoffigMagic.Easy.Count - 1)].reward;
    RewardChallengeMoon MoonReward =>
        dataCoffigMoon.timeMoveEasay[Math.Min(dataCoffigMoon.currentMapMoonLevel, dataCoffigMoon.timeMoveEasay.Count - 1)].reward;
}
