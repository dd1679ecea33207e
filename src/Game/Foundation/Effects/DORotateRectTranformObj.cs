/// <summary>Rotates its object to an angle, the shortest way, after a delay in real time.</summary>
public sealed class DORotateRectTranformObj : Component
{
    public float delay, duration = 2;

    /// <summary>Degrees.</summary>
    public float angle;

    protected override void OnEnable()
    {
        killTween();
        Tweening.Call(delay, () => Owner.RotateTo(angle, duration).Id(this), Owner).Unscaled().Id(this);
    }

    protected override void OnDisable() => killTween();

    public void killTween() => Tweens.Kill(this);
}
