namespace PimbrelJump;

/// <summary>What a run reached, beside the best so far and what is nearly reached. A new best is a feast.</summary>
public sealed class RunResult : Component
{
    /// <summary>So many points, or this share of the best, still count as near.</summary>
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
