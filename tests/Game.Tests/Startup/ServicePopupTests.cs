using duzero.sdk;
using Games;
using Platform;
using Simulator;
using Startup;

namespace Game.Tests;

public sealed class ServicePopupTests : IDisposable
{
    readonly HeadlessHost host = new(Simulation.Setup);
    readonly List<string> opened = [];

    public ServicePopupTests()
    {
        DataFolder.WriteText("simulator.json", """{ "ads": { "rules": [{ "load": "NoFill" }] } }""");
        StartOptions.Fast = true;
        Links.Open = uri => opened.Add(uri.OriginalString);
        Assert.True(host.RunUntil(() => Scenes.Current == ServicesScene.Next, 20));
        host.Run(2);
    }

    string Calls => File.ReadAllText(Path.Combine(DataFolder.Root, "simulator.log"));

    public void Dispose() => host.Dispose();

    void Tap(string name)
    {
        host.Run(0.5f);
        host.Tap(name);
    }

    [Fact]
    public void Players_can_be_asked_for_a_rating_until_they_give_one()
    {
        Assert.True(SDKManager.Instance!.showRate());
        Tap("PopupRate/Window/Close");
        Assert.True(SDKManager.Instance.showRate());
        host.Press(Key.Escape);
        Assert.Null(Scenes.Find<PopupRateCtl>());
        Assert.True(SDKManager.Instance.showRate());
        Tap("Star5");
        Tap("Star4");
        Assert.Equal(4, Scenes.Find<PopupRateCtl>()!.stars.Count(s => s.IsActive));
        Tap("Rate");
        Assert.Null(Scenes.Find<PopupRateCtl>());
        Assert.True(host.RunUntil(() => Calls.Contains("game_rate_4") && Calls.Contains("appReview"), 5));
        Assert.False(SDKManager.Instance.showRate());
    }

    [Fact]
    public void An_update_is_offered_for_a_newer_version_and_a_forced_one_cannot_be_closed()
    {
        SDKManager.Instance!.showUpdate(AppConfig.verapp, 2, "some.game", "", "", "");
        Assert.Null(Scenes.Find<UpdateGameController>());

        SDKManager.Instance.showUpdate(AppConfig.verapp + 1, 1, "some.game", "https://pimbrel.example/new", "Hi", "Many new cakes");
        var popup = Scenes.Find<UpdateGameController>()!;
        Assert.Equal("New version!", popup.txtTitle.Text);
        Assert.Equal("Many new cakes", popup.txtDes.Text);
        Tap("Update");
        Assert.False(popup.Owner.IsActive);

        SDKManager.Instance.showUpdate(AppConfig.verapp + 1, 2, "some.game", "", "", "");
        Assert.Throws<InvalidOperationException>(() => host.Tap("PopupUpdate/Window/Close"));
        host.Press(Key.Escape);
        Tap("Update");
        Assert.True(popup.Owner.IsActive);
        Assert.Equal(["https://pimbrel.example/new", "market://details?id=some.game"], opened);
    }

    [Fact]
    public void Every_problem_is_shown_while_the_round_is_paused_even_if_it_occurred_during_an_ad()
    {
        var round = new SceneObject("Round");
        round.Add(new AutoPause { IsPlaying = static () => true });
        MainLoop.Suspend();
        SDKManager.Instance!.ShowProblem("data_loss");
        host.Step();
        Assert.Null(PopupRoot.Top);
        MainLoop.Resume();
        // A tap that was meant for the round must not resume it.
        Input.Tap(SDKManager.Instance.PopupShowFirstAds);
        host.Step();
        Assert.Same(round, MainLoop.PausedWorld);

        SDKManager.Instance.ShowProblem("data_damage");
        foreach (var words in new[] { "A file with your progress", "The game can't write" })
        {
            Assert.StartsWith(words, PopupRoot.Top!.Window.Get("Text").Get<Label>().Text);
            host.Run(1);
            Input.Tap(PopupRoot.Top.Window.Get("OK"));
            host.Run(0.5f);
        }
        Assert.Null(PopupRoot.Top);
    }
}
