using Fazzle;

/// <summary>Plays the games in which a passing target must be hit.</summary>
static class HittingPlayers
{
    /// <summary>Slaps when a target ant is under the hand, and no other ant; a hasty player ignores the others.</summary>
    public static void AntSmash(PuzzleTry attempt)
    {
        const float fall = 0.086f, ahead = 0.2f;
        var game = attempt.GameAs<AntSmash>();
        var handX = game.checkPoint.Position.X;
        var halfWidth = game.checkSize.X / 2 + 0.25f;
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
                var distance = MathF.Abs(x + speed * (fall + ahead) - handX);
                if (ant.id == 0) isTargetBelow |= distance < halfWidth * 0.35f;
                else isClear &= distance > halfWidth + 0.3f || attempt.Trial.Player.Haste > 0;
            }
            if (!isTargetBelow || !isClear || game.isSmash) continue;
            attempt.Wait(ahead - PuzzleTry.TapDelay + attempt.Trial.TimingError());
            attempt.Tap();
            attempt.Wait(attempt.Trial.Player.Reaction);
        }
    }

    /// <summary>Shoots when the falling apple is about to cross the arrow's line.</summary>
    public static void ShotApple(PuzzleTry attempt)
    {
        var game = attempt.GameAs<ShotApple>();
        var line = game.arrowPoint.Position.Y;
        foreach (var apple in game.apples)
        {
            while (!attempt.IsOver && apple.Get<Body>().Kind != BodyKind.Dynamic) attempt.Step();
            // People judge a free fall well, so compute it exactly.
            var fall = MathF.Sqrt(2 * (apple.Position.Y - line) / -Physics.Gravity.Y);
            var flight = 0.2f * MathF.Sqrt((apple.Position.X - game.arrowPoint.Position.X - 0.7f) / 9.8f);
            attempt.Wait(fall - flight - PuzzleTry.TapDelay + attempt.Trial.TimingError());
            if (attempt.IsOver) return;
            attempt.Tap();
        }
    }
}
