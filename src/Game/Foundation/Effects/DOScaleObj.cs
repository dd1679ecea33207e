/// <summary>Scales its object from one size to another when it appears.</summary>
public sealed class DOScaleObj : Component
{
    public Curve animCurve = new((0, 0), (1, 1));
    public Vector2 start, end = Vector2.One;
    public float delay, duration = 1;

    protected override void OnEnable()
    {
        killTween();
        Owner.LocalScale = start;
        Owner.ScaleTo(end, duration).Ease(animCurve).Delay(delay).Id(this);
    }

    protected override void OnDisable() => killTween();

    public void killTween() => Tweens.Kill(this);
}
