namespace Fazzle;

/// <summary>Blocks rise and sink one after another; each tap stops one. Then a ball is pushed over them and must reach its house.</summary>
public sealed class MatchingWay : AbsMiniGame
{
    const float SecondsToPush = 1, StandstillSpeed = 0.1f, MinForwardRatio = 0.1f;

    /// <summary>Blocks count as level when the step between them is smaller than this.</summary>
    const float PerfectStep = 0.025f;
    const float HalfBlock = 3.2f;

    /// <summary>Start of the current block's path. It moves on by one column with each block.</summary>
    public required SceneObject startPoint;

    /// <summary>End of the current block's path. It moves on together with the start.</summary>
    public required SceneObject endPoint;
    public required float speed;

    /// <summary>Distance from one column to the next.</summary>
    public required float distance;

    /// <summary>Makes the block with the given number.</summary>
    public required Func<int, SceneObject> newBlock;
    public required int blockCount;

    /// <summary>The ball that is pushed over the blocks.</summary>
    public required SceneObject circleObject;

    /// <summary>The house that the ball must reach.</summary>
    public required SceneObject goal;

    /// <summary>Impulse that pushes the ball.</summary>
    public required float forceAmount;
    public int currentBlock;

    bool forceApplied;
    float lastTop = float.MinValue;

    /// <summary>The block that moves.</summary>
    public SceneObject movingObject { get; private set; } = null!;

    protected override SceneObject? WinFocus => goal;
    protected override bool HidesFrameAd => true;

    public override void Initialize(DataMiniGame? data)
    {
        base.Initialize(data);
        circleObject.Get<CheckObjectWin>().onWin += Win;
        MoveNext();
    }

    protected override void OnTap()
    {
        if (currentBlock >= blockCount) return;
        PlayProgressSound("Placing", (float)currentBlock / blockCount);
        Tweens.Kill(movingObject);
        movingObject.PunchScale(0.05f, 0.2f, 2);
        var top = movingObject.Position.Y;
        if (MathF.Abs(top - lastTop) < PerfectStep) Praise(movingObject.Position + new Vector2(0, HalfBlock));
        lastTop = top;

        currentBlock++;
        if (currentBlock == blockCount)
        {
            circleObject.PunchScale(0.2f, SecondsToPush, 6);
            Tweening.Call(SecondsToPush, Push, this).Unscaled();
            return;
        }
        var toNextColumn = new Vector2(distance, 0);
        startPoint.Position += toNextColumn;
        endPoint.Position += toNextColumn;
        MoveNext();
    }

    protected override void OnFixedUpdate()
    {
        if (forceApplied && !IsDecided) CheckGameLose();
    }

    protected override void OnWin()
    {
        circleObject.Get<Body>().Simulated = false;
        circleObject.MoveXTo(goal.Position.X, 0.3f).Ease(Ease.OutSine);
        goal.PunchScale(0.2f, 0.6f, 3);
        SoundManager.Instance.PlaySFX("Correct");
        base.OnWin();
    }

    void MoveNext()
    {
        movingObject = newBlock(currentBlock);
        movingObject.Position = startPoint.Position;
        movingObject.SwingTo(endPoint.Position, speed);
    }

    void Push()
    {
        SoundManager.Instance.PlaySFX("Throw");
        circleObject.Get<Body>().ApplyImpulse(new Vector2(forceAmount, 0));
        forceApplied = true;
    }

    /// <summary>Loses the level if the ball has stopped, rolls back or falls.</summary>
    void CheckGameLose()
    {
        var body = circleObject.Get<Body>();
        var ballSpeed = body.Velocity.Length();
        if (ballSpeed >= StandstillSpeed && body.Velocity.X / ballSpeed >= MinForwardRatio) return;
        // Stops the ball, which would otherwise fall out of the ring that marks the mistake.
        body.Simulated = false;
        LoseWithSound(circleObject.Position);
    }
}
