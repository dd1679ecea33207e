using System.Collections;

public partial class UnCoinFx
{
    const float Interval = 0.05f;
    const float MinMoveTime = 0.1f;
    const float JumpTime = 1;

    readonly List<Spending> spendings = [];
    FlyingIcons? flyingIcons;

    /// <summary>One call of the effect.</summary>
    sealed class Spending(Action? onEnded, SceneObject end, SceneObject? button, SceneObject? target)
    {
        public Action? Ended => onEnded;
        public SceneObject End => end;
        public SceneObject? Button => button;
        public SceneObject? Target => target;
        public int Flying;
    }

    IEnumerator Fly(Spending spending, int idx, int count)
    {
        yield return Wait.Realtime(Interval);
        var taken = (flyingIcons ??= new(Owner)).Take(count);
        spending.Flying = taken.Count;
        if (taken.Count == 0) Finish(spending);
        var time = moveTime;
        foreach (var icon in taken)
        {
            var source = startPos.ElementAtClamped(idx) ?? Owner;
            FlyingIcons.Show(icon, icons.ElementAtClamped(idx), source.Position, 1.2f);
            yield return Wait.Realtime(Interval);
            time = Math.Max(time - Interval, MinMoveTime);
            Jump(icon, spending, time);
        }
    }

    void Jump(SceneObject icon, Spending spending, float time)
    {
        icon.ScaleTo(0.62f, JumpTime).Ease(Ease.InQuad).Unscaled().Id(this);
        icon.RotateBy(-360, JumpTime).Ease(Ease.InQuad).Unscaled().Id(this);
        var from = icon.Position;
        var to = spending.End.Position;
        var curvature = FlyingIcons.PickCurvature(from, to);
        Tweening.Value(0, 1, JumpTime, t => icon.Position = FlyingIcons.PointOnCurve(from, to, curvature, t), icon)
            .Ease(Ease.InOutSine).Unscaled().Id(this).OnDone(() => Land(icon, spending));
        Pulse(spending.Button, time);
        Pulse(spending.Target, time);
    }

    void Land(SceneObject icon, Spending spending)
    {
        icon.ActiveSelf = false;
        if (SoundManager.Instance.Exists()) SoundManager.Instance.PlaySFX("Hammer");
        if (spending.End.Exists()) landParticles?.Emit(6, landParticles.Owner.FromWorld(spending.End.Position));
        if (--spending.Flying == 0) Finish(spending);
    }

    void Pulse(SceneObject? item, float delay)
    {
        if (item.Exists()) item.ScaleTo(1.1f, 0.05f).Delay(delay).Unscaled().Id(this).OnDone(() => ResetScale(item));
    }

    static void ResetScale(SceneObject? item)
    {
        if (item.Exists()) item.LocalScale = Vector2.One;
    }

    void Finish(Spending spending)
    {
        if (spendings.Remove(spending)) spending.Ended?.Invoke();
    }
}
