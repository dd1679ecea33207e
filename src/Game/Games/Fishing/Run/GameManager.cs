using System.Collections;
using duzero.sdk;
using Games;
using Myapi;

namespace Fishing;

/// <summary>
/// Controls the fishing game: the hook brings in the catch, then the bucket throws it into the air to be sliced.
/// Every moving part subscribes to the events of its phase, and stops itself while the game is paused.
/// </summary>
public sealed class GameManager : SceneSingleton<GameManager>
{
    public const float ViewHalfHeight = 5, ShortTrail = 0.2f, LongTrail = 0.4f;

    /// <summary>Position of the camera over the sea.</summary>
    public static readonly Vector2 SeaView = Vector2.Zero;

    /// <summary>Position of the camera in the sky.</summary>
    public static readonly Vector2 SkyView = new(0, 9);

    /// <summary>The game's root; its items are the stock of boosters, by <see cref="BoosterType"/>.</summary>
    public required global::PimbrelMain.MiniGame3 minigame;

    /// <summary>Parent of the camera: this object moves, while the camera itself only shakes.</summary>
    public required SceneObject view;

    /// <summary>Clouds that pass by while the catch is sliced.</summary>
    public required SceneObject BGSlideMode;
    public required BucketController bucketController;

    /// <summary>The trail of light behind the blade.</summary>
    public required Trail trail;
    public required UIController uiController;

    /// <summary>Raised when the start phase begins.</summary>
    public Action? startEvent;

    /// <summary>Raised when the fishing phase begins.</summary>
    public Action? fishingEvent;

    /// <summary>Raised when the slashing phase begins.</summary>
    public Action? slashEvent;
    public Action? pause, unPause;

    /// <summary>Number of score changes while the catch is sliced.</summary>
    public int countItem;

    /// <summary>The rounds of this visit, as reported to the service layer.</summary>
    public readonly Tries tries = new("fishing");

    Routine? move;

    public GameState gameState { get; private set; }

    /// <summary>Whether a popup has paused the game.</summary>
    public bool IsPaused { get; private set; }

    /// <summary>Whether a round is running and no popup is open.</summary>
    public bool IsPlaying => gameState != GameState.Start && !uiController.uiSlash.uiEnd.Owner.ActiveSelf && PopupRoot.Top == null;

    static SoundManager Sound => SoundManager.Instance;
    Camera ViewCamera => view.FindBelow<Camera>()!;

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

    /// <summary>Returns to the hub's home tab after the prize was claimed.</summary>
    public void LeaveFromEnd()
    {
        CleanUp();
        if (global::PimbrelMain.UIManager.Instance is { } hub)
        {
            hub.checkTabMinigames = false;
            hub.SwitchPopup(global::PimbrelMain.UIManager.HomeTab, isSoundFx: true);
        }
        Pimbrel.GameManager.Instance?.exit();
    }

    /// <summary>Abandons the round and returns to where the game was started.</summary>
    public void LeaveFromPause()
    {
        CleanUp();
        Pimbrel.GameManager.Instance?.exit();
        FIRhelper.logEvent("back_home_ingame_minigame3");
        AdsHelperWrapper.ShowFull("back_home_ingame_minigameFishing", 0, null, -1);
    }

    void CleanUp()
    {
        UnPauseHandler();
        Sound.StopSFX();
        Sound.StopMusic();
        view.Position = SeaView;
    }

    void LookAtSea() => MoveView(SeaView, speed: 4, tolerance: 0.1f, delay: 0);
    void LookAtSky() => MoveView(SkyView, speed: 2, tolerance: 0.05f, delay: 0.2f);

    void MoveView(Vector2 to, float speed, float tolerance, float delay)
    {
        move?.Stop();
        move = Run(Glide(to, speed, tolerance, delay));
    }

    /// <summary>Moves the view by a fraction of the remaining distance in each frame, so that it starts fast and eases out.</summary>
    IEnumerator Glide(Vector2 to, float speed, float tolerance, float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        while (Vector2.Distance(view.Position, to) > tolerance)
        {
            view.Position = Vector2.Lerp(view.Position, to, Math.Clamp(Time.Delta * speed, 0, 1));
            yield return Wait.Frame;
        }
        view.Position = to;
    }

    /// <summary>Shakes the camera about its position, fading out.</summary>
    public void ShakeView(float strength, float seconds)
    {
        var camera = ViewCamera.Owner;
        Tweens.Kill(camera);
        camera.LocalPosition = Vector2.Zero;
        camera.Shake(seconds, strength);
    }

    /// <summary>Moves the camera to a position and a zoom.</summary>
    public Routine Zoom(Vector2 position, float halfHeight, float seconds)
    {
        move?.Stop();
        move = Run(Approach(position, halfHeight, seconds));
        return move;
    }

    IEnumerator Approach(Vector2 position, float halfHeight, float seconds)
    {
        var from = view.Position;
        var fromHeight = ViewCamera.HalfHeight;
        for (var elapsed = Time.Delta; elapsed < seconds; elapsed += Time.Delta)
        {
            view.Position = Vector2.Lerp(from, position, elapsed / seconds);
            ViewCamera.HalfHeight = float.Lerp(fromHeight, halfHeight, elapsed / seconds);
            yield return Wait.Frame;
        }
        view.Position = position;
        ViewCamera.HalfHeight = halfHeight;
    }
}
