namespace Hub;

/// <summary>Makes the Play button pulse.</summary>
public sealed class PlayPulse : Component
{
    protected override void OnEnable() => Owner.ScaleTo(1.05f, 0.7f).PingPong();

    protected override void OnDisable()
    {
        Tweens.Kill(Owner);
        Owner.LocalScale = Vector2.One;
    }
}
