/// <summary>The layout of a level: what is in the jar at the start, the goals and the limits.</summary>
public sealed class LevelData
{
    public int level;
    public bool hasMoveCount;
    public int moveAmount;
    public MissionRequire[] missionRequires = [];
    public List<Items> items = [];
    public List<CupData>? cups = [];
    public List<FruitLVData>? fruits = [];
    public ChainData? chainData;
    public bool timeCount;
    public int timeRemaining;
    public bool hasScoreCount;
    public int scoreRemaining;
    public bool hasWater;

    public LevelData() { }

    /// <summary>Copies a layout and its lists; goals and chain are shared.</summary>
    public LevelData(LevelData other)
    {
        level = other.level;
        hasMoveCount = other.hasMoveCount;
        moveAmount = other.moveAmount;
        timeCount = other.timeCount;
        timeRemaining = other.timeRemaining;
        hasScoreCount = other.hasScoreCount;
        scoreRemaining = other.scoreRemaining;
        missionRequires = other.missionRequires;
        chainData = other.chainData;
        hasWater = other.hasWater;
        items = [.. other.items];
        cups = [.. other.cups ?? []];
        fruits = [.. other.fruits ?? []];
    }
}
