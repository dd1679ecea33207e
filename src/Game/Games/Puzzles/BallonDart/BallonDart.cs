namespace Fazzle;

/// <summary>A balloon hides behind turning stones; a tap throws the dart, which must find the gap.</summary>
public sealed class BallonDart : AbsMiniGame
{
    const float HighestDart = 4.32f, SecondsToTop = 0.2f;

    public SceneObject dart = null!, ballon = null!;

    /// <summary>Shown when the balloon pops.</summary>
    public SceneObject anim = null!;
    public Tween? dartTween;

    public override void Initialize(DataMiniGame? data)
    {
        base.Initialize(data);
        var relay = dart.Get<Dart>()!;
        relay.hitBallon += HitBallon;
        relay.hitStone += HitStone;
    }

    protected override void OnTap()
    {
        if (dartTween != null) return;
        SoundManager.Instance.PlaySFX("darts");
        dartTween = dart.MoveYTo(HighestDart, SecondsToTop).Ease(Ease.Linear);
    }

    void HitBallon()
    {
        DisableDartCollider();
        ballon.ActiveSelf = false;
        anim.ActiveSelf = true;
        anim.Get<RigRenderer>()!.Play("Pop");
        SoundManager.Instance.PlaySFX("Ballon");
        Win();
    }

    void HitStone()
    {
        DisableDartCollider();
        dartTween?.Kill();
        SoundManager.Instance.PlaySFX("Rock");
        Jolt(0.12f, 0.25f);
        var body = dart.Get<Body>()!;
        body.Kind = BodyKind.Dynamic;
        body.Velocity = new Vector2(1.6f, 2);
        body.Spin = -260;
        Lose();
    }

    void DisableDartCollider() => dart.Get<BoxCollider>()!.IsOn = false;
}
