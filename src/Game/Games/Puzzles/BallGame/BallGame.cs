namespace Fazzle;

/// <summary>A tap on a button drops one of its balls; all must land in the crate, and none on the spikes.</summary>
public sealed class BallGame : AbsMiniGame
{
    const float SecondsToWin = 2, MaxWait = 5;

    public required Ball[] balls;

    /// <summary>Parent of the dropped balls.</summary>
    public required SceneObject container;
    public required CheckLose spikes;
    public required SceneObject crate;

    /// <summary>Leftmost and rightmost X of the sliding crate.</summary>
    public required Vector2 crateRange;
    public required float ballScale;

    readonly HashSet<SceneObject> caught = [];
    int totalCount;

    /// <summary>Seconds since the last remaining ball was dropped.</summary>
    float waitTime;

    protected override SceneObject? WinFocus => crate;

    public override void Initialize(DataMiniGame? data)
    {
        base.Initialize(data);
        totalCount = balls.Sum(static ball => ball.count);
        foreach (var ball in balls) Show(ball);
        spikes.onLose += BallLose;
    }

    protected override void OnTap()
    {
        if (Physics.At(Pointer)?.Owner is not { } button || Array.Find(balls, b => b.name == button.Name) is not { } ball)
        {
            if (container.Children.Count == 0) GuidingHand?.ShowAgain();
            return;
        }
        Tweens.Kill(button, complete: true);
        button.PunchScale(-0.12f, 0.2f, 1);
        if (ball.count == 0)
        {
            SoundManager.Instance.PlaySFX("Click");
            return;
        }
        SoundManager.Instance.PlaySFX("Ballon");
        Tweens.Kill(ball.pipe, complete: true);
        ball.pipe.PunchScale(0.16f, 0.3f, 2);
        var dropped = ball.prefab(container);
        dropped.Position = ball.spawnPosition.Position;
        dropped.LocalScale = new Vector2(ballScale);
        ball.count--;
        Show(ball);
    }

    protected override void OnUpdateLogic()
    {
        // The catch area is high enough for the top of the heap, but too narrow for a ball that rests on a wall of the crate.
        const float halfWidth = 0.75f, rimHeight = 0.7f;
        for (var i = 0; i < container.Children.Count; i++)
        {
            var ball = container.Children[i];
            var offset = ball.Position - crate.Position;
            if (offset.Y < rimHeight && MathF.Abs(offset.X) < halfWidth && !IsDecided && caught.Add(ball)) Catch(ball);
        }
        if (CheckWin()) waitTime += Time.Delta;
        // Waits for balls that are still falling, but not for ever, as one may be stuck.
        if (waitTime >= (caught.Count == totalCount ? SecondsToWin : MaxWait)) Win();
    }

    // Stops the crate, which would otherwise slide over the ring that marks the mistake.
    protected override void OnLose()
    {
        Tweens.Kill(crate);
        base.OnLose();
    }

    /// <summary>Counts a ball that landed in the crate, and shrinks it so that all of them fit.</summary>
    void Catch(SceneObject ball)
    {
        const float caughtScale = 0.68f;
        ball.ScaleTo(ballScale * caughtScale, 0.25f);
        PlayProgressSound("Correct", (float)caught.Count / totalCount);
        Frame.SetTextScore(caught.Count, totalCount);
        foreach (var side in (string[])["Front", "Back"])
        {
            var part = crate.Get(side);
            Tweens.Kill(part, complete: true);
            part.PunchScale(0.1f, 0.3f, 2);
        }
        // The win comes only after a pause, but the player is rewarded at once.
        if (caught.Count == totalCount) Praise(crate.Position);
    }

    bool CheckWin() => Array.TrueForAll(balls, static ball => ball.count == 0);

    void BallLose(SceneObject ball)
    {
        ball.Get<Body>().Simulated = false;
        ball.ScaleTo(new Vector2(1.5f, 0), 0.15f);
        if (IsDecided) return;
        SoundManager.Instance.PlaySFX("Explose");
        ShakeCamera(0.1f, 0.25f);
        Lose(ball.Position);
    }

    static void Show(Ball ball) => ball.text.SetValue(ball.count);
}
