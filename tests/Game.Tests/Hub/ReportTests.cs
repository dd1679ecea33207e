using System.Text.RegularExpressions;
using Hub;
using PimbrelMain;
using Simulator;

namespace Game.Tests;

public sealed class ReportTests : IDisposable
{
    readonly HeadlessHost host = new(new GameSetup(static () =>
    {
        Simulation.Setup.Register();
        foreach (var (key, value) in HubGame.TutorialsCompleted) Prefs.SetInt(key, value);
        Prefs.SetInt("checkUnlockAllMinigames", 1);
        Prefs.SetInt("HasTutorial", 0);
        Prefs.SetInt("TutorialFishing", 1);
        DataFolder.Write("simulator.json", """{ "ads": { "rules": [{ "load": "NoFill" }] } }"""u8.ToArray());
    }, Simulation.Setup.FirstScene), startTime: HubGame.Start);

    public void Dispose() => host.Dispose();

    [Fact]
    public void Every_try_is_reported_once_when_it_begins_and_once_when_it_ends()
    {
        Assert.True(host.RunUntil(static () => HomeUI.Instance is { IsLive: true }, 15));
        host.Run(0.5f);
        foreach (var row in GameTable.Rows)
        {
            var before = Reports().Length;
            var expected = "play endother";
            MinigamesUI.GoTo(row.game);
            host.Run(4);
            Begin();
            if (Scenes.Find<Fazzle.LevelManagerMiniGame>() is { } puzzles)
            {
                puzzles.PlayAgain();
                host.Run(0.5f);
                Begin();
                Scenes.Find<AbsMiniGame>()!.Win();
                expected += " play win";
            }
            Pimbrel.GameManager.Instance!.exit();
            host.Run(0.5f);
            Assert.Equal((row.game, expected), (row.game, string.Join(' ', Reports()[before..])));
        }
    }

    /// <summary>Begins the level with a tap. A game that listens to the player is first told to use taps instead.</summary>
    void Begin()
    {
        Scenes.Find<Fazzle.VoiceGameModeUI1>()?.OnTapClicked();
        host.Tap(new Vector2(0, -300));
    }

    static string[] Reports() =>
        [.. Regex.Matches(File.ReadAllText(Path.Combine(DataFolder.Root, "simulator.log")),
            """"target":"analytics","method":"LogEvent","arguments":\["level_\w+_\d+_(\w+)"""")
                .Select(static match => match.Groups[1].Value)];
}
