/// <summary>Makes the most important button pulse.</summary>
public sealed class PlayPulse : Component
{
    protected override void OnEnable() => Owner.ScaleTo(1.05f, 0.7f).ToAndFro();

    protected override void OnDisable()
    {
        Tweens.Kill(Owner);
        Owner.LocalScale = Vector2.One;
    }
}
