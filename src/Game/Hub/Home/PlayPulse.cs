/// <summary>Lets the button that matters most breathe.</summary>
public sealed class PlayPulse : Component
{
    protected override void OnEnable() => Owner.ScaleTo(1.05f, 0.7f).Ease(Ease.InOutSine).Loops(-1, LoopKind.Yoyo);

    protected override void OnDisable()
    {
        Tweens.Kill(Owner);
        Owner.LocalScale = Vector2.One;
    }
}
