public partial class GameManager
{
    const string RankingPath = "GameMode/RakingChallengeMode";

    /// <summary>Starts the player's current level.</summary>
    public void BackToMenu()
    {
        AudioManager.Instance?.StopAllMusic();
        AudioManager.Instance?.PlayMusic("BGM", 0.5f);
        ClearCurrentMode();
        PlayAdventureMode();
    }

    public void PlayAdventureMode() => Play(EGameMode.ADVENTURE, AdventureMode.Path);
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
