using duzero.sdk;
using Simulator;
using Startup;

namespace Game.Tests;

public sealed class FirstAdTests
{
    static SDKManager Manager => SDKManager.Instance!;
    static bool IsAdUp => Scenes.FindObject("FullScreenAd") != null;

    /// <param name="waitsInHub">Whether an ad that isn't ready at the end of the splash can still appear in the hub.</param>
    /// <param name="onlyInterstitial">Whether the phone's app-open ad is excluded.</param>
    /// <param name="ads">The ad plug-ins' rules as JSON.</param>
    static HeadlessHost Start(bool waitsInHub = false, bool onlyInterstitial = false, string ads = "[]") => new(new GameSetup(() =>
    {
        Prefs.SetInt("cf_open_ad_show_firstopen", waitsInHub ? 2 : 1);
        Prefs.SetInt("cf_open_ad_type", onlyInterstitial ? 1 : 2);
        Prefs.SetInt("cf_show_first_open", 1);
        DataFolder.WriteText("simulator.json", $$"""{ "remote": { "answer": "Failure" }, "ads": { "rules": {{ads}} } }""");
        Simulation.Setup.Register();
    }, ServicesScene.Name));

    [Fact]
    public void The_first_ad_appears_with_the_hub_and_the_game_continues_when_it_closes()
    {
        using var host = Start();
        Assert.True(host.RunUntil(() => IsAdUp, 10));
        Assert.Equal(ServicesScene.Next, Scenes.Current);
        Assert.Equal(0, Time.Scale);
        host.Run(3.2f);
        host.Tap("AdClose");
        host.Run(0.2f);
        Assert.Equal(1, Time.Scale);
        Assert.Equal(0, Manager.flagTimeScale);
        Assert.False(MainLoop.IsSuspended);
        Assert.Null(Scenes.FindObject("PopupSplashLoading"));
    }

    [Fact]
    public void The_first_start_shows_no_ad_by_default()
    {
        using var host = new HeadlessHost(Simulation.Setup);
        for (var second = 0; second < 20; second++)
        {
            host.Run(1);
            Assert.False(IsAdUp);
        }
    }

    [Fact]
    public void The_game_continues_if_no_ad_is_available()
    {
        using var host = Start(ads: """[{ "load": "NoFill" }]""");
        host.Run(8);
        Assert.False(IsAdUp);
        Assert.Equal(1, Time.Scale);
        Assert.False(Manager.PopupShowFirstAds.ActiveSelf);
    }

    [Fact]
    public void No_first_ad_appears_if_the_player_removed_ads()
    {
        using var host = Start(waitsInHub: true);
        Prefs.SetInt("key_mem_rm_ads", 1);
        host.Run(15);
        Assert.False(IsAdUp);
        Assert.False(Manager.isAllowShowFirstOpen);
    }

    [Fact]
    public void A_late_interstitial_is_preceded_by_a_cover_for_one_second()
    {
        using var host = Start(waitsInHub: true, onlyInterstitial: true, """[{ "loadMs": 9000 }]""");
        Assert.True(host.RunUntil(() => Manager.PopupShowFirstAds.ActiveSelf, 30));
        Assert.Equal(0, Time.Scale);
        host.Run(0.9f);
        Assert.False(IsAdUp);
        host.Run(0.3f);
        Assert.True(IsAdUp);
    }

    [Fact]
    public void A_late_app_open_ad_appears_in_the_hub()
    {
        using var host = Start(waitsInHub: true, ads: """[{ "kind": "openad", "loadMs": 9000 }, { "load": "NoFill" }]""");
        host.Run(8);
        Assert.False(IsAdUp);
        // Only negative values switch the first ad off.
        AdsHelper.Instance!.isNewlogFirtOpen = 0;
        Assert.True(host.RunUntil(() => IsAdUp, 5));
    }

    [Fact]
    public void The_cover_disappears_and_the_game_continues_if_the_ad_is_cancelled()
    {
        using var host = Start(waitsInHub: true, onlyInterstitial: true, """[{ "loadMs": 9000 }]""");
        host.RunUntil(() => Manager.PopupShowFirstAds.ActiveSelf, 30);
        Manager.onFirstAdShow();
        host.Run(1.2f);
        Assert.Equal(1, Time.Scale);
        Assert.False(Manager.PopupShowFirstAds.ActiveSelf);
    }

    [Theory]
    [InlineData("\"closeMs\": 2000", 1)]
    [InlineData("\"closeMs\": 2000", 0)]
    [InlineData("\"closeMs\": 2000, \"lost\": [\"dismissed\"]", 1)]
    [InlineData("\"show\": \"acceptThenFail\"", 1)]
    [InlineData("\"show\": \"acceptThenSilent\"", 0)]
    [InlineData("\"show\": \"refuse\"", 0)]
    public void The_cover_disappears_and_the_time_scale_is_restored_whatever_happens_to_the_ad(string behaviour, float scale)
    {
        var ads = $$"""[{ "kind": "openad", {{behaviour}} }, { "loadMs": 9000, "show": "refuse" }]""";
        using var host = Start(waitsInHub: true, onlyInterstitial: true, ads);
        host.Run(8.5f);
        Time.Scale = scale;
        Assert.True(host.RunUntil(() => Manager.PopupShowFirstAds.ActiveSelf, 30));
        host.Run(8);
        Assert.Equal(scale, Time.Scale);
        Assert.Equal(0, Manager.flagTimeScale);
        Assert.False(Manager.PopupShowFirstAds.ActiveSelf);
        Assert.False(MainLoop.IsSuspended);
    }

    [Fact]
    public void A_touch_ends_the_pause_of_an_ad_that_never_reported_its_end()
    {
        using var host = Start(ads: """[{ "load": "NoFill" }]""");
        host.Run(8);
        Manager.flagTimeScale = 1;
        Time.Scale = 0;
        host.Hold(Vector2.Zero);
        host.Run(3);
        Assert.Equal(0, Time.Scale);
        host.Run(0.5f);
        Assert.Equal(1, Time.Scale);
    }

    [Theory]
    [InlineData(false, 2.4f, 2.6f)]
    [InlineData(true, 0.3f, 0.4f)]
    public void App_open_ads_are_blocked_for_a_while_after_a_tap_on_an_ad(bool opensPage, float blockedSeconds, float allowedSeconds)
    {
        using var host = Start(ads: """[{ "load": "NoFill" }]""");
        host.Run(8);
        var phone = GameHelper.Instance!;

        // Ad plug-ins report taps on threads of their own.
        var tap = new Thread(Manager.onClickAd);
        tap.Start();
        tap.Join();
        host.Step();
        Assert.False(phone.isAlowShowAppOpenAd);

        if (opensPage)
        {
            MainLoop.SetPaused(true);
            host.Run(1);
            MainLoop.SetPaused(false);
        }
        host.Run(blockedSeconds);
        Assert.False(phone.isAlowShowAppOpenAd);
        host.Run(allowedSeconds - blockedSeconds + 0.05f);
        Assert.True(phone.isAlowShowAppOpenAd);
    }
}
