using Games;
using Myapi;

namespace Merge;

/// <summary>The endless game, in one of its jars: each merge scores, until the fruits pile up above the line.</summary>
public sealed class ClassicMode : GameMode
{
    const int PointsPerSize = 10;
    const float WarningDistance = 0.5f, MaxSecondsAbove = 1;

    /// <summary>The template of each jar.</summary>
    public static readonly string[] Paths = ["GameMode/ClassicOrchard", "GameMode/ClassicKitchen", "GameMode/ClassicBeach"];

    public int map, score;

    /// <summary>The high score before this game.</summary>
    public int previousHighScore;

    /// <summary>The line that no fruit may stay above.</summary>
    public required SceneObject deadLine;

    /// <summary>Parent of the fruits' holders.</summary>
    public required SceneObject fruits;

    readonly Tries tries = new("endless");
    readonly List<Fruit> landedFruits = [];
    ClassicScreen screen = null!;

    /// <summary>
    /// The fruit that ends the game if it stays above the line. Once it merges or sinks, the timer restarts for the next one.
    /// </summary>
    Fruit? trackedFruit;
    float secondsAbove;

    public override void Initialize()
    {
        CameraManager.Instance!.SetView(Box.Around(Owner.Position, mapSize), Vector2.Zero);
        MergeManager.onMergeProcess += Count;
    }

    public override void LoadLevel()
    {
        deadLine.ActiveSelf = false;
        previousHighScore = DataManager.HighScoreClassicMode;
        screen = UIManager.Instance!.ShowScreen<ClassicScreen>();
        screen.Show(score);
        tries.Begin(map + 1);
    }

    public override void Clear()
    {
        MergeManager.onMergeProcess -= Count;
        tries.End(LevelPassStatus.EndOther);
    }

    public override void StartGracePeriod() => secondsAbove = 0;

    protected override void OnFrame()
    {
        if (GameManager.GameState != EGameState.RUNNING || GameManager.Instance!.currentMode != this) return;
        // Switching jars starts a new game, so the buttons are only shown while this jar is empty.
        screen.jarButtons.ActiveSelf = fruits.Children.Count == 0;

        FindLandedFruits();
        Fruit.ReportNeighbours(landedFruits);
        var top = FindHighestFruit();
        var line = deadLine.Position.Y;
        deadLine.ActiveSelf = top?.position.Y >= line - WarningDistance;

        if (trackedFruit.Exists() && trackedFruit.position.Y >= line)
        {
            secondsAbove += Time.Delta;
        }
        else
        {
            trackedFruit = top;
            secondsAbove = 0;
        }
        if (secondsAbove > MaxSecondsAbove) End();
    }

    void FindLandedFruits()
    {
        landedFruits.Clear();
        for (var i = 0; i < fruits.Children.Count; i++)
        {
            if (fruits.Children[i].FindBelow<Fruit>() is { hasContacted: true } fruit) landedFruits.Add(fruit);
        }
    }

    // Without LINQ, which would allocate every frame.
    Fruit? FindHighestFruit()
    {
        Fruit? highest = null;
        foreach (var fruit in landedFruits)
        {
            if (highest == null || fruit.position.Y > highest.position.Y) highest = fruit;
        }
        return highest;
    }

    void Count(FruitType fruitType, Vector2 position)
    {
        score += PointsPerSize * (int)fruitType;
        // Saved at once, as the player may leave at any time.
        if (score > DataManager.HighScoreClassicMode) DataManager.HighScoreClassicMode = score;
        screen.Show(score);
    }

    void End()
    {
        tries.End(LevelPassStatus.Lose);
        GameManager.Instance!.Pause();
        UIManager.Instance!.ShowScreen<UIADLoseScreen>().SetUp(score, null);
    }
}
