namespace Fazzle.KnifesHit;

/// <summary>Turns the log at a series of speeds, repeated in a loop, with a smooth change from each to the next.</summary>
sealed class LogRotation : Component
{
    const float SecondsToChange = 0.3f;

    /// <summary>The speeds. X: degrees a second. Y: for how many seconds.</summary>
    public required Vector2[] turns;

    float elapsed, speed;
    int step;

    protected override void OnStart() => speed = turns[^1].X;

    protected override void OnFrame()
    {
        elapsed += Time.Delta;
        if (elapsed >= turns[step].Y)
        {
            elapsed -= turns[step].Y;
            step = (step + 1) % turns.Length;
        }
        // Approaches the new speed exponentially: 95% of the change is done after SecondsToChange.
        speed += (turns[step].X - speed) * Math.Min(1, Time.Delta * 3 / SecondsToChange);
        Owner.LocalRotation += speed * Time.Delta;
    }
}
