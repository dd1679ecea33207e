namespace PimbrelJump;

/// <summary>Shows the score of a run and how it compares with the best. A new best is celebrated.</summary>
public sealed class RunResult : Component
{
    /// <summary>Points by which a score may miss the best and still count as near.</summary>
    const int NearPoints = 5;

    /// <summary>Fraction of the best by which a score may miss it and still count as near.</summary>
    const float NearFraction = 0.25f;

    public required Label number, line;
    public required SceneObject crown;
    public required Particles confetti;

    public void Show()
    {
        var game = GameManager.Instance!;
        var score = ScoreController.Instance!.score;
        var isBest = score > game.bestBefore;
        number.SetValue(score);
        number.Tint = isBest ? Palette.Lemon : Color.White;
        crown.ActiveSelf = isBest;
        crown.Rect.AnchoredPosition = new Vector2(-100 - 32 * number.Text.Length, 40);

        var gap = game.bestBefore - score;
        var isNear = gap > 0 && gap <= Math.Max(NearPoints, game.bestBefore * NearFraction);
        if (isBest) line.SetTextByKey("games_new_best");
        else if (isNear) line.SetTextByKey("jump_near_best", game.bestBefore, gap);
        else line.SetTextByKey("games_best_x", game.bestBefore);
        if (isBest && !game.hasCelebrated) Celebrate();
    }

    void Celebrate()
    {
        GameManager.Instance!.hasCelebrated = true;
        confetti.Play();
        AudioController.Instance!.NewBestScoreSound();
        number.Owner.PunchScale(0.4f, 0.8f, 4).Unscaled();
    }
}
