using System.Collections;

namespace Fazzle;

/// <summary>Apples shake and fall one after another; an arrow must hit one of them as it falls.</summary>
public sealed class ShotApple : AbsMiniGame
{
    const float SecondsOfFlight = 0.116f, PerfectOffset = 0.12f, SecondsToLoad = 1;

    /// <summary>Makes an arrow at the given position.</summary>
    public required Func<Vector2, Arrow> arrowPreb;

    /// <summary>Where an arrow is loaded.</summary>
    public required SceneObject arrowPoint;

    /// <summary>Where an arrow ends in the board.</summary>
    public required SceneObject treeWinPos;
    public required SceneObject bow;
    public required BowString bowString;

    /// <summary>Shows where the arrow will fly.</summary>
    public required SceneObject aim;

    /// <summary>The apples in the order in which they fall.</summary>
    public required SceneObject[] apples;

    /// <summary>Seconds for which each apple shakes, and from its fall until the next one shakes.</summary>
    public required (float Shake, float Delay)[] times;

    /// <summary>The arrow that is loaded or flying; null until the next one is loaded.</summary>
    public Arrow? arrow;

    bool isFlying;

    protected override SceneObject? WinFocus => Owner.Find("Board");

    public override void Initialize(DataMiniGame? data)
    {
        base.Initialize(data);
        CreateArrow();
    }

    protected override void OnBegin() => Run(FallApples());

    protected override void OnTap()
    {
        if (arrow == null || isFlying) return;
        isFlying = true;
        var shot = arrow.Owner;
        // The collider was off until now, as an apple might have fallen on it.
        arrow.Get<BoxCollider>().IsOn = true;
        SoundManager.Instance.PlaySFX("Arrow");
        Tweens.Kill(shot, complete: true);
        Tweens.Kill(bow, complete: true);
        bow.PunchScale(0.1f, 0.3f, 4);
        bowString.Release();
        aim.ActiveSelf = false;
        // Waits for one more physics step: if frames are slow, a hit on the way is reported only then.
        shot.MoveXTo(treeWinPos.Position.X, SecondsOfFlight).Ease(Ease.InQuad)
            .OnDone(() => Tweening.Call(Time.FixedStep, () => Stick(shot), shot));
    }

    protected override void OnWin()
    {
        SoundManager.Instance.PlaySFX("darts");
        ShakeCamera(0.08f, 0.2f);
        base.OnWin();
    }

    /// <summary>Leaves a missed arrow in the board, and loads the next one.</summary>
    void Stick(SceneObject shot)
    {
        shot.Get<BoxCollider>().IsOn = false;
        arrow = null;
        SoundManager.Instance.PlaySFX("darts");
        Tweening.Call(SecondsToLoad, CreateArrow, this).Unscaled();
    }

    void HitApple(Arrow shot)
    {
        Scatter("shot-apple/juice", shot.Owner.Position, 12, 5);
        if (MathF.Abs(shot.hitOffset) < PerfectOffset) Praise(shot.Owner.Position);
        Win();
    }

    void CreateArrow()
    {
        if (IsDecided) return;
        isFlying = false;
        var loaded = arrowPreb(arrowPoint.Position);
        loaded.hit += () => HitApple(loaded);
        arrow = loaded;
        bowString.Draw();
        aim.ActiveSelf = true;
    }

    IEnumerator FallApples()
    {
        for (var i = 0; i < apples.Length; i++)
        {
            var apple = apples[i];
            var (secondsToShake, secondsToNext) = times[i];
            Scatter("shot-apple/leaf", apple.Position, 5, 1.5f);
            apple.Shake(secondsToShake, 0.1f, (int)(secondsToShake * 7));
            yield return Wait.Seconds(secondsToShake);
            SoundManager.Instance.PlaySFX("Drop");
            apple.Get<Body>().Kind = BodyKind.Dynamic;
            yield return Wait.Seconds(secondsToNext);
        }
        LoseWithSound(apples[^1].Position);
    }
}
