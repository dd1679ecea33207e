using duzero.sdk;
using Myapi;

namespace Fishing;

/// <summary>
/// Controls the fishing game: the hook brings in the catch, then the bucket throws it into the air to be sliced.
/// Every moving part subscribes to the events of its phase, and stops itself while the game is paused.
/// </summary>
public sealed partial class GameManager : SceneSingleton<GameManager>
{
    public GameState gameState { get; private set; }

    /// <summary>Raised when the start, fishing or slashing phase begins.</summary>
    public Action? startEvent, fishingEvent, slashEvent;
    public Action? pause, unPause;

    public UIController uiController = null!;

    /// <summary>The game's root; its items are the stock of boosters, by <see cref="BoosterType"/>.</summary>
    public required global::PimbrelMain.MiniGame3 minigame;

    /// <summary>Number of score changes while the catch is sliced.</summary>
    public int countItem;
    public BucketController bucketController = null!;

    /// <summary>The trail of light behind the blade.</summary>
    public Trail trail = null!;

    /// <summary>Clouds that pass by while the catch is sliced.</summary>
    public SceneObject BGSlideMode = null!;

    /// <summary>Whether a popup has paused the game.</summary>
    public bool IsPaused { get; private set; }

    /// <summary>Whether a round is running and no popup is open.</summary>
    public bool IsPlaying => gameState != GameState.Start && !uiController.uiSlash.uiEnd.Owner.ActiveSelf && PopupRoot.Top == null;

    /// <summary>The rounds of this visit, as reported to the service layer.</summary>
    public readonly Tries tries = new("fishing");

    static SoundManager Sound => SoundManager.Instance;

    protected override void OnStart()
    {
        Physics.Gravity = Physics.NormalGravity;
        // Delayed, since all other components have to subscribe before the first phase begins.
        After(0, () => SwitchGameState(GameState.Start));
        AdsHelperWrapper.ShowGameBanner();
    }

    protected override void OnDestroy()
    {
        tries.End(LevelPassStatus.EndOther);
        Time.Scale = 1;
        base.OnDestroy();
    }

    public void SwitchGameState(GameState state)
    {
        gameState = state;
        switch (state)
        {
            case GameState.Start: BeginStart(); break;
            case GameState.Fishing: BeginFishing(); break;
            case GameState.SlashFish: BeginSlashing(); break;
        }
    }

    public void PauseHandler()
    {
        IsPaused = true;
        pause?.Invoke();
        Sound.PauseSFX();
        Sound.PauseMusic();
    }

    public void UnPauseHandler()
    {
        IsPaused = false;
        unPause?.Invoke();
        Sound.UnPauseSFX();
        Sound.UnPauseMusic();
    }

    public void ChangeTimeTrail(float time) => trail.Seconds = time;

    void BeginStart()
    {
        ChangeTimeTrail(ShortTrail);
        Sound.StopMusic();
        Sound.StopSFX();
        Sound.PlayMusic("BGFishing");
        BGSlideMode.ActiveSelf = false;
        uiController.SwitchUIState(UIState.Start);
        LookAtSea();
        startEvent?.Invoke();
    }

    void BeginFishing()
    {
        tries.Begin(GameRes.LevelCommon());
        uiController.SwitchUIState(UIState.Fishing);
        LookAtSea();
        fishingEvent?.Invoke();
    }

    void BeginSlashing()
    {
        countItem = 0;
        uiController.SwitchUIState(UIState.Slashing);
        LookAtSky();
        slashEvent?.Invoke();
        Sound.StopMusic();
        Sound.PlayMusic("BGSlashFish");
        BGSlideMode.ActiveSelf = true;
    }
}
