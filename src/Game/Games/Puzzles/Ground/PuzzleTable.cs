namespace Fazzle;

/// <summary>The puzzles of the games tab: which games each collection plays in turn.</summary>
public static class PuzzleTable
{
    static readonly PuzzleGame matchingGame = PuzzleGame.Of<MatchingGameLevel>(1, "matching-game", MatchingGameLayout.Build);

    static readonly Dictionary<int, PuzzleCollection> collections = new()
    {
        [7] = new("MatchLevel", EMission.Game_MatchChallenge_ConsecutiveLevels, matchingGame),
    };

    public static void Register()
    {
        foreach (var (number, collection) in collections)
        {
            collection.Register($"MiniGame/MiniGame{number}");
            foreach (var game in collection.Games) new PuzzleCollection(game.Name, null, game).RegisterScene(game.Name);
        }
    }
}
