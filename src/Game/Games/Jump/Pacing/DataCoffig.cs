namespace PimbrelJump;

/// <summary>The pacing of a map: for each level several candidates, with slide times and intervals in parallel lists.</summary>
public sealed class DataCoffig
{
    const string LevelKey = "mapMoonChallengeLevel";

    public List<FloatListContainer> timeMoveEasay = [];
    public List<FloatListContainerSpawn> timeMoveEasaySpawn = [];
    public List<FloatListContainer> timeMoveMedium = [];
    public List<FloatListContainerSpawn> timeMoveMediumSpawn = [];
    public List<FloatListContainer> timeMoveDifficult = [];
    public List<FloatListContainerSpawn> timeMoveDifficultSpawn = [];
    public List<FloatListContainer> timeMoveEasayRevive = [];
    public List<FloatListContainerSpawn> timeMoveEasaySpawnRevive = [];

    /// <summary>Index of the next moon challenge.</summary>
    public int currentMapMoonLevel
    {
        get => Prefs.GetInt(LevelKey);
        set => Prefs.SetInt(LevelKey, value);
    }
}
