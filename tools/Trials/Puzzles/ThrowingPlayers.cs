using Fazzle;

/// <summary>Plays the games in which something is thrown at the right moment.</summary>
static class ThrowingPlayers
{
    /// <summary>Throws when the gaps of all stones are about to line up at the bottom.</summary>
    public static void BallonDart(PuzzleTry attempt)
    {
        const float flight = 0.07f, lookAhead = 0.25f;
        var stones = attempt.GameAs<BallonDart>().stones;
        attempt.Wait(attempt.Trial.Player.Reaction + 0.5f);
        var before = Array.ConvertAll(stones, static s => s.LocalRotation);
        while (!attempt.IsOver)
        {
            attempt.Step();
            var isOpen = true;
            for (var i = 0; i < stones.Length; i++)
            {
                var rotation = stones[i].LocalRotation;
                var speed = (rotation - before[i]) / Trial.FrameSeconds;
                before[i] = rotation;
                var angle = MathF.IEEERemainder(rotation + speed * (flight + lookAhead), 360);
                isOpen &= MathF.Abs(angle) < 6;
            }
            if (!isOpen) continue;
            attempt.Wait(lookAhead - PuzzleTry.TapDelay + attempt.Trial.TimingError());
            attempt.Tap();
            return;
        }
    }

    /// <summary>Lets go in the middle of the period in which the ball would fall through the ring.</summary>
    public static void BasketballAndRope(PuzzleTry attempt)
    {
        const float step = 0.01f, ringHalf = 0.5f, soonest = 0.3f;
        var game = attempt.GameAs<BasketballAndRope>();
        var ring = attempt.Game.Owner.Get("Win").Position;
        attempt.Wait(attempt.Trial.Player.Reaction + 0.5f);
        var first = 0f;
        var last = 0f;
        for (var ahead = soonest; ahead < 8 && last == 0; ahead += step)
        {
            var isHit = MathF.Abs(LandingX(game, game.SwingTime + ahead, ring.Y) - ring.X) < ringHalf;
            if (isHit && first == 0) first = ahead;
            if (isHit || first == 0) continue;
            // A very short period is too hard to hit, so the player waits for the next one.
            if (ahead - first < 0.1f) first = 0;
            else last = ahead;
        }
        attempt.Wait((first + last) / 2 - PuzzleTry.TapDelay + attempt.Trial.TimingError());
        attempt.Tap();
    }

    /// <summary>Returns the x at which a ball released at a given time falls past a given height.</summary>
    static float LandingX(BasketballAndRope game, float time, float height)
    {
        const float timeStep = 0.01f;
        var position = BallAt(game, time);
        var gravity = -Physics.Gravity.Y;
        var speed = (position - BallAt(game, time - timeStep)) / timeStep;
        var rise = speed.Y * speed.Y + 2 * gravity * (position.Y - height);
        return rise < 0 ? float.MaxValue : position.X + speed.X * (speed.Y + MathF.Sqrt(rise)) / gravity;
    }

    static Vector2 BallAt(BasketballAndRope game, float time)
    {
        var position = game.allBody[0].Position;
        for (var i = 0; i < game.allBody.Length; i++)
        {
            var below = i < game.allBody.Length - 1 ? game.allBody[i + 1].LocalPosition.Y : -154 / LevelBuilding.PixelsPerUnit;
            var (sin, cos) = MathF.SinCos(game.AngleAt(time, i) * MathF.PI / 180);
            position += below * new Vector2(-sin, cos);
        }
        return position;
    }
}
