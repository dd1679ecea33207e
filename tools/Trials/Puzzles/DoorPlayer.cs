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
            attempt.Wait(1 + 2 * attempt.Trial.Chance.NextSingle());
            attempt.Lift();
            attempt.Wait(breath + MathF.Abs(attempt.Trial.MissedSeconds()));
        }
    }

    static void Tap(PuzzleTry attempt)
    {
        const float nearly = 0.3f, lowEnough = 0.55f, least = 0.02f;
        var game = attempt.The<VoiceLoudDetect>();
        var (looked, mistake, before) = (-1, 0, 0f);
        for (var held = 0; !attempt.IsOver; attempt.Step())
        {
            if (game.currentIndex >= game.allDoors.Count) continue;
            if (looked != game.currentIndex) (looked, mistake) = (game.currentIndex, (int)MathF.Round(attempt.Trial.MissedUnits().Y / VoiceLoudDetect.Slot));
            // The player notices a mistake when the door bounces back.
            if (game.doorsRoot.LocalPosition.X > before) mistake = 0;
            before = game.doorsRoot.LocalPosition.X;
            var wanted = Math.Max(1, game.allDoors[game.currentIndex].position + mistake);
            if (held == wanted || held > 0 && held < wanted && game.Height < held - nearly) continue;
            if (held > 0) attempt.Lift();
            held = 0;
            if (game.Height > wanted - lowEnough) continue;
            attempt.Wait(Math.Max(least, 0.03f + attempt.Trial.MissedSeconds()));
            // A press lifts the ball to the next height, or to the one after that if it is past the middle.
            held = (int)MathF.Floor(game.Height) + (game.Height % 1 < 0.5f ? 1 : 2);
            attempt.Press();
        }
    }
}
