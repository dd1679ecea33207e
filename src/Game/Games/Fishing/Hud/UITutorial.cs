namespace Fishing;

/// <summary>The popup that explains the game to a new player, once.</summary>
public sealed class UITutorial : Component
{
    public required Button skipTutorial;
    public required PopupRoot transform;

    /// <summary>Whether the player has not completed the tutorial yet.</summary>
    public static bool IsDue => !Prefs.GetBool(PrefKeys.FishingTutorial);

    protected override void OnCreate() => skipTutorial.Clicked += EndTutorial;

    public void Initialize()
    {
        GameManager.Instance!.PauseHandler();
        transform.Open();
    }

    public void Clear()
    {
        if (transform.IsClosing) return;
        GameManager.Instance!.UnPauseHandler();
        transform.Close();
    }

    public void EndTutorial()
    {
        Prefs.SetBool(PrefKeys.FishingTutorial, true);
        Clear();
        // The button says "Play", so it also begins the round.
        if (GameManager.Instance!.gameState == GameState.Start) GameManager.Instance.SwitchGameState(GameState.Fishing);
    }
}
