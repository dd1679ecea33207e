/*
 * Checks that a show request which was accepted is closed off once, whatever the network answers
 * or fails to answer. AdWorld supplies a scripted main network: Ready names the kinds of ad it
 * has, Answers holds the states it sends for each, and Calls records what it was asked. The states
 * passed on to the game are collected in States and compared as StateNames. Suffix 2 marks those
 * of a second ad, and count4AdShowing must return to 0 when all is over.
 */
using duzero.sdk;
using static duzero.sdk.AD_State;

namespace Game.Tests;

public sealed class AdEndingTests
{
    /// <summary>
    /// Seconds count from the show, not from the previous answer: the long ad is rewarded and
    /// closed at 45, within the 60 seconds that the test runs. The texts are the states expected
    /// for an interstitial and for a rewarded ad.
    /// </summary>
    public static readonly TheoryData<string, (float Seconds, AD_State State)[], string, string> Answers = new()
    {
        { "watched", [(0.1f, AD_SHOW), (3, AD_REWARD_OK), (3, AD_CLOSE)], "SHOW CLOSE", "SHOW REWARD_OK CLOSE" },
        { "closed early", [(0.1f, AD_SHOW), (1, AD_REWARD_FAIL), (1, AD_CLOSE)], "SHOW CLOSE", "SHOW REWARD_FAIL CLOSE" },
        { "all doubled", [(0.1f, AD_SHOW), (0.1f, AD_SHOW), (3, AD_REWARD_OK), (3, AD_REWARD_OK), (3, AD_CLOSE), (3, AD_CLOSE)],
            "SHOW CLOSE", "SHOW REWARD_OK CLOSE" },
        { "accepted, then failed", [(0.5f, AD_SHOW_FAIL)], "SHOW_FAIL", "SHOW_FAIL" },
        { "silent", [], "SHOW_FAIL", "SHOW_MISS_CB SHOW_FAIL" },
        { "silent, then shown after all", [(12, AD_SHOW), (15, AD_REWARD_OK), (15, AD_CLOSE)], "SHOW_FAIL", "SHOW_MISS_CB SHOW_FAIL" },
        { "close callback lost", [(0.1f, AD_SHOW), (3, AD_REWARD_OK), (3, AD_NONE)], "SHOW CLOSE", "SHOW REWARD_OK CLOSE" },
        { "close callback late", [(0.1f, AD_SHOW), (3, AD_REWARD_OK), (3, AD_NONE), (9, AD_CLOSE)], "SHOW CLOSE", "SHOW REWARD_OK CLOSE" },
        { "show callback lost", [(2, AD_REWARD_OK), (2, AD_CLOSE)], "CLOSE", "REWARD_OK CLOSE" },
        { "a long ad", [(0.1f, AD_SHOW), (45, AD_REWARD_OK), (45, AD_CLOSE)], "SHOW CLOSE", "SHOW REWARD_OK CLOSE" },
    };

    [Theory]
    [MemberData(nameof(Answers))]
    public void Every_accepted_request_ends_exactly_once(
        string description, (float Seconds, AD_State State)[] answers, string full, string gift)
    {
        using var world = new AdWorld();
        world.Main.Ready.UnionWith(["full", "gift"]);
        // Interstitials have no reward, so those answers are left out and one table serves both
        // kinds.
        world.Main.Answers["full"] = [.. answers.Where(answer => answer.State is not (AD_REWARD_OK or AD_REWARD_FAIL))];
        world.Main.Answers["gift"] = answers;

        Assert.True(world.ShowFull(), description);
        world.Host.Run(60);
        Assert.Equal(full, world.StateNames);
        Assert.Equal(0, world.Ads.count4AdShowing);

        world.States.Clear();
        Assert.Equal(0, world.ShowGift());
        world.Host.Run(60);
        Assert.Equal(gift, world.StateNames);
        Assert.Equal(0, world.Ads.count4AdShowing);
        Assert.False(MainLoop.IsSuspended);
    }

