using duzero.sdk;
using MyJson;
using Simulator;
using Startup;

namespace Game.Tests;

public sealed class InterstitialRuleTests
{
    [Theory]
    [InlineData("key_mem_rm_ads", 1, false)]
    [InlineData("cf_mask_ads_status", 13, false)]
    [InlineData("mem_ads_count_showFull", 0, false)]
    [InlineData("cf_fullSessionStart", 2, false)]
    [InlineData("cf_fullTimeStart", 60, false)]
    [InlineData("cf_fullLevelStart", 100, false)]
    [InlineData("cf_fullLevelStart", 99, true)]
    [InlineData("cf_fulldefaultnumover", 102, false)]
    [InlineData("cf_fulldefaultnumover", 101, true)]
    public void Settings_decide_whether_the_first_interstitial_is_shown(string setting, int value, bool shows)
    {
        using var world = new AdWorld((setting, value));
        world.Main.Ready.Add("full");
        Assert.Equal(shows, world.ShowFull());
        if (shows) Assert.Equal(199, Prefs.GetInt("mem_ads_count_showFull"));
        world.Host.Run(5);
        Assert.Equal(shows ? "SHOW CLOSE" : "", world.StateNames);
    }

    [Fact]
    public void The_interval_starts_when_an_ad_ends_and_is_shorter_for_native_ads()
    {
        using var world = new AdWorld(("cf_fullImgDeltatime", 20_000), ("mem_ads_count_showFull", 3));
        world.Main.Ready.UnionWith(["full", "icon"]);
        Assert.True(world.ShowFull());
        world.Host.Run(4);
        world.Main.Ready.Add("full");

        world.Host.SkipTime(TimeSpan.FromSeconds(18));
        Assert.False(world.ShowFull());
        world.Host.SkipTime(TimeSpan.FromSeconds(12));
        Assert.True(world.ShowFull());
        Assert.Equal("show icon full_win", world.Main.Calls[^1]);
        world.Host.Run(4);
        world.Host.SkipTime(TimeSpan.FromSeconds(30));
        Assert.True(world.ShowFull());
        Assert.Contains("show full full_win", world.Main.Calls);
    }

    /// <summary>The rules are first those stored by the last run, then new ones from the server.</summary>
    [Theory]
    [InlineData(7, 30_000, 50_000)]
    [InlineData(8, 40_000, 60_000)]
    public void The_number_of_days_played_determines_the_gap_between_interstitials(int day, int storedGap, int newGap)
    {
        using var host = new HeadlessHost(new GameSetup(() =>
        {
            Prefs.SetInt("mem_gl_count_acdy", day - 1);
            Prefs.SetString("cf_full_dayactive", "1,7,30,1;8,9,40,1");
            Simulation.Setup.Register();
        }, ServicesScene.Name));
        host.Run(0.1f);
        var profile = AdsHelper.Instance!.currConfig;
        Assert.Equal(storedGap, profile.getDayImpact()!.deltaTime);

        profile.parserDayActive((Dictionary<string, object?>)JsonDecoder.DecodeText("""{"1,7":{"dtShow":50},"8,8":{"dtShow":60}}""")!);
        Assert.Equal(newGap, profile.getDayImpact()!.deltaTime);
    }

    [Fact]
    public void Setting_the_clock_back_does_not_block_ads()
    {
        using var world = new AdWorld(("cf_full2TypeShow", 0));
        world.Main.Ready.UnionWith(["full", "gift"]);
        Assert.True(world.ShowFull());
        world.Host.Run(4);
        Assert.Equal(0, world.ShowGift());
        world.Host.Run(4);
        world.Host.SkipTime(TimeSpan.FromDays(-1));
        world.Main.Ready.UnionWith(["full", "gift"]);
        Assert.False(world.ShowFull());
        world.Host.SkipTime(TimeSpan.FromMinutes(1));
        Assert.True(world.ShowFull());
        world.Host.Run(4);
        Assert.Equal(0, world.ShowGift());
    }

    [Fact]
    public void Call_count_losses_and_placement_can_suppress_an_interstitial()
    {
        using var world = new AdWorld(("cf_fulldefaultnumover", 3), ("cf_full_deltalose", 3), ("cf_fullDeltatime", 0));
        bool Try(int losses = 0, string placement = "win")
        {
            world.Main.Ready.Add("full");
            var shown = world.ShowFull(placement, losses: losses);
            if (!shown) return false;
            world.Host.Run(4);
            world.Host.SkipTime(TimeSpan.FromSeconds(31));
            return true;
        }

        Assert.True(Try());
        Assert.Equal([false, false, true], [Try(), Try(), Try()]);
        Assert.Equal([false, false, true], [Try(losses: 1), Try(losses: 2), Try(losses: 3)]);
        Prefs.SetString("cf_ads_placement", """{"full_win":{"flag":0},"full_other":{"flag":1}}""");
        world.Ads.configWithRegion(false);
        world.Ads.parserConfigAdsPlacement("""{"full_win":null,"full_other":{"flag":0}}""");
        Assert.Equal([false, false, false], [Try(), Try(), Try()]);
        Assert.True(Try(placement: "other"));
        Assert.True(Try(placement: "full_splash"));
    }

