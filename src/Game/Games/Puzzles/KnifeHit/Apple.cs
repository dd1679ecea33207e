namespace Fazzle.KnifesHit;

/// <summary>Sits on the rim of the log until a knife halves it.</summary>
public sealed class Apple : Component
{
    /// <summary>The left and the right half, hidden until the apple is hit.</summary>
    public required SceneObject[] splitParticle;

    internal bool IsHit => !Get<Collider>().IsOn;

    /// <summary>Splits the apple. The sound is higher the more apples were hit before.</summary>
    public void DestroySelf(int previousHits)
    {
        Get<Collider>().IsOn = false;
        Get<SpriteRenderer>().IsOn = false;
        SoundManager.Instance.PlaySFX(Assets.Clip("Slash"), 1, 1 + 0.1f * previousHits);
        // The apple is upside down when the knife hits it, so its left half is on the right.
        Throw(splitParticle[0], side: 1);
        Throw(splitParticle[1], side: -1);
    }

    void Throw(SceneObject half, int side)
    {
        half.ActiveSelf = true;
        half.SetParent(Owner.FindAbove<KnifeHit>()!.Owner);
        half.JumpTo(half.Position + new Vector2(side * 2, -8), 1.6f, 1, 0.9f);
        half.RotateBy(side * -400, 0.9f).Ease(Ease.Linear);
    }
}
