using Fazzle;

/// <summary>Plays the games in which a line must be just long enough to go round a figure.</summary>
static class LinePlayers
{
    const float ErrorFactorWithoutMarker = 2.2f;

    public static void Wrap(PuzzleTry attempt)
    {
        var game = attempt.GameAs<LineWrapping>();
        attempt.Wait(attempt.Trial.Player.Reaction);
        // The player estimates the length of the outline by eye, and more exactly if a marker shows it.
        var error = attempt.Trial.AimingError().X * (game.goal != null ? 1 : ErrorFactorWithoutMarker);
        // The line may be up to "expand" percent longer than the outline; half of that is the safest.
        var targetLength = game.startPoint.Y + game.totalLength * (1 + game.expand / 200) + error;
        attempt.Press();
        while (!attempt.IsOver && game.endPoint.Y + game.speed * Trial.FrameSeconds < targetLength) attempt.Step();
        attempt.Wait(Math.Max(0, attempt.Trial.TimingError()));
        attempt.Lift();
    }
}
