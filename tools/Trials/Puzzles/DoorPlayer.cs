using Fazzle;

/// <summary>Raises the ball to the hole in the next door and holds it there, by taps or by voice.</summary>
static class DoorPlayer
{
    public static void Play(PuzzleTry attempt)
    {
        if (attempt.Voice == null) Tap(attempt);
        else Sing(attempt);
    }

    /// <summary>A voice lifts the ball to whatever hole comes next, so the player only has to pause for breath.</summary>
    static void Sing(PuzzleTry attempt)
    {
        const float breath = 0.4f;
        while (!attempt.IsOver)
        {
            attempt.Press();
            attempt.Wait(1 + 2 * attempt.Trial.Random.NextSingle());
            attempt.Lift();
            attempt.Wait(breath + MathF.Abs(attempt.Trial.TimingError()));
        }
    }

    static void Tap(PuzzleTry attempt)
    {
        const float tolerance = 0.3f, lowEnough = 0.55f, minDelay = 0.02f;
        var game = attempt.GameAs<VoiceLoudDetect>();
        var index = -1;
        var mistake = 0;
        var before = 0f;
        var heldHeight = 0;
        for (; !attempt.IsOver; attempt.Step())
        {
            if (game.currentIndex >= game.allDoors.Count) continue;
            if (index != game.currentIndex)
            {
                index = game.currentIndex;
                mistake = (int)MathF.Round(attempt.Trial.AimingError().Y / VoiceLoudDetect.SlotHeight);
            }
            // The player notices a mistake when the door bounces back.
            if (game.doorsRoot.LocalPosition.X > before) mistake = 0;
            before = game.doorsRoot.LocalPosition.X;

            var targetHeight = Math.Max(1, game.allDoors[game.currentIndex].position + mistake);
            if (heldHeight == targetHeight || (heldHeight > 0 && heldHeight < targetHeight && game.Height < heldHeight - tolerance))
                continue;
            if (heldHeight > 0) attempt.Lift();
            heldHeight = 0;
            if (game.Height > targetHeight - lowEnough) continue;
            attempt.Wait(Math.Max(minDelay, 0.03f + attempt.Trial.TimingError()));
            // A press lifts the ball to the next height, or to the one after that if it is past the halfway point.
            heldHeight = (int)MathF.Floor(game.Height) + (game.Height % 1 < 0.5f ? 1 : 2);
            attempt.Press();
        }
    }
}
