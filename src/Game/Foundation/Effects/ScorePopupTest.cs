/// <summary>A text that rises and fades when it appears, and then hides.</summary>
public class ScorePopupTest : Component
{
    /// <summary>How far it rises.</summary>
    public float moveSpeed = 50;
    public float fadeDuration = 1;
    public Label scoreText = null!;

    protected override void OnEnable()
    {
        var start = Owner.LocalPosition;
        var originalColor = scoreText.Tint;
        Tweening.Value(0, 1, fadeDuration, share =>
        {
            Owner.LocalPosition = start + new Vector2(0, moveSpeed * share);
            scoreText.Tint = originalColor.WithAlpha(1 - share);
        }, this).Ease(Ease.Linear).OnDone(() =>
        {
            Owner.ActiveSelf = false;
            Owner.LocalPosition = start;
            scoreText.Tint = originalColor;
        });
    }

    protected override void OnDisable() => Tweens.Kill(this);
}
