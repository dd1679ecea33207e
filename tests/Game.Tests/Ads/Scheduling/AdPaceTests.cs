/*
 * Measures the pacing rules on a game that starts with the saved data of a returning player.
 * StartThirdVisit writes the settings before the game starts, then runs it long enough to be ready
 * for ads. The tests move the clock and count what is accepted.
 */
using duzero.sdk;
using Simulator;
using Startup;

namespace Game.Tests;

/// <summary>How often ads appear that the player didn't ask for, with the settings of the simulated server.</summary>
public sealed class AdPaceTests
{
    static HeadlessHost StartThirdVisit()
    {
        // Saved values and simulator rules are read during the start, so they are written inside
        // the setup.
        var host = new HeadlessHost(new GameSetup(static () =>
        {
            Prefs.SetInt("mem_gl_count_play", 2);
            Prefs.SetFloat("mem_tenter_game", 300);
            DataFolder.WriteText("simulator.json", """{ "ads": { "rules": [{ "closeMs": 1000 }] } }""");
            Simulation.Setup.Register();
        }, ServicesScene.Name));
        host.Run(12);
        return host;
    }

    [Fact]
    public void An_hour_of_play_has_ten_interstitials()
    {
        using var host = StartThirdVisit();
        var shown = 0;
        // A request every 4 + 16 = 20 seconds makes 180 in the hour. The ad closes after one
        // second, so it is over before the time skip.
        for (var second = 0; second < 3600; second += 20)
        {
            if (AdsHelperWrapper.ShowFull("win", 0, null, -1)) shown++;
            host.Run(4);
            host.SkipTime(TimeSpan.FromSeconds(16));
        }
        Assert.Equal(10, shown);
    }

    [Theory]
    [InlineData(20, false)]
    [InlineData(290, false)]
    [InlineData(310, true)]
    public void A_returning_player_sees_an_ad_only_after_a_long_absence(int seconds, bool isShown)
    {
        using var host = StartThirdVisit();
        // Loaded beforehand, so that a missing ad can't be the reason why none appears.
        GameHelper.Instance!.loadAppOpenAd();
        host.Run(1);
        MainLoop.SetPaused(true);
        host.SkipTime(TimeSpan.FromSeconds(seconds));
        MainLoop.SetPaused(false);
        host.Run(0.5f);
        Assert.Equal(isShown, MainLoop.IsSuspended);
        host.Run(30);
        // The ad on return also delays the next interstitial: it is refused if one was shown and
        // accepted if not.
        Assert.Equal(!isShown, AdsHelperWrapper.ShowFull("win", 0, null, -1));
    }
}
