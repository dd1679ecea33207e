using System.Collections;

public partial class CoinFx
{
    const float Interval = 0.1f;
    const float MaxDelay = 0.3f;
    const int StarsAtStart = 24, StarsAtLanding = 8;

    readonly List<Burst> bursts = [];
    FlyingIcons? flyingIcons;

    /// <summary>One call of the effect.</summary>
    sealed class Burst(Action? onLanded, Action? onEnded)
    {
        public int Flying;
        public int Landed;

        public void Land()
        {
            Flying--;
            Landed++;
            onLanded?.Invoke();
        }

        public void End() => onEnded?.Invoke();
    }

    IEnumerator Fly(Burst burst, int idx, Vector2 start, int count, bool isDelayed)
    {
        yield return Wait.Frame;
        var taken = (flyingIcons ??= new(Owner)).Take(count);
        burst.Flying = taken.Count;
        if (taken.Count == 0) Finish(burst);
        else Sparkle(StarsAtStart, start);
        foreach (var icon in taken)
        {
            Launch(icon, burst, idx, start, Interval + (isDelayed ? Dice.Shared.NextSingle() * MaxDelay : 0));
            yield return Wait.Realtime(Interval);
        }
    }

    void Launch(SceneObject icon, Burst burst, int idx, Vector2 start, float delay)
    {
        FlyingIcons.Show(icon, icons.ElementAtClamped(idx), start, 0);
        var scatter = new Vector2(Dice.Between(-1, 1), Dice.Between(-1, 1)) * radius;
        icon.MoveTo(start + scatter, delay + moveTime).Ease(Ease.OutQuart).Unscaled().Id(this);
        icon.ScaleTo(1, moveTime).Delay(delay).Ease(Ease.OutBack).Unscaled().Id(this)
            .OnDone(() => FlyToCounter(icon, burst, endPos.ElementAtClamped(idx)));
    }

    void FlyToCounter(SceneObject icon, Burst burst, SceneObject? counter)
    {
        var from = icon.Position;
        var curvature = FlyingIcons.PickCurvature(from, counter.Exists() ? counter.Position : from);
        Tweening.Value(0, 1, moveTime, progress =>
        {
            var to = counter.Exists() ? counter.Position : from;
            icon.Position = FlyingIcons.PointOnCurve(from, to, curvature, progress);
            icon.LocalScale = new Vector2(1 - 0.3f * progress);
            icon.LocalRotation = curvature * 120 * MathF.Sin(progress * MathF.PI);
        }, icon).Ease(Ease.InSine).Unscaled().Id(this).OnDone(() => Land(icon, burst, counter));
    }

    void Land(SceneObject icon, Burst burst, SceneObject? counter)
    {
        icon.ActiveSelf = false;
        if (counter.Exists()) AnimateCounter(counter, burst.Landed);
        burst.Land();
        if (burst.Flying == 0) Finish(burst);
    }

    void AnimateCounter(SceneObject counter, int landedBefore)
    {
        Sparkle(StarsAtLanding, counter.Position);
        if (SoundManager.Instance.Exists())
            SoundManager.Instance.PlaySFX(Assets.Clip(landSound), 1, 1 + Math.Min(landedBefore, 12) * 0.06f);
        var pulse = (this, counter);
        Tweens.Kill(pulse);
        counter.ScaleTo(1.2f, 0.25f).Unscaled().Id(pulse).OnDone(() => counter.ScaleTo(1, 0.2f).Unscaled().Id(pulse));
    }

    void Sparkle(int count, Vector2 position) => sparkles?.Emit(count, sparkles.Owner.FromWorld(position));

    void Finish(Burst burst)
    {
        if (bursts.Remove(burst)) burst.End();
    }
}
