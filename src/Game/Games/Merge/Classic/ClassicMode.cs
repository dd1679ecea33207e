using Myapi;

/// <summary>The endless game, in one of its jars: each merge counts, until the fruits pile up over the line.</summary>
public class ClassicMode : GameMode
{
    const int PointsForSize = 10;
    const float WarningBand = 0.5f, LongestAbove = 1;

    /// <summary>The template of each jar.</summary>
    public static readonly string[] Paths = ["GameMode/ClassicOrchard", "GameMode/ClassicKitchen", "GameMode/ClassicBeach"];

    public int map, score;

    /// <summary>The high score before this game.</summary>
    public int bestBefore;

    /// <summary>The line that no fruit may stay above, and the parent of the fruits' holders.</summary>
    public SceneObject deadLine = null!, fruits = null!;

    readonly Tries tries = new("endless");
    ClassicScreen screen = null!;

    readonly List<Fruit> landed = [];

    /// <summary>The fruit that ends the game if it stays above the line. Once it merges or sinks, the timer restarts for the next one.</summary>
    Fruit? watched;
    float secondsAbove;

    public override void Initialize()
    {
        CameraManager.Instance!.SetView(Box.Around(Owner.Position, mapSize), Vector2.Zero);
        MergeManager.onMergeProcess += Count;
    }

    public override void LoadLevel()
    {
        deadLine.ActiveSelf = false;
        bestBefore = DataManager.HighScoreClassicMode;
        screen = UIManager.Instance!.ShowScreen<ClassicScreen>();
        screen.Show(score);
        tries.Begin(map + 1);
    }

    public override void Clear()
    {
        MergeManager.onMergeProcess -= Count;
        tries.End(LevelPassStatus.EndOther);
    }

    public override void GoOn() => secondsAbove = 0;

    protected override void OnFrame()
    {
        if (GameManager.GameState != EGameState.RUNNING || GameManager.Instance!.currentMode != this) return;
        // Switching jars starts a new game, so the buttons are only there while this one is empty.
        screen.jars.ActiveSelf = fruits.Children.Count == 0;
        FindLanded();
        Fruit.TellOfNeighbours(landed);
        var top = TopOfPile();
        var line = deadLine.Position.Y;
        deadLine.ActiveSelf = top?.position.Y >= line - WarningBand;
        if (watched.Exists() && watched.position.Y >= line) secondsAbove += Time.Delta;
        else (watched, secondsAbove) = (top, 0);
        if (secondsAbove > LongestAbove) End();
    }

    void FindLanded()
    {
        landed.Clear();
        for (var i = 0; i < fruits.Children.Count; i++)
            if (fruits.Children[i].Children is [var held, ..] && held.Get<Fruit>() is { hasContacted: true } fruit)
                landed.Add(fruit);
    }

    Fruit? TopOfPile()
    {
        Fruit? top = null;
        foreach (var fruit in landed)
            if (top == null || fruit.position.Y > top.position.Y)
                top = fruit;
        return top;
    }

    void Count(FruitType made, Vector2 place)
    {
        score += PointsForSize * (int)made;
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
