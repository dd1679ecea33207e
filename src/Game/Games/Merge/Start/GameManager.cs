using duzero.sdk;
using Merge;
using time;

/// <summary>Root of the merge game: starts, pauses and ends its modes.</summary>
public sealed class GameManager : Singleton<GameManager>
{
    const string RankingPath = "GameMode/RakingChallengeMode";
    const int LoginCycleDays = 7;

    /// <summary>Whether the level editor is open.</summary>
    public static bool isOnEditMode;

    /// <summary>Whether a level is being cleared or loaded.</summary>
    public static bool isOnLoadLevel;

    public required DataManager dataManager;
    public required UIManager UIManager;

    public GameMode? currentMode;

    /// <summary>Index of the current skin of the fruits.</summary>
    public int currentTheme;

    /// <summary>The last level whose new feature was explained since the game was opened.</summary>
    public int explainedLevel;

    /// <summary>Whether the game was opened for the first time today.</summary>
    public bool isNewDay;

    Dictionary<string, IManagerComposition>? dicManager;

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
        OnLoadingCompleted = null;
        OnResume = null;
        OnPause = null;
    });

    public static new event Action? OnPause;
    public static event Action? OnResume, OnLoadingCompleted;

    public static List<int> CollapseSystem { get; private set; } = [];
    public static List<int> NewFruitSystem { get; private set; } = [];

    public static EGameState GameState { get; set; }
    public static EGameMode GameMode { get; set; }
    public static int CurrentLevel { get; set; }

    /// <summary>
    /// 0 after entering the game, 1 in the next level, any other value in a repeated level. Nothing in the game uses this.
    /// </summary>
    public static int StatePlay { get; set; }

    static long Now => MGTime.Clock();

    /// <summary>Whether a level or the endless game is being played, and neither a popup nor a tutorial is open.</summary>
    public bool IsPlaying =>
        GameState == EGameState.RUNNING && !isOnEditMode && currentMode is not (null or AdventureMode { isFinished: true })
        && PopupRoot.Top == null && UITutorial.Instance is not { IsGuiding: true };

    protected override void OnStart()
    {
        TrackingController.ModeAndLevel = static () => ((int)GameMode, CurrentLevel);
        dataManager.Initialize();
        UIManager.Initialize();
        Notify(GameEvent.OnStartGame);
        CheckNewDay(dataManager.userData);
        Ready();
        AdsHelperWrapper.ShowGameBanner();
    }

    protected override void OnDestroy()
    {
        ClearCurrentMode();
        AudioManager.Instance?.StopAllMusic();
        base.OnDestroy();
    }

    void CheckNewDay(PlayerData player)
    {
        if (DateOf(Now) <= DateOf(player.lastTimeLogin)) return;
        player.lastTimeLogin = Now;
        if (player.firstTimeJoinGame <= 0) player.firstTimeJoinGame = Now;
        dataManager.SaveData();
        Notify(GameEvent.OnNewDay);
    }

    void Ready()
    {
        CollapseSystem = ParseNumbers(PlayerPrefsUtil.CF_CollapseBanner);
        NewFruitSystem = ParseNumbers(PlayerPrefsUtil.CF_NewFruitMerge);
        Prefs.Atomically(() =>
        {
            GiveFirstBoosters();
            CountDays();
            DataManager.SectionLogin++;
            WeeklyMissionStore.EnsureCurrentWeek(WeeklyMissionLayout.Sets);
        });
        LogEventHub.Log(LogEvent.game_open);
        if (isOnEditMode) PlayEditMode();
        // No level lasts long enough to make the fruit that this mission asks for.
        else if (DataMissionGet.ChosenMission == EMission.Game_Merge_Pimb_9) PlayClassicMode(0);
        else BackToMenu();
        OnLoadingCompleted?.Invoke();
    }

    static void GiveFirstBoosters()
    {
        const string claimedKey = "first_claim_boosters";
        if (DataManager.CF_ModeNavigation == 0 || Prefs.GetBool(claimedKey)) return;
        Prefs.SetBool(claimedKey, true);
        foreach (var booster in Enum.GetValues<EBoosterType>()) BoosterStock.Change(booster, 1, "default");
    }

    void CountDays()
    {
        isNewDay = DateOf(Now) > DateOf(DataManager.LastTimeJoinGame);
        if (!isNewDay) return;
        DataManager.LastTimeJoinGame = Now;
        if (DataManager.FirstTimeJoinGame <= 0) DataManager.FirstTimeJoinGame = Now;
        DataManager.DayInstall = (DateOf(Now) - DateOf(DataManager.FirstTimeJoinGame)).Days + 1;
        DataManager.DayLogin++;
        DataManager.DailyLogin = DataManager.DailyLogin % LoginCycleDays + 1;
    }

    /// <summary>Calls the listeners of a startup event. An exception in one of them must not keep the game from starting.</summary>
    static void Notify(Action? listeners)
    {
        try
        {
            listeners?.Invoke();
        }
        catch (Exception e)
        {
            Log.Error("a startup listener of the merge game failed", e);
        }
    }

    static DateTime DateOf(long timestamp) => MGTime.TimestampToDateTime(timestamp).Date;

    /// <summary>Parses comma-separated numbers, skipping invalid ones.</summary>
    static List<int> ParseNumbers(string text) => [.. text.Split(',').Select(ConfigManager.Number).OfType<int>()];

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

    /// <summary>Returns the manager below this object that is registered under the type's name, or null.</summary>
    public T? GetManagerComponent<T>() where T : class
    {
        dicManager ??= FindManagers();
        return dicManager.GetValueOrDefault(typeof(T).Name) as T;
    }

    Dictionary<string, IManagerComposition> FindManagers()
    {
        var managers = new Dictionary<string, IManagerComposition>();
        foreach (var manager in Owner.GetAllBelow<IManagerComposition>(withInactive: true)) managers.TryAdd(manager.GetName(), manager);
        return managers;
    }

    /// <summary>Starts the player's current level.</summary>
    public void BackToMenu()
    {
        AudioManager.Instance?.StopAllMusic();
        AudioManager.Instance?.PlayMusic("BGM", 0.5f);
        ClearCurrentMode();
        PlayAdventureMode();
    }

    public void PlayAdventureMode() => Play(EGameMode.ADVENTURE, AdventureMode.Path);

    /// <summary>Only ends the current mode, as the ranking mode has no template. Nothing in the game uses this.</summary>
    public void PlayRankingMode() => Play(EGameMode.RANKING, RankingPath);

    /// <summary>Starts an endless game in the jar with this index.</summary>
    public void PlayClassicMode(int map) => Play(EGameMode.CLASSIC, ClassicMode.Paths[map]);

    /// <summary>Restarts the level or the endless game being played.</summary>
    public void Restart()
    {
        if (currentMode is ClassicMode endless) PlayClassicMode(endless.map);
        else PlayAdventureMode();
    }

    /// <summary>Opens the level editor.</summary>
    public void PlayEditMode()
    {
        isOnEditMode = true;
        ClearCurrentMode();
        Start(EGameMode.ADVENTURE, AdventureMode.Path);
    }

    /// <summary>Returns to the hub. Without a hub, starts the player's current level instead.</summary>
    public void GoHome()
    {
        TrackingController.OnBackToMenu();
        ClearCurrentMode();
        if (Pimbrel.GameManager.Instance is not { } hub)
        {
            PlayAdventureMode();
            return;
        }
        hub.exit();
        UIManager.ClearAll();
    }

    public void ClearCurrentMode()
    {
        if (!currentMode.Exists()) return;
        currentMode.Clear();
        // The old jar is deactivated at once, as its fruits would otherwise still push those of the next jar.
        currentMode.Owner.ActiveSelf = false;
        currentMode.Owner.Destroy();
        currentMode = null;
    }

    void Play(EGameMode mode, string template)
    {
        CurrentLevel = DataManager.Level;
        isOnEditMode = false;
        ClearCurrentMode();
        AudioManager.Instance?.PlayMusic("BGM", 0.7f);
        Start(mode, template);
    }

    void Start(EGameMode mode, string template)
    {
        GameMode = mode;
        SwitchGameState(EGameState.RUNNING);
        currentMode = Templates.Create(template, Owner)?.GetOrNull<GameMode>();
        currentMode?.Initialize();
        currentMode?.LoadLevel();
    }
}
