using Games;
using MergeBoard;

/// <summary>Plays a level of the merge game: aiming, dropping and merging.</summary>
public sealed partial class AdventureMode : GameMode
{
    public const string Path = "GameMode/AdventureMode";

    public required ItemObjectContainerSO fruitContainer;
    public required HeightWeightConfig[] heightWeightConfigs;
    public required SceneObject background;
    public required SpriteRenderer scenery;
    public required SceneObject wallObject;
    public required SceneObject itemContainer, vfxContainer;
    public required Bursts bursts;
    public required JarSounds sounds;

    /// <summary>The line that fruits must not reach.</summary>
    public required SceneObject deadLine;
    public required LineRenderer lineRenderer;

    /// <summary>Marks where the aim line hits something.</summary>
    public required SceneObject aimTarget;

    /// <summary>The height at which fruits hang.</summary>
    public required SceneObject ySpawnPos;

    /// <summary>The dropper.</summary>
    public required SceneObject stick;
    public required RigRenderer dropper;

    /// <summary>Where the next fruit sits on the dropper.</summary>
    public required SceneObject spawnPoint;

    /// <summary>Where the hanging fruit sits on the dropper.</summary>
    public required SceneObject holderPoint;

    public FruitType currentFruitType, nextFruitType;

    /// <summary>The fruit that the next release drops.</summary>
    public Fruit? currentFruitObject;

    /// <summary>The fruit after the current one.</summary>
    public Fruit? nextFruitObject;

    /// <summary>State of the current level. Its goals count down.</summary>
    public LevelData? levelData;
    public int score, moveCount, scoreCount;
    public float levelTimer, orginalLevelTimer;
    public bool hasMoveCount, timeLimit, hasScoreCount;

    /// <summary>Whether the player has touched the jar or used a booster, which starts the clock.</summary>
    public bool isStarted;

    /// <summary>
    /// Whether the level is won, lost, or waiting for the player to answer an offer to continue. Nothing merges while it is set.
    /// </summary>
    public bool isFinished;

    readonly List<Fruit> _listFruit = [];
    readonly Tries tries = new("merge");

    public Camera mainCamera { get; private set; } = null!;
    public Camera uiCamera { get; private set; } = null!;
    public UILevelModeScreen levelModeScreen { get; private set; } = null!;

    /// <summary>The fruits in play, as a new list.</summary>
    public List<Fruit> ListFruit => [.. _listFruit.Where(static fruit => fruit.Exists())];

    public void AddFruit(Fruit fruit)
    {
        if (!_listFruit.Contains(fruit)) _listFruit.Add(fruit);
    }

    public void RemoveFruit(Fruit fruit) => _listFruit.Remove(fruit);

    public Fruit SpawnFruit(FruitType fruitType, Vector2 position, bool enablePhysic, bool animationSpawn, bool addList)
    {
        var fruit = GetFruitItem(fruitType)!.GetObject(itemContainer)!;
        if (addList) AddFruit(fruit);
        fruit.Owner.Position = position;
        fruit.Initialize();
        if (enablePhysic) fruit.EnablePhysic();
        if (animationSpawn) fruit.jelly.Pop(PopScale);
        return fruit;
    }

    protected override void OnFrame()
    {
        if (GameManager.isOnEditMode || GameManager.GameState != EGameState.RUNNING || IsOver) return;
        UpdateCombos();
        if (isStarted && !isWinSaved && IsWinCertain())
        {
            SaveWin();
            DismissOffer();
        }
        if (isFinished) return;
        RunIntroStep();
        Fruit.ReportNeighbours(_listFruit);
        HandleSelect();
        if (!shaking) HandleCurrentSpawnFruit();
        LineRender(new Vector2(stick.Position.X, ySpawnPos.Position.Y));
        BoosterHandleSelectFruit();
        BoosterShake();
        ReturnEscapedFruits();
        CheckLose();
        HandleTimeCount();
        HandleDragFruit();
        UpdateLookTarget();
    }

    protected override void OnDestroy() => Clear();
}
