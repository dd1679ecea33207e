/// <summary>Root of the merge game: starts, pauses and ends its modes.</summary>
public partial class GameManager : Singleton<GameManager>
{
    public required DataManager dataManager;
    public required UIManager UIManager;

    public GameMode? currentMode;

    /// <summary>Index of the current skin of the fruits.</summary>
    public int currentTheme;

    /// <summary>The last level whose new feature was explained since the game was opened.</summary>
    public int explainedLevel;

    public static new event Action? OnPause;
    public static event Action? OnResume, OnLoadingCompleted;

    static GameManager() => Statics.OnReset(static () =>
    {
        GameState = default;
        GameMode = default;
        CurrentLevel = 0;
        StatePlay = 0;
        isOnEditMode = false;
        isOnLoadLevel = false;
        CollapseSystem = [];
        NewFruitSystem = [];
        OnPause = OnResume = OnLoadingCompleted = null;
    });

    public static EGameState GameState { get; set; }
    public static EGameMode GameMode { get; set; }
    public static int CurrentLevel { get; set; }

    /// <summary>
    /// 0 after entering the game, 1 in the next level, any other value in a repeated level. Nothing in the game uses this.
    /// </summary>
    public static int StatePlay { get; set; }

    /// <summary>Whether the level editor is open.</summary>
    public static bool isOnEditMode;

    /// <summary>Whether a level is being cleared or loaded.</summary>
    public static bool isOnLoadLevel;

    /// <summary>Whether a level or the endless game is being played, and neither a popup nor a tutorial is open.</summary>
    public bool IsPlaying =>
        GameState == EGameState.RUNNING && !isOnEditMode && currentMode is not (null or AdventureMode { isFinished: true })
        && PopupRoot.Top == null && UITutorial.Instance is not { IsGuiding: true };

    public void Pause()
    {
        SwitchGameState(EGameState.PAUSE);
        OnPause?.Invoke();
    }

    public void Resume()
    {
        SwitchGameState(EGameState.RUNNING);
        if (currentMode.Exists()) currentMode.StartGracePeriod();
        OnResume?.Invoke();
    }

    public void SwitchGameState(EGameState state) => GameState = state;

    public void ChangeGameMode(EGameMode mode) => GameMode = mode;

    protected override void OnStart() => Initialize();

    protected override void OnDestroy()
    {
        ClearCurrentMode();
        AudioManager.Instance?.StopAllMusic();
        base.OnDestroy();
    }
}
