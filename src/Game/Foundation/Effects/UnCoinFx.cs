using System.Collections;

/// <summary>
/// Flies icons from the matching counter to what is bought or built, even while the game is paused.
/// This is only visual: charge the whole price first.
/// </summary>
public sealed class UnCoinFx : SceneSingleton<UnCoinFx>
{
    const float Interval = 0.05f;
    const float MinMoveTime = 0.1f;
    const float JumpTime = 1;

    /// <summary>Seconds until the button and the target pulse for an icon; a little less for each further icon.</summary>
    public float moveTime = 0.5f;

    /// <summary>One icon for each kind of price.</summary>
    public required List<Sprite> icons;

    /// <summary>The counter of each kind, from which its icons leave.</summary>
    public required List<SceneObject> startPos;

    /// <summary>Particles where an icon lands.</summary>
    public required Particles landParticles;

    readonly List<Spending> spendings = [];
    FlyingIcons? flyingIcons;

    /// <summary>
    /// Flies <paramref name="coinCount"/> icons, or as many as are available. <paramref name="callBack"/> runs exactly once:
    /// after the last landing, at once if no icon can fly, or when the effect is disabled.
    /// </summary>
    public void PlayFx(Action? callBack, int idx, SceneObject? transButton, SceneObject? PosTarget, SceneObject PosEnd, int coinCount)
    {
        if (!IsLive)
        {
            callBack?.Invoke();
            return;
        }
        var spending = new Spending(callBack, PosEnd, transButton, PosTarget);
        spendings.Add(spending);
        Run(Fly(spending, idx, coinCount));
    }

    protected override void OnDisable()
    {
        Tweens.Kill(this);
        flyingIcons?.HideAll();
        var unfinished = spendings.ToArray();
        spendings.Clear();
        foreach (var spending in unfinished)
        {
            ResetScale(spending.Button);
            ResetScale(spending.Target);
            spending.Ended?.Invoke();
        }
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
        if (spending.End.Exists()) landParticles.Emit(6, landParticles.Owner.FromWorld(spending.End.Position));
        spending.Flying--;
        if (spending.Flying == 0) Finish(spending);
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

    /// <summary>One call of the effect.</summary>
    sealed class Spending(Action? onEnded, SceneObject end, SceneObject? button, SceneObject? target)
    {
        public int Flying;

        public Action? Ended => onEnded;
        public SceneObject End => end;
        public SceneObject? Button => button;
        public SceneObject? Target => target;
    }
}
