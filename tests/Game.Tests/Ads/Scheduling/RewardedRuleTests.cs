using duzero.sdk;

namespace Game.Tests;

public sealed class RewardedRuleTests
{
    /// <summary>0 means that the ad is shown, -1 that none is left today, -4 that rewarded ads are disabled.</summary>
    [Theory]
    [InlineData("key_mem_rm_ads", 1, 0)]
    [InlineData("cf_mask_ads_status", 11, -4)]
    [InlineData("mem_ads_count_showGift", 1, 0)]
    [InlineData("mem_ads_count_showGift", 0, -1)]
    public void Settings_decide_whether_a_rewarded_ad_is_shown(string setting, int value, int result)
    {
        using var world = new AdWorld((setting, value));
        world.Main.Ready.Add("gift");
        Assert.Equal(result, world.ShowGift());
    }

    [Fact]
    public void A_player_who_removed_rewarded_ads_gets_the_reward_at_once()
    {
        using var world = new AdWorld(("key_mem_rm_ads", 4));
        Assert.Equal(0, world.ShowGift());
        Assert.Equal("REWARD_OK", world.StateNames);
        Assert.DoesNotContain(world.Main.Calls, call => call.StartsWith("show"));
    }

    [Fact]
    public void A_request_without_a_loaded_ad_is_refused_and_loads_one_for_the_next()
    {
        using var world = new AdWorld();
        world.Main.Fill.Add("gift");
        Assert.Equal(-2, world.ShowGift());
        world.Host.Run(1);
        Assert.Equal(0, world.ShowGift());
    }

    [Fact]
    public void Rewarded_ads_need_a_gap_and_count_towards_the_daily_limit()
    {
        using var world = new AdWorld(("mem_ads_count_showGift", 2));
        world.Main.Ready.Add("gift");
        Assert.Equal(0, world.ShowGift());
        world.Host.Run(4);
        world.Main.Ready.Add("gift");
        Assert.Equal(-1, world.ShowGift());
        world.Host.SkipTime(TimeSpan.FromSeconds(31));
        Assert.Equal(0, world.ShowGift());
        Assert.Equal(0, Prefs.GetInt("mem_ads_count_showGift"));
        Assert.Equal(2, FIRhelper.listWaitLog.Count(e => e.eventName == "show_ads_total"));
    }

    /// <summary>An interstitial counts 2 points, a rewarded ad 3. Reports start above 15 points and follow every 5.</summary>
    [Fact]
    public void A_player_who_has_watched_many_ads_is_reported()
    {
        using var world = new AdWorld(("count_full_4_point", 6), ("count_gift_4_point", 1));
        world.Main.Ready.UnionWith(["full", "gift"]);
        Assert.True(world.ShowFull());
        world.Host.Run(4);
        Assert.Equal(0, world.ShowGift());
        Assert.Equal(["SR_015", "SR_020"], FIRhelper.listWaitLog.Select(e => e.eventName).Where(name => name.StartsWith("SR_")));
    }

    [Fact]
    public void No_interstitial_follows_soon_after_a_rewarded_ad()
    {
        using var world = new AdWorld(("cf_full_deltatfugift", 60_000));
        world.Main.Ready.UnionWith(["gift", "full"]);
        Assert.Equal(0, world.ShowGift());
        world.Host.Run(4);
        world.Host.SkipTime(TimeSpan.FromSeconds(50));
        Assert.False(world.ShowFull());
        world.Host.SkipTime(TimeSpan.FromSeconds(10));
        Assert.True(world.ShowFull());
    }

    [Fact]
    public void Every_load_request_is_answered()
    {
        using var world = new AdWorld();
        var answers = new List<AD_State>();
        world.Ads.loadGift4ThisTurn("a", 1, answers.Add);
        world.Ads.loadGift4ThisTurn("b", 1, answers.Add);
        world.Host.Run(2);
        Assert.Equal(2, answers.Count);
        world.Ads.currConfig.maskAdsStatus = 0;
        world.Ads.loadGift4ThisTurn("c", 1, answers.Add);
        Assert.Equal(3, answers.Count);
    }
}
