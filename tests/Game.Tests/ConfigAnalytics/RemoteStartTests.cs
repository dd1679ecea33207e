using duzero.sdk;
using Simulator;
using Startup;

namespace Game.Tests;

/// <summary>The whole game, started several times from one folder, with and without remote settings.</summary>
public sealed class RemoteStartTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("pimbrel-remote-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>
    /// Starts the game and returns its settings at the hub: seconds of splash, seconds of play before an ad, and promoted games.
    /// </summary>
    (int Splash, int AdsAfter, int Games) Start(string script)
    {
        File.WriteAllText(Path.Combine(folder, "simulator.json"), script);
        using var host = new HeadlessHost(Simulation.Setup, folder);
        Assert.True(host.RunUntil(() => Scenes.Current == ServicesScene.Next && Scenes.FindObject("PopupSplashLoading") == null, 12));
        Assert.True(PimbrelMain.UIManager.Instance != null);
        var settings = ((int)SDKManager.getTimeSplash(), AdsHelper.Instance!.currConfig.fullTimeStart,
            FIRhelper.Instance!.getListGamePromo(9)?.Count ?? 0);
        host.Close();
        return settings;
    }

    [Fact]
    public void Remote_values_apply_at_once_and_are_kept_for_later_starts_without_a_network()
    {
        const string Offline = """{ "web": { "isOffline": true } }""";
        Assert.Equal((8, 0, 0), Start(Offline));
        Assert.Equal((3, 300, 4), Start("{}"));
        Assert.Equal((3, 300, 4), Start(Offline));
        Assert.Equal((5, 300, 4), Start("""{ "remote": { "values": { "time_splash_scr": 5 } } }"""));
        Assert.Equal((5, 60, 4), Start("""
            {
              "remote": {
                "values": {
                  "time_splash_scr": null,
                  "ads_region_android": { /* as for newcomers */ "default": { "fullTimeStart": 60 } }
                }
              }
            }
            """));
        Assert.Equal((5, 60, 4), Start("""{ "remote": { "answer": "Failure" } }"""));
    }

    /// <summary>The value is in milliseconds by mistake; tested in the run that receives it, and in the next.</summary>
    [Fact]
    public void A_wrong_splash_duration_does_not_lock_the_player_out()
    {
        File.WriteAllText(Path.Combine(folder, "simulator.json"), """{ "remote": { "values": { "time_splash_scr": 8000 } } }""");
        for (var start = 0; start < 2; start++)
        {
            using var host = new HeadlessHost(Simulation.Setup, folder);
            Assert.True(host.RunUntil(static () => Scenes.Current == ServicesScene.Next, 21));
            host.Close();
        }
    }

    [Fact]
    public void A_promoted_game_shows_its_images_can_be_tapped_and_is_later_replaced_by_another()
    {
        using var host = new HeadlessHost(Simulation.Setup, folder);
        host.Run(3);
        TestServer.Run(host, () => FIRhelper.Instance!.getGameHasIcon() != null);
        Leave();
        TestServer.Run(host, () => Button() is { IsActive: true } button && button.Get<Image>().Sprite != null);
        Assert.Equal("Snail Grand Prix", GameName());

        var firstImage = Button()!.Get<Image>().Sprite;
        TestServer.Run(host, () => Button()!.Get<Image>().Sprite != firstImage);

        PimbrelMain.UIManager.Instance!.homeUI.Owner.ActiveSelf = true;
        host.Tap("PromotedGame/Button");
        host.Run(0.2f);
        var log = DataFolder.ReadText("simulator.log")!;
        Assert.Contains("\"RecordPromotion\",\"arguments\":[\"snail\"", log);
        Assert.Contains("\"FollowPromotion\",\"arguments\":[\"snail\"", log);
        Assert.Contains("\"LogEvent\",\"arguments\":[\"click_promo\"", log);
        Assert.Contains("id=games.snail.grandprix", log);

        host.SkipTime(TimeSpan.FromSeconds(91));
        TestServer.Run(host, () => Directory.GetFiles(DownLoadUtil.pathCache()).Length >= 5);
        Leave();
        TestServer.Run(host, () => GameName() is not (null or "Snail Grand Prix"));

        static SceneObject? Button() => Scenes.FindObject("PromotedGame/Button");
        static string? GameName() => Button()?.Get<PromoGame>().gameOb?.name;

        // Leaves the home tab and returns to it, as after a game.
        void Leave()
        {
            var home = PimbrelMain.UIManager.Instance!.homeUI.Owner;
            home.ActiveSelf = false;
            host.Step();
            home.ActiveSelf = true;
            host.Run(0.2f);
        }
    }
}
