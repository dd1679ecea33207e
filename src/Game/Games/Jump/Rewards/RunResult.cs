namespace PimbrelJump;

/// <summary>Shows the score of a run and how it compares with the best. A new best is celebrated.</summary>
public sealed class RunResult : Component
{
    /// <summary>A score counts as near if it misses the best by at most this many points, or this fraction of the best.</summary>
    const int NearPoints = 5;
    const float NearShare = 0.25f;

    public Label number = null!, line = null!;
    public SceneObject crown = null!;
    public Particles confetti = null!;

    public void Show()
    {
        var (run, score) = (GameManager.Instance!, ScoreController.Instance!.score);
        var isBest = score > run.bestBefore;
        number.SetValue(score);
        number.Tint = isBest ? Palette.Lemon : Color.White;
        crown.ActiveSelf = isBest;
        crown.Rect!.AnchoredPosition = new Vector2(-100 - 32 * number.Text.Length, 40);
        var missing = run.bestBefore - score;
        if (isBest) line.Say("games_new_best");
        else if (missing > 0 && missing <= Math.Max(NearPoints, run.bestBefore * NearShare)) line.Say("jump_near_best", run.bestBefore, missing);
        else line.Say("games_best_x", run.bestBefore);
        if (isBest && !run.hasFeasted) Feast();
    }

    void Feast()
    {
        GameManager.Instance!.hasFeasted = true;
        confetti.Play();
        AudioController.Instance!.NewBestScoreSound();
        number.Owner.PunchScale(0.4f, 0.8f, 4).Unscaled();
    }
}
