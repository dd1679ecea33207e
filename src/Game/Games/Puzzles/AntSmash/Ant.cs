namespace Fazzle;

/// <summary>An ant with a load on its back.</summary>
public sealed class Ant : Component
{
    const float SecondsToVanish = 1;

    /// <summary>Duration of a load's flight from the ant to the jar.</summary>
    internal const float SecondsToFly = 0.8f;

    public required RigRenderer antAnim;

    /// <summary>The kind of ant; kind 0 carries the target load.</summary>
    public required int id;

    public required SceneObject load;
    public bool isDead;

    /// <summary>Where a target load flies when the ant lets go.</summary>
    public Vector2 pos;

    public void Dead()
    {
        const float lyingHeight = 0.1f;
        if (isDead) return;
        isDead = true;
        Tweens.Kill(Owner);
        antAnim.Speed = 1;
        antAnim.Play("Die");
        Tweens.Kill(load);
        if (id == 0) load.MoveTo(pos, SecondsToFly).Ease(Ease.InBack).OnDone(() => load.ActiveSelf = false);
        else load.MoveLocalYTo(lyingHeight, 0.3f).Ease(Ease.OutBounce);
        Tweening.Call(SecondsToVanish, () => Owner.ScaleTo(0, 0.5f).OnDone(Owner.Destroy), this).Unscaled();
    }
}
