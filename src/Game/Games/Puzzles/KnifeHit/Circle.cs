namespace Fazzle.KnifesHit;

/// <summary>The turning log.</summary>
public sealed class Circle : Component
{
    const float Nudge = 0.1f, SecondsToNudge = 0.05f;

    /// <summary>Flash and splinters where a knife hits the log.</summary>
    public required Particles[] particleHit;

    /// <summary>Pieces of the broken log.</summary>
    public required Particles breakParticle;

    internal float Radius => Get<CircleCollider>().Radius;

    public void OnHit()
    {
        SoundManager.Instance.PlaySFX("Wood");
        foreach (var effect in particleHit) effect.Play();
        Owner.MoveYTo(Owner.Position.Y + Nudge, SecondsToNudge).Loops(2, LoopKind.Yoyo);
    }

    public void Break()
    {
        Tweens.Kill(Owner);
        breakParticle.Play();
        foreach (var knife in Owner.GetAllBelow<Knife>()) knife.Release();
        Owner.ActiveSelf = false;
    }
}