    [Fact]
    public void Networks_take_turns_and_the_next_one_steps_in_if_one_has_no_ad()
    {
        using var world = new AdWorld(("cf_fullDeltatime", 0), ("cf_full2TypeShow", 0));
        world.Ads.currConfig.parSerStepFull("cir:0,3#re:10");
        var shown = new List<int>();
        void Next(params ScriptedNetwork[] ready)
        {
            foreach (var network in new[] { world.Main, world.Mediation, world.Low })
            {
                network.Ready.Clear();
                network.Calls.Clear();
            }
            foreach (var network in ready) network.Ready.Add("full");
            world.ShowFull(counts: false);
            shown.Add(Array.Find([world.Main, world.Mediation, world.Low],
                network => network.Calls.Exists(call => call.StartsWith("show")))?.adsType ?? -1);
            world.Host.Run(4);
            world.Host.SkipTime(TimeSpan.FromSeconds(31));
        }

        Next(world.Main, world.Mediation);
        Next(world.Main, world.Mediation);
        Next(world.Mediation, world.Low);
        Next(world.Low);
        Next();
        Assert.Equal([AdCode.AdMob, AdCode.LevelPlay, AdCode.LevelPlay, AdCode.LowFloor, -1], shown);
    }

    [Fact]
    public void Rewarded_ads_replace_interstitials_within_limits_of_their_own()
    {
        using var world = new AdWorld(("cf_fullDeltatime", 0), ("cf_full2TypeShow", 0));
        // At most two per session, with a gap of 60 seconds.
        world.Ads.currConfig.parserFullRw("0,2,9,0,0,60");
        Assert.Equal(["rwinter", "full", "rwinter", "full", "full"], Enumerable.Range(0, 5).Select(_ => NextKind()));

        string NextKind()
        {
            world.Main.Ready.UnionWith(["full", "rwinter"]);
            Assert.True(world.ShowFull(counts: false));
            var kind = world.Main.Calls.Last(call => call.StartsWith("show")).Split(' ')[1];
            world.Host.Run(4);
            world.Host.SkipTime(TimeSpan.FromSeconds(31));
            return kind;
        }
    }

    [Fact]
    public void A_load_request_asks_each_network_once_until_one_has_an_ad()
    {
        using var world = new AdWorld(("cf_full2TypeShow", 0));
        world.Ads.currConfig.parSerStepFull("cir:0,3#re:10");
        var answers = new List<AD_State>();
        world.Ads.loadFull4ThisTurn("win", isSplash: false, 99, 0, ischecknumover: false, answers.Add);
        world.Host.Run(1);
        Assert.Equal([AD_State.AD_LOAD_FAIL], answers);
        Assert.Contains("load full full_win", world.Low.Calls);

        world.Mediation.Fill.Add("full");
        world.Low.Calls.Clear();
        world.Ads.loadFull4ThisTurn("win", isSplash: false, 99, 0, ischecknumover: false, answers.Add);
        world.Host.Run(1);
        Assert.Equal(AD_State.AD_LOAD_OK, answers[^1]);
        Assert.Equal(2, answers.Count);
        Assert.Empty(world.Low.Calls);

        AdsHelper.setRemoveAds(1, 0, 0);
        world.Ads.loadFull4ThisTurn("win", isSplash: false, 99, 0, ischecknumover: false, answers.Add);
        Assert.Equal([AD_State.AD_LOAD_FAIL, AD_State.AD_LOAD_OK, AD_State.AD_LOAD_FAIL], answers);
    }

    [Fact]
    public void A_special_condition_changes_the_network_order_while_it_applies()
    {
        using var world = new AdWorld();
        world.Ads.currConfig.parSerSpecialStep("""[{"start":0,"end":2,"delta":60000,"full":"cir:10"}]""");
        world.Ads.configWithRegion(false);
        Assert.Equal([10], world.Ads.currConfig.fullStepShowCircle);
        world.Ads.currConfig.listSpecialShow.Clear();
        world.Ads.checkChangeSpecialCon();
        Assert.Equal([3], world.Ads.currConfig.fullStepShowCircle);
    }
}
