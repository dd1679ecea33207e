/// <summary>Points that rise and fade.</summary>
public sealed class ScorePopup : Component
{
    const float Seconds = 0.9f, FadeSeconds = 0.3f, Rise = 110;

    protected override void OnStart()
    {
        var group = Owner.GetOrAdd<Group>();
        Owner.MoveLocalYTo(Owner.LocalPosition.Y + Rise, Seconds).Ease(Ease.OutCubic);
        Tweening.Value(1, 0, FadeSeconds, alpha => group.Alpha = alpha, Owner).Delay(Seconds - FadeSeconds).OnDone(Destroy);
    }

    public void Destroy() => Owner.Destroy();
}
