/// <summary>A text that rises and fades when it appears, and then hides.</summary>
public sealed class ScorePopupTest : Component
{
    /// <summary>How far the text rises.</summary>
    public float moveSpeed = 50;
    public float fadeDuration = 1;
    public required Label scoreText;

    Vector2 start;
    Color originalColor;

    protected override void OnEnable()
    {
        start = Owner.LocalPosition;
        originalColor = scoreText.Tint;
        Tweening.Value(0, 1, fadeDuration, progress =>
        {
            Owner.LocalPosition = start + new Vector2(0, moveSpeed * progress);
            scoreText.Tint = originalColor.WithAlpha(1 - progress);
        }, this).Ease(Ease.Linear).OnDone(() => Owner.ActiveSelf = false);
    }

    protected override void OnDisable()
    {
        Tweens.Kill(this);
        Owner.LocalPosition = start;
        scoreText.Tint = originalColor;
    }
}
