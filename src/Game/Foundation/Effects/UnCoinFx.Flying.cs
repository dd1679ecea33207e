using System.Collections;

public partial class UnCoinFx
{
    const float Interval = 0.05f;
    const float ShortestMove = 0.1f;
    const float JumpTime = 1;

    readonly List<Spending> spendings = [];
    FlyingIcons? flyingIcons;

    /// <summary>One call of the effect.</summary>
    sealed class Spending(Action? ended, SceneObject end, SceneObject? button, SceneObject? target)
    {
        public Action? Ended => ended;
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
            var home = startPos.Nearest(idx) ?? Owner;
            FlyingIcons.Show(icon, icons.Nearest(idx), home.Position, 1.2f);
            yield return Wait.Realtime(Interval);
            time = Math.Max(time - Interval, ShortestMove);
            Jump(icon, spending, time);
        }
    }

    void Jump(SceneObject icon, Spending spending, float time)
    {
        icon.ScaleTo(0.62f, JumpTime).Ease(Ease.InQuad).Unscaled().Id(this);
        icon.RotateBy(-360, JumpTime).Ease(Ease.InQuad).Unscaled().Id(this);
        var (from, to) = (icon.Position, spending.End.Position);
        var bow = FlyingIcons.BowBetween(from, to);
        Tweening.Value(0, 1, JumpTime, share => icon.Position = FlyingIcons.OnCurve(from, to, bow, share), icon)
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
        if (item.Exists()) item.ScaleTo(1.1f, 0.05f).Delay(delay).Unscaled().Id(this).OnDone(() => Rest(item));
    }

    static void Rest(SceneObject? item)
    {
        if (item.Exists()) item.LocalScale = Vector2.One;
    }

    void Finish(Spending spending)
    {
        if (spendings.Remove(spending)) spending.Ended?.Invoke();
    }
}
