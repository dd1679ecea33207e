namespace PimbrelJump;

/// <summary>A text that jumps up, stays a moment and fades.</summary>
public sealed class PopText : Component
{
    const float Seconds = 0.7f, Rise = 60, GrowingPart = 0.3f, FadingPart = 0.35f;

    public required Label label;
    public required Group group;

    public void Show(string text, Vector2 position, Color color)
    {
        Tweens.Kill(Owner);
        label.Text = text;
        label.Tint = color;
        Owner.ActiveSelf = true;
        Move(position, 0);
        Tweening.Value(0, 1, Seconds, t => Move(position, t), Owner).Ease(Ease.Linear).OnDone(() => Owner.ActiveSelf = false);
    }

    void Move(Vector2 position, float t)
    {
        Owner.LocalPosition = position + new Vector2(0, Rise * Ease.OutCubic.At(t));
        Owner.LocalScale = new Vector2(float.Lerp(0.5f, 1, Ease.OutBack.At(t / GrowingPart)));
        group.Alpha = MathF.Min(1, (1 - t) / FadingPart);
    }
}
