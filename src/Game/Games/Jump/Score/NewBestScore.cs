namespace PimbrelJump;

/// <summary>Places the tape that marks the old best score, or the end of a challenge.</summary>
public sealed class NewBestScore : Component
{
    /// <summary>The tape with its <see cref="LineScore"/>.</summary>
    public SceneObject bestScore = null!;

    public void Show() => bestScore.ActiveSelf = true;
    public void Hide() => bestScore.ActiveSelf = false;
    public void SetPositonBestScore() { }
    public void SetPositonChallenge() { }
}
