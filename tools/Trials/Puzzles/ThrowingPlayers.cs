using Fazzle;

/// <summary>Plays the games in which something is thrown at the right moment.</summary>
static class ThrowingPlayers
{
    /// <summary>Throws when the gaps of all stones are about to stand below together.</summary>
    public static void BallonDart(PuzzleTry attempt)
    {
        const float flight = 0.07f, halfGap = 26;
        var stones = attempt.Game.Owner.Children.Where(static o => o.Name == "stone").ToArray();
        var before = Array.ConvertAll(stones, static s => s.LocalRotation);
        attempt.Wait(attempt.Trial.Player.Reaction + 0.5f);
        while (!attempt.IsOver)
        {
            attempt.Step();
            var isOpen = true;
            for (var i = 0; i < stones.Length; i++)
            {
                var now = stones[i].LocalRotation;
                var speed = (now - before[i]) * 60;
                before[i] = now;
                // He sees it coming a quarter of a second before.
                var then = MathF.IEEERemainder(now + speed * (flight + 0.25f), 360);
                isOpen &= MathF.Abs(then) < (stones.Length > 1 ? halfGap * 0.6f : 6);
            }
            if (!isOpen) continue;
            attempt.Wait(0.25f - 2 / 60f + attempt.Trial.MissedSeconds());
            attempt.Tap();
            return;
        }
    }
}
