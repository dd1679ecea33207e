namespace PimbrelJump;

/// <summary>A text that jumps up, stays a moment and fades.</summary>
public sealed class PopText : Component
{
    const float Seconds = 0.7f, Rise = 60;

    public Label label = null!;
    public Group group = null!;

    public void Show(string text, Vector2 place, Color color)
    {
        Tweens.Kill(Owner);
        (label.Text, label.Tint) = (text, color);
        Owner.ActiveSelf = true;
        Move(place, 0);
        Tweening.Value(0, 1, Seconds, share => Move(place, share), Owner).Ease(Ease.Linear).OnDone(() => Owner.ActiveSelf = false);
    }

    void Move(Vector2 place, float share)
    {
        Owner.LocalPosition = place + new Vector2(0, Rise * Ease.OutCubic.At(share));
        Owner.LocalScale = new Vector2(float.Lerp(0.5f, 1, Ease.OutBack.At(share / 0.3f)));
        group.Alpha = MathF.Min(1, (1 - share) / 0.35f);
    }
}
