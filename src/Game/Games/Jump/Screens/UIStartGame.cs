namespace PimbrelJump;

/// <summary>The start screen: the best score and the button that begins the run.</summary>
public sealed class UIStartGame : Component
{
    public required Button startGameButton;
    public required SceneObject showHightScore;

    /// <summary>Buttons that are shown only during a run.</summary>
    public required SceneObject runButtons;

    public void Init()
    {
        startGameButton.Clicked = Begin;
        if (GameManager.Instance!.mapChallenge) EnableHightScore();
        else ActiveHightScore();
        ActiveUIStartGame();
    }

    public void EnableHightScore() => showHightScore.ActiveSelf = false;
    public void ActiveHightScore() => showHightScore.ActiveSelf = true;
    public void ActiveUIStartGame() => Show(true);
    public void EnableUIStartGame() => Show(false);

    public void Begin()
    {
        GameManager.Instance!.StartGame();
        EnableUIStartGame();
    }

    void Show(bool isShown)
    {
        Owner.ActiveSelf = isShown;
        runButtons.ActiveSelf = !isShown;
    }
}
