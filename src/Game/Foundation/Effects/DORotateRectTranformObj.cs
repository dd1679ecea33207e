/// <summary>Turns its object to an angle, the shortest way, some real time after it appeared.</summary>
public class DORotateRectTranformObj : Component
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
