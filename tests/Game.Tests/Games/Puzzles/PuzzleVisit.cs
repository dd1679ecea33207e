using Fazzle;
using Simulator;

namespace Game.Tests;

/// <summary>A collection of puzzles without the hub: a game by name, or levels made for the test.</summary>
sealed class PuzzleVisit : IDisposable
{
    const string Scene = "Puzzle test", Key = "TestLevel";

    public readonly HeadlessHost Host;

    public PuzzleVisit(string game, int level = 1) => Host = Start(game, (game, level), static () => { });

    public PuzzleVisit(params (string Name, Action<SceneObject> Build)[] levels) =>
        Host = Start(Scene, (Key, 1), () => Scenes.Register(Scene, () =>
        {
            SoundObjects.Build();
            PimbrelMain.PuzzleFrameLayout.EnsureBuilt();
            new SceneObject("Collection").Add(new LevelManagerMiniGame
            {
                miniGames = [.. levels.Select(static l => new LevelTemplate(l.Name, l.Name, l.Build))],
                dataMiniGame = new MiniGameSO { listData = [new DataMiniGame { ID = 1, timePlay = 3, countPlayAgain = 2 }] },
                LevelID = Key,
                typeMission = EMission.Game_MatchChallenge_ConsecutiveLevels,
            });
        }));

    /// <summary>Opens a whole collection, as the games tab does.</summary>
    public PuzzleVisit(int number) =>
        Host = Start(Scene, (Key, 1), () => Scenes.Register(Scene, () => Templates.Create($"MiniGame/MiniGame{number}")));

    public static LevelManagerMiniGame Manager => Scenes.Find<LevelManagerMiniGame>()!;
    public static AbsMiniGame Game => Manager.currentMiniGame!.Get<AbsMiniGame>();
    public static int Hearts => PimbrelMain.UIMinigameManager.Instance!.timerAndHearUI.countHeartList;

    public static string Score => PimbrelMain.UIMinigameManager.Instance!.textScore.Text;

    /// <summary>Returns how many audio sources are playing a sound.</summary>
    public static int CountPlaying(string sound) => Scenes.FindAll<AudioSource>().Count(s => s.IsPlaying && s.Clip!.Name == sound);

    /// <summary>Checks that something comes at least every 7 seconds, but not twice within 5.</summary>
    public void AssertComesEveryFewSeconds<T>(Predicate<T> isWanted) where T : Component
    {
        for (var i = 0; i < 2; i++)
        {
            Assert.True(Host.RunUntil(HasCome, 7.1f));
            foreach (var item in Scenes.FindAll<T>().FindAll(isWanted)) item.Owner.DestroyNow();
        }
        Assert.False(Host.RunUntil(HasCome, 4.9f));

        bool HasCome() => Scenes.FindAll<T>().Exists(isWanted);
    }

    static HeadlessHost Start(string scene, (string Key, int Value) level, Action register)
    {
        var host = new HeadlessHost(new GameSetup(() =>
        {
            Simulation.Setup.Register();
            register();
            Prefs.SetInt(level.Key, level.Value);
        }, scene));
        host.Run(0.5f);
        return host;
    }

    public void Dispose() => Host.Dispose();
}
