using Fazzle;

namespace Game.Tests;

public sealed class LevelTests
{
    public static TheoryData<string> Games => [.. PuzzleTable.Games.Select(static game => game.Name)];

    /// <summary>Each level starts without warnings, survives a few presses, and leaves nothing behind.</summary>
    [Theory]
    [MemberData(nameof(Games))]
    public void Every_level_can_be_played(string game)
    {
        var warnings = new List<string>();
        Log.Written += OnLogWritten;
        try
        {
            var levels = 1;
            for (var level = 1; level <= levels; level++)
            {
                using var visit = new PuzzleVisit(game, level);
                // A level that can't be built is left out with a warning.
                Assert.True(warnings.Count == 0, warnings.FirstOrDefault());
                Assert.True(level == PuzzleVisit.Game.ID_Mini % 100, $"assets/puzzles/{game}/{level}.json is missing");
                levels = PuzzleVisit.Manager.miniGames.Count;
                Play(visit);
                PuzzleVisit.Manager.Owner.DestroyNow();
                visit.Host.Run(1);
                Assert.Equal(1, Time.Scale);
            }
            // The flappy bird needs only one level, which is endless.
            Assert.True(levels >= 5 || game == "flappy-bird", $"only {levels} levels");
        }
        finally
        {
            Log.Written -= OnLogWritten;
        }
        Assert.True(warnings.Count == 0, warnings.FirstOrDefault());

        void OnLogWritten(string kind, string text)
        {
            if (kind is "warn" or "error") warnings.Add(text);
        }
    }

    static void Play(PuzzleVisit visit)
    {
        Scenes.Find<TapController>()?.TapToPlay();
        (PuzzleVisit.Game as VoiceGame)?.modeUI.OnTapClicked();
        Assert.True(PuzzleVisit.Game.isStart);
        for (var press = 0; press < 4; press++)
        {
            visit.Host.Hold(Vector2.Zero);
            visit.Host.Run(0.2f);
            visit.Host.Lift();
            visit.Host.Run(0.3f);
        }
    }
}
