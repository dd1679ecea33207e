namespace PimbrelJump;

/// <summary>Places the tape that celebrates a new best score, or marks the end of a challenge.</summary>
public sealed class NewBestScore : Component
{
    const float BestScoreOffset = 5, FinishOffset = 3.5f;

    /// <summary>The tape with its <see cref="LineScore"/>.</summary>
    public required SceneObject bestScore;
    public required FlyCrown crown;

    public void Show() => bestScore.ActiveSelf = true;

    /// <summary>Hides the tape and the crown.</summary>
    public void Hide()
    {
        bestScore.ActiveSelf = false;
        crown.Reset();
    }

    public void SetPositonBestScore() => Place(BestScoreOffset);
    public void SetPositonChallenge() => Place(GameManager.Instance!.countWinChallengeCarpet + FinishOffset);

    /// <summary>Moves the tape up along with a flight.</summary>
    public void Raise(int slices, float seconds) =>
        bestScore.MoveLocalYTo(bestScore.LocalPosition.Y + slices * PimbrelCarpet.CarpetHeight, seconds).Ease(Ease.InOutQuad);

    void Place(float slicesAbove) =>
        bestScore.Position = new Vector2(0, PimbrelMain.Instance!.Owner.LocalPosition.Y + slicesAbove * PimbrelCarpet.CarpetHeight);
}
