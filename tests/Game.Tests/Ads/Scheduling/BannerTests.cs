using duzero.sdk;

namespace Game.Tests;

public sealed class BannerTests
{
    static void SetOrder(AdWorld world, string order)
    {
        world.Ads.currConfig.parSerStepBN(order);
        world.Ads.configWithRegion(false);
    }

    static string TakeShowCalls(ScriptedNetwork network)
    {
        var shows = string.Join(", ", network.Calls.Where(call => call.StartsWith("show")).Select(call => call[5..]));
        network.Calls.Clear();
        return shows;
    }

    [Fact]
    public void A_banner_waits_until_the_ad_scheduler_is_ready()
    {
        using var world = new AdWorld();
        world.Mediation.Ready.Add("bn");
        AdsHelperWrapper.ShowBanner("home", 0);
        Assert.Equal("", TakeShowCalls(world.Mediation));
        world.Host.Run(7);
        Assert.Equal("bn bn_home", TakeShowCalls(world.Mediation));
    }

    [Theory]
    [InlineData(false, "bn bn_home")]
    [InlineData(true, "")]
    public void A_banner_requested_too_early_appears_later_unless_it_was_hidden(bool isHidden, string shows)
    {
        using var world = new AdWorld(("cf_bn_tstart_show", 60));
        world.Host.Run(7);
        world.Mediation.Ready.Add("bn");
        AdsHelperWrapper.ShowBanner("home", 0);
        if (isHidden) AdsHelperWrapper.HideBanner();
        Assert.Equal("", TakeShowCalls(world.Mediation));
        world.Ads.currConfig.bnTimeStartShow = 0;
        world.Host.Run(6);
        Assert.Equal(shows, TakeShowCalls(world.Mediation));
    }

    [Theory]
    [InlineData(false, "bn bn_home")]
    [InlineData(true, "")]
    public void The_next_network_replaces_a_failed_banner_unless_it_was_hidden(bool isHidden, string shows)
    {
        using var world = new AdWorld();
        world.Host.Run(7);
        world.Mediation.Ready.Add("bn");
        world.Mediation.Answers["bn"] = [(1, AD_State.AD_LOAD_FAIL)];
        world.Main.Ready.Add("bn");
        AdsHelperWrapper.ShowBanner("home", 0);
        if (isHidden) AdsHelperWrapper.HideBanner();
        world.Host.Run(2);
        Assert.Equal(shows, TakeShowCalls(world.Main));
    }

