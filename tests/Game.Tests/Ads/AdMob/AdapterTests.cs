using duzero.sdk;

namespace Game.Tests;

public sealed class AdapterTests
{
    static string Ids(AdPlacementBase ad) => string.Join(' ', ad.adECPM.list.Select(item => item.adsId));

    [Fact]
    public void Every_kind_of_ad_has_default_placements()
    {
        using var game = new AdMobGame();
        var ads = game.Ads;
        Assert.Equal(["full_default", "full_splash", "full_2_default"], ads.dicPLNtFull.Keys);
        Assert.Equal(Ids(ads.dicPLNtFull["full_default"]), Ids(ads.dicPLNtFull["full_2_default"]));
        Assert.Equal(["nt_default", "nt_other1", "nt_win", "nt_default_more", "nt_other1_more", "nt_win_more"], ads.dicPLNative.Keys);
        Assert.Equal(["full_default", "full_2_default"], game.LowFloor.dicPLFull.Keys);

        IEnumerable<AdPlacementBase>[] tables =
        [
            ads.dicPLBanner.Values, ads.dicPLCl.Values, ads.dicPLRect.Values,
            ads.dicPLBnNt.Values, ads.dicPLNativeCl.Values, ads.dicPLRectNt.Values, ads.dicPLNtIcFull.Values,
            ads.dicPLFull.Values, ads.dicPLFullRwInter.Values, ads.dicPLFullRwRw.Values, ads.dicPLGift.Values, ads.dicPLOpenAd.Values,
        ];
        foreach (var table in tables) Assert.All(table, ad => Assert.NotEmpty(ad.adECPM.list));
    }

    [Theory]
    [InlineData("full_default,0,ca-app-pub-A;ca-app-pub-B", true)]
    [InlineData("full_new,-1,ca-app-pub-sim-full-1", true)]
    [InlineData("full_default,-1,ca-app-pub-sim-full-1", false)]
    [InlineData("ab,-1,ca-app-pub-A", false)]
    [InlineData("full_default,ca-app-pub-A", false)]
    public void Remote_placements_are_applied_only_if_they_contain_something_new(string setting, bool isNew)
    {
        using var game = new AdMobGame();
        game.Ads.loadFull("full_default", null);
        game.Host.Run(1);
        game.Ads.advhelper.currConfig.adCfPlacementFull = setting;
        var lines = new List<string>();
        Log.Written += OnLogWritten;
        game.Ads.checkFloorInitRemote();
        Log.Written -= OnLogWritten;
        Assert.Equal(isNew, lines.Contains("mysdk: ads admob rcv new full"));
        Assert.Equal(1, game.Ads.getFullLoaded("full_default"));

        void OnLogWritten(string level, string text) => lines.Add(text);
    }

    [Fact]
    public void A_preloaded_banner_is_not_reloaded_when_it_appears()
    {
        using var game = new AdMobGame();
        game.Ads.advhelper.currConfig.timeReloadBanner = 30;
        game.Ads.loadBanner("bn_default", null);
        game.Host.Run(1);
        Assert.True(game.Ads.showBanner("bn_default", 1, 0, 0, null, 0, highP: false));
        game.Host.Run(1);
        Assert.Equal(1, AdMobGame.Calls("loadBanner"));
    }

    [Theory]
    [InlineData(1, 2, 2)]
    [InlineData(0, 1, 0)]
    public void An_ad_from_a_high_priority_id_is_marked_as_such_and_is_not_discarded(int priority, int readiness, int afterDiscarding)
    {
        using var game = new AdMobGame();
        game.Ads.addAdPlacement(game.Ads.dicPLFull, $"full_high,{priority},not-an-id;ca-app-pub-A", isReplaceIds: true);
        game.Ads.loadFull("full_high", game.States.Add);
        game.Host.Run(1);
        Assert.Equal([AD_State.AD_LOAD_OK], game.States);
        Assert.Equal(readiness, game.Ads.getFullLoaded("full_high"));
        game.Ads.clearCurrFull("full_high");
        Assert.Equal(afterDiscarding, game.Ads.getFullLoaded("full_high"));
    }

    [Theory]
    [InlineData(0, false, 0)]
    [InlineData(5, false, 0.05f)]
    [InlineData(0, true, 0.15f)]
    [InlineData(5, true, 0.15f)]
    public void An_app_open_ad_is_delayed_only_briefly(float delay, bool isDelay, float maxSeconds)
    {
        using var game = new AdMobGame();
        game.Ads.loadOpenAd("full_x", null);
        game.Host.Run(1);
        Assert.True(game.Ads.showOpenAd("full_x", delay, isShow2: false, isDelay, null));
        if (maxSeconds > 0) Assert.Equal(0, AdMobGame.Calls("showOpenAd"));
        game.Host.Run(maxSeconds);
        Assert.Equal(1, AdMobGame.Calls("showOpenAd"));
    }

    [Theory]
    [InlineData("full_default", false, 5_000_000)]
    [InlineData("full_default", true, 2_500_000)]
    [InlineData("full_splash", false, 500_000)]
    public void Native_full_screen_ads_report_a_fraction_of_their_value(string placement, bool isSecond, long value)
    {
        using var game = new AdMobGame("""{ "closeMs": 1000 }""");
        FIRhelper.perPostAdsNtFull2 = 0.5f;
        FIRhelper.perPostAdsNtSplash = 0.1f;
        game.Ads.loadNativeFull(placement, null);
        game.Host.Run(1);
        game.Ads.showNativeFull(placement, 0, 0, isHideBtClose: false, isSecond, 3, isAutoCloseWhenClick: false, null);
        game.Host.Run(2);
        var reported = FIRhelper.listWaitLog.Where(e => e.eventName == "ad_impression").Select(e => (double)e.memParams!["value"]).Single();
        Assert.Equal(value / 1e9, reported, 9);
        Assert.Equal(!isSecond, FIRhelper.listWaitLog.Exists(e => e.eventName == "show_ads_full_imp_0_nt"));
    }
}
