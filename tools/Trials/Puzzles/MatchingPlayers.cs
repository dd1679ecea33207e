using Fazzle;

/// <summary>Plays the games in which a moving thing must be stopped at the right moment.</summary>
static class MatchingPlayers
{
    public static void MatchingGame(PuzzleTry attempt)
    {
        var game = attempt.The<MatchingGame>();
        attempt.Wait(attempt.Trial.Player.Reaction + 0.5f);
        attempt.TapAtZero(() => game.moveType == 0
            ? game.movingObject.Position.Y - game.winPosition.Position.Y
            : game.movingObject.Position.X - game.winPosition.Position.X, fastest: 5);
    }
}