    [Fact]
    public void A_failed_banner_is_replaced_even_if_the_order_has_become_shorter_since()
    {
        using var world = new AdWorld();
        SetOrder(world, "cir:0,3");
        world.Host.Run(7);
        world.Main.Ready.Add("bn");
        world.Main.Answers["bn"] = [(1, AD_State.AD_LOAD_FAIL)];
        world.Mediation.Ready.Add("bn");
        AdsHelperWrapper.ShowBanner("home", 0);
        SetOrder(world, "cir:3");
        world.Host.Run(2);
        Assert.Equal("bn bn_home", TakeShowCalls(world.Mediation));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-1)]
    public void A_pending_collapsible_banner_is_dropped_when_another_request_arrives(int state)
    {
        using var world = new AdWorld(("cf_use_native_cl", 0));
        world.Main.Ready.Add("cl");
        AdsHelperWrapper.ShowBanner("home", 1);
        AdsHelperWrapper.ShowBannerConfig("home", state);
        world.Host.Run(7);
        Assert.Equal("", TakeShowCalls(world.Main));
    }

    [Fact]
    public void An_expanding_card_replaces_the_banner_and_the_next_network_follows_it()
    {
        using var world = new AdWorld();
        SetOrder(world, "cir:0,3");
        world.Host.Run(7);
        world.Main.Ready.Add("bn");
        world.Mediation.Ready.Add("bn");
        AdsHelperWrapper.ShowBanner("home", 0);
        Assert.Equal("bn bn_home", TakeShowCalls(world.Main));

        world.Main.Ready.Add("ntcl");
        AdsHelperWrapper.ShowBanner("home", 1);
        Assert.Equal("ntcl cl_home", TakeShowCalls(world.Main));
        Assert.Equal(1, world.Ads.statusShowBannerAfterCloseNtCl);

        world.Ads.prebannerwhenCloseNtCl();
        AdsHelperWrapper.ShowBanner("home", 0);
        Assert.Equal("bn bn_home", TakeShowCalls(world.Mediation));
    }

    [Fact]
    public void Removing_ads_hides_the_banners_and_a_temporary_removal_expires()
    {
        using var world = new AdWorld();
        world.Host.Run(7);
        AdsHelper.setRemoveAds(8, 24, 0);
        Assert.Contains("hide bn", world.Main.Calls);
        AdsHelperWrapper.ShowBanner("home", 0);
        Assert.False(world.Ads.isShowBanner);
        Assert.True(AdsHelper.isRemoveAds(0));
        Assert.False(AdsHelper.isRemoveAds(1));

        world.Host.SkipTime(TimeSpan.FromHours(23.9));
        world.Host.Run(6);
        Assert.True(AdsHelper.isRemoveAds(0));
        world.Host.SkipTime(TimeSpan.FromHours(0.1));
        world.Host.Run(6);
        Assert.False(AdsHelper.isRemoveAds(0));
    }

    [Fact]
    public void A_temporary_removal_also_expires_after_a_restart()
    {
        // It was bought long ago, for 24 hours.
        using var world = new AdWorld(("key_mem_rm_ads", (int)AdsHelper.Removal.Timed), ("key_mem_rm_time_ads", 24),
            ("key_mem_rm_timebuy_ads", 10_000));
        world.Host.Run(6);
        Assert.False(AdsHelper.isRemoveAds(0));
    }

    [Fact]
    public void Collapsible_banners_start_at_a_level_and_are_limited_in_number_and_frequency()
    {
        using var world = new AdWorld(("cf_use_native_cl", 0));
        world.Host.Run(7);
        world.Ads.parserConfigAdsPlacement("""{"cl_x,cl_y":{"flag":1,"lv":3,"num":2,"del_time":30}}""");

        Assert.False(IsShown(level: 2));
        Assert.True(IsShown(level: 3));
        Assert.False(IsShown(level: 3, secondsLater: 29));
        Assert.True(IsShown(level: 3));
        Assert.True(IsShown(level: 3));
        Assert.False(IsShown(level: 3));
        Assert.True(IsShown(level: 4));

        bool IsShown(int level, int secondsLater = 30)
        {
            world.Host.SkipTime(TimeSpan.FromSeconds(secondsLater));
            world.Main.Ready.Add("cl");
            return world.Ads.showBannerCollapse("y", AD_BANNER_POS.BOTTOM, orien: 0, width: -2, maxH: -2, dxCenter: 0,
                dfFlagShow: 1, level);
        }
    }

    [Fact]
    public void Collapsible_banners_are_allowed_only_now_and_then()
    {
        using var host = new HeadlessHost();
        Assert.Equal([0, 0, 0, 1, 0, 0, 0, 1], Enumerable.Range(0, 8).Select(_ => ConfigNewAds.IsShowBannerCollapse()));
        Assert.Equal(1, ConfigNewAds.IsShowBannerCollapseHome());
        host.SkipTime(TimeSpan.FromSeconds(15));
        Assert.Equal(0, ConfigNewAds.IsShowBannerCollapseHome());
        host.SkipTime(TimeSpan.FromSeconds(1));
        Assert.Equal(1, ConfigNewAds.IsShowBannerCollapseHome());
        ConfigNewAds.CF_AdsNew = """{"cf_showBanerNative":0}""";
        Assert.Equal([0, 0], [ConfigNewAds.IsShowBannerCollapse(), ConfigNewAds.IsShowBannerCollapseHome()]);
        ConfigNewAds.CF_AdsNew = """{"cf_showAdsWinLose":3,"cf_showBanerNative":-1}""";
        Assert.Equal([-1, -1], [ConfigNewAds.IsShowBannerCollapse(), ConfigNewAds.IsShowBannerCollapseHome()]);
        Assert.Equal([0, 1, 0, 1], Enumerable.Range(0, 4).Select(_ => ConfigNewAds.IsShowTH3()));
    }
}
