namespace PimbrelJump;

public sealed partial class GameManager
{
    protected override void OnFixedStep()
    {
        if (gameOver || isHeld) return;
        if (awaitsHop && !hasTutorial && IsTimeToHop()) HoldUnlessLanding();
        if (!IsStart || isHeld) return;
        countTimeSpawn += Time.FixedStep;
        if (currentSpawnTime <= countTimeSpawn)
        {
            CheckLevelTimeSpawn();
            countTimeSpawn = 0;
            checkOneTutorial = true;
        }
        if (hasTutorial && checkOneTutorial) CallTutorialIfDue();
    }

    /// <summary>Spawns the next slice of the pacing lists: the easy list once, then medium and difficult in turn.</summary>
    public void CheckLevelTimeSpawn()
    {
        if (mapChallenge && lastOfChallenge != null) return;
        if (easyLevel.Count == 0) SetUpMapDefault();
        if (indexConfiglevelCarpet >= ListOf(CurrentLevel).Count)
        {
            CurrentLevel = CurrentLevel == LevelConfig.MEDIUM ? LevelConfig.DIFFICULT : LevelConfig.MEDIUM;
            indexConfiglevelCarpet = 0;
            Log.Info($" LevelConfig.{CurrentLevel}");
        }

        var list = ListOf(CurrentLevel);
        var (interval, slide) = list[indexConfiglevelCarpet];
        currentSpawnTime = interval;
        if (CurrentLevel == LevelConfig.EASYREVIVE) Log.Info($"LevelConfig.Revive{indexConfiglevelCarpet}");
        CheckMapBoss(CurrentLevel);
        SpawnFactory.Instance!.SpawnCarpetFactoty(slide);
        indexConfiglevelCarpet++;
        if (mapChallenge && CurrentLevel == LevelConfig.EASY && indexConfiglevelCarpet == list.Count)
            lastOfChallenge = SpawnCarpet.Instance!.listCarpet[^1];
    }

    /// <summary>Configures how the next slice hides, if this is a stealth run.</summary>
    public void CheckMapBoss(LevelConfig level)
    {
        if (mapChallenge && currentChallengeMap == ChallengeMap.Stealth)
            setUpMatStealth.SelectionChallengeMapStealToLevel(level, _getValueMapStealth, indexConfiglevelCarpet);
    }

    /// <summary>Calls the tutorial when it is time to hop.</summary>
    void CallTutorialIfDue()
    {
        if (!IsTimeToHop()) return;
        checkOneTutorial = false;
        _tutorialCall?.Invoke();
    }
}
