using duzero.sdk;
using static duzero.sdk.AD_State;

namespace Game.Tests;

/// <summary>Every accepted request ends exactly once, whatever the plug-in does.</summary>
public sealed class EndingTests
{
    [Theory]
    [InlineData("", 1, AD_LOAD_OK)]
    [InlineData("""{ "adId": "ca-app-pub-sim-rw-inter-1", "load": "noFill" }""", 2, AD_LOAD_OK)]
    [InlineData("""{ "load": "noFill" }""", 2, AD_LOAD_FAIL)]
    [InlineData("""{ "load": "noFill", "doubled": ["loadFailed"] }""", 2, AD_LOAD_FAIL)]
    [InlineData("""{ "doubled": ["loaded"] }""", 1, AD_LOAD_OK)]
    [InlineData("""{ "load": "silent" }""", 2, AD_LOAD_FAIL)]
    [InlineData("""{ "load": "wrongPlacement" }""", 2, AD_LOAD_FAIL)]
    public void Every_load_request_is_answered_once(string rules, int requests, AD_State answer)
    {
        using var game = new AdMobGame(rules);
        game.Ads.loadFullRwInter("full_default", game.States.Add);
        game.Host.Run(130);
        Assert.Equal([answer], game.States);
        Assert.Equal(requests, AdMobGame.Calls("loadFullRwInter"));
    }

    [Theory]
    [InlineData("", true, AD_SHOW, AD_REWARD_OK, AD_CLOSE)]
    [InlineData("""{ "closeMs": 1000 }""", true, AD_SHOW, AD_REWARD_FAIL, AD_CLOSE)]
    [InlineData("""{ "closeMs": 3100, "reward": "afterClose" }""", true, AD_SHOW, AD_REWARD_OK, AD_CLOSE)]
    [InlineData("""{ "closeMs": 3100, "reward": "never" }""", true, AD_SHOW, AD_REWARD_FAIL, AD_CLOSE)]
    [InlineData("""{ "closeMs": 3100, "doubled": ["rewarded", "dismissed"] }""", true, AD_SHOW, AD_REWARD_OK, AD_CLOSE)]
    [InlineData("""{ "closeMs": 3100, "lost": ["showed"] }""", true, AD_REWARD_OK, AD_CLOSE)]
    [InlineData("""{ "show": "acceptThenFail", "doubled": ["showFailed"] }""", true, AD_REWARD_FAIL, AD_SHOW_FAIL)]
    [InlineData("""{ "show": "refuse" }""", false)]
    public void A_rewarded_ad_reports_each_state_only_once(string rules, bool accepted, params AD_State[] expected)
    {
        using var game = new AdMobGame(rules == "" ? """{ "closeMs": 3100 }""" : rules);
        game.Ads.loadGift("gift_default", null);
        game.Host.Run(1);
        Assert.Equal(accepted, game.Ads.showGift("gift_default", 0, game.States.Add));
        game.Host.Run(6);
        Assert.Equal(expected, game.States);
        Assert.False(MainLoop.IsSuspended);

        // The next ad loads normally, and no late callback of the first one arrives.
        game.States.Clear();
        game.Ads.loadGift("gift_default", game.States.Add);
        game.Host.Run(1);
        Assert.Equal([AD_LOAD_OK], game.States);
    }

    [Fact]
    public void Two_consecutive_ads_of_the_same_kind_each_report_their_own_end()
    {
        using var game = new AdMobGame("""{ "closeMs": 1000 }""");
        game.Ads.loadNativeFull("full_default", null);
        game.Ads.loadNativeFull("full_2_default", null);
        game.Host.Run(1);
        var second = new List<AD_State>();
        Assert.True(game.Ads.showNativeFull("full_default", 0, 0, isHideBtClose: false, isShow2: false, 3,
            isAutoCloseWhenClick: false, game.States.Add));
        Assert.True(game.Ads.showNativeFull("full_2_default", 0, 2000, isHideBtClose: false, isShow2: true, 3,
            isAutoCloseWhenClick: false, second.Add));
        game.Host.Run(1.2f);
        Assert.Equal([AD_SHOW, AD_CLOSE], game.States);
        Assert.DoesNotContain(AD_CLOSE, second);
        game.Host.Run(2);
        Assert.Equal([AD_SHOW, AD_CLOSE], second);
    }
}
