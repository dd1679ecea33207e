using Fazzle;

/// <summary>Plays the games in which a passing target must be hit.</summary>
static class HittingPlayers
{
    /// <summary>Slaps when only target ants will be under the hand; a hasty player ignores the others.</summary>
    public static void AntSmash(PuzzleTry attempt)
    {
        const float secondsToHit = 0.086f, lookAhead = 0.2f, halfAnt = 0.25f, safetyMargin = 0.3f;
        // The player aims for the middle of the hand.
        const float aimedPart = 0.35f;
        var game = attempt.GameAs<AntSmash>();
        var handX = game.checkPoint.Position.X;
        // Ants closer to the centre of the hand than this are hit.
        var reach = game.checkSize.X / 2 + halfAnt;
        var positions = new Dictionary<Ant, float>();
        while (!attempt.IsOver)
        {
            attempt.Step();
            var isTargetBelow = false;
            var isClear = true;
            foreach (var ant in game.antGenerate.antsList)
            {
                var x = ant.Owner.Position.X;
                // The speed of a new ant is known only from its second frame on.
                isClear &= positions.ContainsKey(ant);
                var speed = (x - positions.GetValueOrDefault(ant, x)) / Trial.FrameSeconds;
                positions[ant] = x;
                if (ant.isDead) continue;
                var distance = MathF.Abs(x + speed * (secondsToHit + lookAhead) - handX);
                if (ant.id == 0) isTargetBelow |= distance < reach * aimedPart;
                else isClear &= distance > reach + safetyMargin || attempt.Trial.Player.Haste > 0;
            }
            if (!isTargetBelow || !isClear || game.isSmash) continue;
            attempt.Wait(lookAhead - PuzzleTry.TapDelay + attempt.Trial.TimingError());
            attempt.Tap();
            attempt.Wait(attempt.Trial.Player.Reaction);
        }
    }

    /// <summary>Shoots when the falling apple is about to cross the arrow's line.</summary>
    public static void ShotApple(PuzzleTry attempt)
    {
        const float halfArrow = 0.7f, fullFlight = 0.2f, fullDistance = 9.8f;
        var game = attempt.GameAs<ShotApple>();
        var line = game.arrowPoint.Position.Y;
        foreach (var apple in game.apples)
        {
            while (!attempt.IsOver && apple.Get<Body>().Kind != BodyKind.Dynamic) attempt.Step();
            // People judge a free fall well, so compute it exactly.
            var fall = MathF.Sqrt(2 * (apple.Position.Y - line) / -Physics.Gravity.Y);
            // The arrow's flight is only estimated. It accelerates, so the time grows with the square root of the distance.
            var flight = fullFlight * MathF.Sqrt((apple.Position.X - game.arrowPoint.Position.X - halfArrow) / fullDistance);
            attempt.Wait(fall - flight - PuzzleTry.TapDelay + attempt.Trial.TimingError());
            if (attempt.IsOver) return;
            attempt.Tap();
        }
    }
}
