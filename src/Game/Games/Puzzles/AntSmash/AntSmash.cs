namespace Fazzle;

/// <summary>A big hand slaps one spot on the ants' path; only those with the target load may be under it.</summary>
public sealed class AntSmash : AbsMiniGame
{
    public const int AntLayer = 7;
    const float SwingDegrees = -100;
    const float SecondsToHit = 0.086f, SecondsToRest = 0.07f, SecondsToRise = 0.1f, SecondsOfBurst = 0.15f, SecondsToSink = 0.12f;

    /// <summary>Number of ants with the target load to hit.</summary>
    public required int requirement;

    /// <summary>Number of ants with the target load that the player has hit.</summary>
    public int currentProgress;

    /// <summary>The spot that the hand slaps.</summary>
    public required SceneObject checkPoint;
    public required Vector2 checkSize;
    public required AntGenerate antGenerate;
    public required Label text;

    /// <summary>Sprites of the loads in the jar, one for each point.</summary>
    public required SceneObject[] collected;
    public required SceneObject hand, burst;

    /// <summary>Seconds that the hand takes to come down.</summary>
    public required float duration;
    public bool isSmash;

    readonly List<Collider> hit = [];

    /// <summary>Number of loads that have reached the jar; the others are still flying.</summary>
    int loadsInJar;

    protected override SceneObject? WinFocus => Owner.Find("Jar");

    public override void Initialize(DataMiniGame? data)
    {
        base.Initialize(data);
        antGenerate.Generate();
        ShowProgress();
    }

    protected override void OnTap()
    {
        if (isSmash) return;
        isSmash = true;
        SoundManager.Instance.PlaySFX("Swing");
        new Sequence(hand)
            .Append(hand.RotateBy(SwingDegrees, duration).Ease(Ease.InBack))
            .Gap(SecondsToRest)
            .Append(hand.RotateBy(-SwingDegrees, SecondsToRise))
            .OnDone(() => isSmash = false);
        Tweening.Call(SecondsToHit, Slap, this).Unscaled();
    }

    protected override void OnWin()
    {
        antGenerate.EndGame();
        base.OnWin();
    }

    protected override void OnLose()
    {
        base.OnLose();
        if (isLose) antGenerate.EndGame();
    }

    void Slap()
    {
        SoundManager.Instance.PlaySFX("Slap");
        burst.ActiveSelf = true;
        Tweening.Call(SecondsOfBurst, () => burst.ActiveSelf = false, burst);
        ShakeCamera(0.05f, 0.15f);
        Physics.InBox(checkPoint.Position, checkSize, 0, hit, 1 << AntLayer);
        foreach (var collider in hit)
        {
            var ant = collider.Get<Ant>();
            if (ant.isDead) continue;
            ant.Dead();
            if (ant.id == 0) AddPoint();
            else Lose(ant.Owner.Position);
        }
    }

    void AddPoint()
    {
        if (IsDecided) return;
        currentProgress++;
        PlayProgressSound("Correct", (float)currentProgress / requirement);
        ShowProgress();
        Tweening.Call(Ant.SecondsToFly, Collect, this);
        if (currentProgress == requirement) Win();
    }

    /// <summary>Drops a load to its final position from the centre of the jar, where its flight ended.</summary>
    void Collect()
    {
        var load = collected[loadsInJar];
        loadsInJar++;
        var position = load.LocalPosition;
        load.LocalPosition = Vector2.Zero;
        load.ActiveSelf = true;
        load.MoveLocalTo(position, SecondsToSink).Ease(Ease.InQuad);
    }

    void ShowProgress() => text.SetTextByKey("puzzle_target", currentProgress, requirement);
}
