/*
 * Pops up a plate with the bonus seconds, holds it and shrinks it again, then hides its owner and
 * reports back. SetBonusTime starts it all; disabling the component stops it.
 */
using System.Globalization;

namespace Snarvel;

/// <summary>Shows the bonus seconds that were added to a level.</summary>
public sealed class VisualBonusTimeLevel : Component
{
    public required SceneObject obj;
    public required Label txtBonusTime;

    public void SetBonusTime(int bonusTime, Action? onDone)
    {
        obj.ActiveSelf = true;
        Owner.ActiveSelf = true;
        obj.LocalScale = Vector2.Zero;
        txtBonusTime.Text = "+" + bonusTime.ToString(CultureInfo.InvariantCulture);
        // Takes 1.8 seconds: 0.5 to grow, 1 to hold and 0.3 to shrink.
        new Sequence(this)
            .Append(obj.ScaleTo(1, 0.5f).Ease(Ease.OutBack))
            .Gap(1)
            .Append(obj.ScaleTo(0, 0.3f).Ease(Ease.InBack))
            .Id(this)
            .OnDone(() =>
            {
                Owner.ActiveSelf = false;
                onDone?.Invoke();
            });
    }

    protected override void OnDisable() => Tweens.Kill(this);
}
