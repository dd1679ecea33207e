namespace Fazzle;

/// <summary>Comes to taste the melon now and then, and stings a hand that goes on picking. Sometimes it only looks in.</summary>
public sealed class MelonBee : Component
{
    const float SecondsToCome = 0.75f;

    /// <summary>Where it sits, and where it waits out of sight.</summary>
    public Vector2 seat, home;
    public Vector2 pause;
    public float stay;

    /// <summary>How often, of ten times, it turns round on the way.</summary>
    public int feints;

    /// <summary>It sits on the melon, or nearly.</summary>
    public bool IsThere => Vector2.Distance(Owner.Position, seat) < 0.9f;

    public void Begin() => Tweening.Call(Dice.Between(pause.X, pause.Y), Visit, this);

    public void Stop() => Tweens.Kill(this);

    void Visit()
    {
        SoundManager.Instance.PlaySFX("birdFly");
        var isFeint = Dice.Shared.Next(10) < feints;
        var end = isFeint ? Vector2.Lerp(home, seat, 0.45f) : seat;
        new Sequence(this)
            .Call(() => Face(end))
            .Append(Owner.MoveTo(end, SecondsToCome).Ease(Ease.OutSine))
            .Gap(isFeint ? 0.1f : stay)
            .Call(() => Face(home))
            .Append(Owner.MoveTo(home, SecondsToCome).Ease(Ease.InSine))
            .OnDone(Begin);
    }

    void Face(Vector2 goal) => Owner.LocalScale = new Vector2(goal.X > Owner.Position.X ? 1 : -1, 1);
}
