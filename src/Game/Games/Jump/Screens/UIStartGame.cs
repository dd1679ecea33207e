namespace PimbrelJump;

/// <summary>The start screen: the best score and the button that begins the run.</summary>
public sealed class UIStartGame : Component
{
    public Button startGameButton = null!;
    public SceneObject showHightScore = null!;

    public void Init()
    {
        startGameButton.Clicked = Begin;
        if (GameManager.Instance!.mapChallenge) EnableHightScore();
        else ActiveHightScore();
        ActiveUIStartGame();
    }

    public void EnableHightScore() => showHightScore.ActiveSelf = false;
    public void ActiveHightScore() => showHightScore.ActiveSelf = true;
    public void ActiveUIStartGame() => Owner.ActiveSelf = true;
    public void EnableUIStartGame() => Owner.ActiveSelf = false;

    void Begin()
    {
        GameManager.Instance!.StartGame();
        EnableUIStartGame();
    }
}
