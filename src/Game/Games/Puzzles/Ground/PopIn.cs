namespace Fazzle;

/// <summary>Scales its object up from nothing whenever it is shown.</summary>
sealed class PopIn : Component
{
    protected override void OnEnable()
    {
        Owner.LocalScale = Vector2.Zero;
        Owner.ScaleTo(1, 0.45f).Ease(Ease.OutBack);
    }
}
