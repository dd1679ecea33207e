/// <summary>Moves a rectangle from one anchored position to another when it appears.</summary>
public sealed class DOAnchorPosObj : Component
{
    /// <summary>Defaults to the component's own object.</summary>
    public SceneObject? rect;
    public Curve animCurve = new((0, 0), (1, 1));
    public Vector2 start, end;
    public float delay, dur = 1;

    /// <summary>How often to play the movement: 0 is the same as 1, and -1 repeats it forever.</summary>
    public int loops;

    protected override void OnEnable()
    {
        killTween();
        var target = rect ?? Owner;
        target.MakeRect().AnchoredPosition = start;
        target.AnchorTo(end, dur).Ease(animCurve).Delay(delay).Loops(loops == 0 ? 1 : loops).Id(this);
    }

    protected override void OnDisable() => killTween();

    public void killTween() => Tweens.Kill(this);
}