    [Theory]
    [InlineData("both closed, the second last", 3f, 6f, "SHOW SHOW2 CLOSE2")]
    [InlineData("both closed, the first last", 6f, 3f, "SHOW SHOW2 CLOSE")]
    [InlineData("the second never closes", 3f, 0f, "SHOW SHOW2 CLOSE2")]
    public void Two_ads_shown_together_report_only_one_end(string description, float firstCloses, float secondCloses, string expected)
    {
        using var world = new AdWorld(("cf_full2Sessiontime", 0));
        world.Main.Ready.UnionWith(["full", "icon"]);
        world.Main.Answers["full"] = [(0.1f, AD_SHOW), (firstCloses, AD_CLOSE)];
        // Zero stands for a second ad that opens but sends no close.
        world.Main.Answers["icon"] = secondCloses == 0 ? [(2, AD_SHOW)] : [(2, AD_SHOW), (secondCloses, AD_CLOSE)];
        Assert.True(world.ShowFull(), description);
        // Both ads count from the moment of the request, before either has opened.
        Assert.Equal(2, world.Ads.count4AdShowing);
        world.Host.Run(30);
        // The game continues only once, when the later ad is over. Closing at 3 and 6 seconds
        // therefore gives CLOSE2, and at 6 and 3 gives CLOSE.
        Assert.Equal(expected, world.StateNames);
        Assert.Equal(0, world.Ads.count4AdShowing);
    }

    [Fact]
    public void A_second_ad_that_never_opens_delays_the_game_only_briefly()
    {
        using var world = new AdWorld(("cf_full2Sessiontime", 0));
        world.Main.Ready.UnionWith(["full", "icon"]);
        world.Main.Answers["icon"] = [];
        Assert.True(world.ShowFull());
        // By 7.2 seconds the end must have been reported. It is the failure of the second ad,
        // which takes the place of the first one's CLOSE.
        world.Host.Run(3 + 4.2f);
        Assert.Equal("SHOW SHOW_FAIL2", world.StateNames);
    }

    [Fact]
    public void A_second_ad_may_follow_the_first_but_not_soon_after_another()
    {
        // The pause is in milliseconds. A round takes 10 + 30 = 40 seconds, so the second round
        // comes too early for another second ad, and the third, after 80, is late enough.
        using var world = new AdWorld(("cf_full2Sessiontime", 0), ("cf_full2TypeShow", 6), ("cf_full2Deltatime", 60_000));
        Assert.Equal("SHOW SHOW2 CLOSE2", StatesOfNextAd());
        Assert.Contains("show icon full_2_revive", world.Main.Calls);
        Assert.Equal("SHOW CLOSE", StatesOfNextAd());
        Assert.Equal("SHOW SHOW2 CLOSE2", StatesOfNextAd());

        string StatesOfNextAd()
        {
            world.States.Clear();
            world.Main.Ready.UnionWith(["gift", "icon"]);
            Assert.Equal(0, world.ShowGift());
            world.Host.Run(10);
            world.Host.SkipTime(TimeSpan.FromSeconds(30));
            return world.StateNames;
        }
    }

    [Fact]
    public void An_ad_that_never_closes_blocks_others_for_30_seconds_not_counting_time_away()
    {
        // No pause between rewarded ads, so that the refusal below can only come from the open
        // interstitial.
        using var world = new AdWorld(("cf_giftDeltatime", 0));
        world.Main.Ready.Add("full");
        world.Main.Answers["full"] = [(0, AD_SHOW)];
        Assert.True(world.ShowFull());
        world.Main.Ready.Add("gift");
        // These ten minutes must not count. After 29 seconds of running the ad still blocks (-3),
        // and after 30.1 it is given up.
        world.Host.SkipTime(TimeSpan.FromMinutes(10));
        world.Host.Run(29);
        Assert.Equal(-3, world.ShowGift());
        Assert.Equal("SHOW", world.StateNames);
        world.Host.Run(1.1f);
        Assert.Equal(0, world.ShowGift());
        Assert.Equal("SHOW CLOSE", world.StateNames);
        // This is the rewarded ad alone; the abandoned interstitial is no longer counted.
        Assert.Equal(1, world.Ads.count4AdShowing);
        world.Host.Run(1);
        Assert.Equal(1, world.Ads.count4AdShowing);
    }
}
