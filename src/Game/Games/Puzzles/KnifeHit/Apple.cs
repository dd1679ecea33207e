namespace Fazzle.KnifesHit;

/// <summary>Sits on the rim of the log until a knife halves it.</summary>
public sealed class Apple : Component
{
    /// <summary>The two halves, hidden until then.</summary>
    public SceneObject[] splitParticle = [];

    internal bool IsHit => !Get<Collider>()!.IsOn;

    /// <summary>The more apples were hit before, the higher it sounds.</summary>
    public void DestroySelf(int before)
    {
        Get<Collider>()!.IsOn = false;
        Get<SpriteRenderer>()!.IsOn = false;
        SoundManager.Instance.PlaySFX(Assets.Clip("Slash"), 1, 1 + 0.1f * before);
        // The knife meets it upside down: its left half lies on the right.
        var side = 1;
        foreach (var half in splitParticle)
        {
            half.ActiveSelf = true;
            half.SetParent(Owner.GetAbove<KnifeHit>()!.Owner);
            half.JumpTo(half.Position + new Vector2(side * 2, -8), 1.6f, 1, 0.9f);
            half.RotateBy(side * -400, 0.9f).Ease(Ease.Linear);
            side = -side;
        }
    }
}
