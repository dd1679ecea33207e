/*
 * Runs the started game against scripted plug-ins and checks what the game is told when it asks
 * for an ad. Each test starts the game with JSON rules for the plug-ins, sets the order of
 * networks in the profile, lets ads load, then shows them through AdsHelperWrapper. The callbacks
 * are collected as words, so a missing, doubled or misplaced one changes the result. Host.Run
 * plays the given seconds, while SkipTime moves the clock ahead to get past the pauses required
 * between ads.
 */
using duzero.sdk;
using static duzero.sdk.AdCode;
using static duzero.sdk.AD_State;

namespace Game.Tests;

/// <summary>
/// The whole path of an ad: from the game's call to the phone's plug-in and back, through the real scheduler and adapters.
/// </summary>
public sealed class AdEndToEndTests
{
    /// <summary>
    /// Long enough for the reward to be earned; the row with 1000 ms shows an ad that is closed too
    /// early.
    /// </summary>
    const string Watched = "\"closeMs\": 3100";

    /// <summary>
    /// How the plug-in behaves, then what the game is told about an interstitial and about a rewarded ad; "-" is a refusal,
    /// before which an interstitial reports its end.
    /// </summary>
    public static readonly TheoryData<string, string, string> Behaviours = new()
    {
        { Watched, "end", "paid end" },
        { "\"closeMs\": 1000", "end", "end" },
        { Watched + ", \"reward\": \"afterClose\"", "end", "paid end" },
        { Watched + ", \"reward\": \"never\"", "end", "end" },
        { Watched + ", \"doubled\": [\"loaded\", \"showed\", \"impression\", \"rewarded\", \"dismissed\"]", "end", "paid end" },
        { Watched + ", \"lost\": [\"showed\"]", "end", "paid end" },
        { Watched + ", \"lost\": [\"dismissed\"]", "end", "paid end" },
        { Watched + ", \"lost\": [\"showed\", \"dismissed\", \"rewarded\"]", "end", "end" },
        { "\"load\": \"noFill\"", "end -", "-" },
        { "\"load\": \"silent\"", "end -", "-" },
        { "\"show\": \"refuse\"", "end -", "-" },
        { "\"show\": \"acceptThenFail\"", "end", "end" },
        { "\"show\": \"acceptThenSilent\"", "end", "end" },
    };

    [Theory]
    [MemberData(nameof(Behaviours))]
    public void The_game_always_continues_and_never_pays_a_reward_twice(string behaviour, string full, string gift)
    {
        // The behaviour is inserted into the rules for both kinds that are tested; the last rule
        // names no kind and closes at once.
        using var host = ScriptedAds.StartGame($$"""
            { "kind": "interstitial", {{behaviour}} },
            { "kind": "rewarded", {{behaviour}} },
            { "closeMs": 0 }
            """, seconds: 12);
        var ads = AdsHelper.Instance!;
        // The same single network is both rotation and fallback, so no other one can step in and
        // hide a failure of the scripted one.
        ads.currConfig.parSerStepFull("cir:0#re:0");
        ads.currConfig.parSerStepGift("cir:0#re:0");
        ads.loadFull4ThisTurn("win", isSplash: false, 99, 0, ischecknumover: false, null);
        host.SkipTime(TimeSpan.FromMinutes(2));
        host.Run(2);

        var results = new List<string>();
        var isShown = AdsHelperWrapper.ShowFull("win", 0, () => results.Add("end"), -1);
        // The callback has already run when a refusal returns false, which gives "end -" in this
        // order.
        if (!isShown) results.Add("-");
        host.Run(20);
        Assert.Equal(full, string.Join(' ', results));
        AssertThatGameRuns(host);

        results.Clear();
        // Here 0 means accepted and other numbers are refusals. A refused rewarded ad doesn't call
        // back, so its result is "-" alone.
        if (AdsHelperWrapper.ShowGift("revive", state => results.Add(state == AD_REWARD_OK ? "paid" : "end")) != 0) results.Add("-");
        host.Run(20);
        Assert.Equal(gift, string.Join(' ', results));
        AssertThatGameRuns(host);
    }

    /// <summary>Codes of the networks that are to serve interstitials and rewarded ads.</summary>
    [Theory]
    [InlineData(LevelPlay, LevelPlay)]
    [InlineData(MyTarget, MyTarget)]
    [InlineData(Yandex, Yandex)]
    [InlineData(MetaNative, AdMob)]
    [InlineData(MaxNative, AdMob)]
    [InlineData(LevelPlayRewarded, AdMob)]
    public void The_profile_decides_which_network_serves_an_ad(int full, int gift)
    {
        using var host = ScriptedAds.StartGame("""{ "closeMs": 3100, "lost": ["dismissed"] }""", seconds: 12);
        var ads = AdsHelper.Instance!;
        // The fallback is left empty, so an ad can only come from the network under test. The rule
        // above also loses each dismissal, so every adapter has to find the end of its ad by
        // itself.
        ads.currConfig.parSerStepFull($"cir:{full}#re:");
        ads.currConfig.parSerStepGift($"cir:{gift}#re:");
        ads.loadFull4ThisTurn("win", isSplash: false, 99, 0, ischecknumover: false, null);
        ads.loadGift4ThisTurn("revive", 99, null);
        host.SkipTime(TimeSpan.FromMinutes(2));
        host.Run(2);

        var results = new List<string>();
        Assert.True(AdsHelperWrapper.ShowFull("win", 0, () => results.Add("end"), -1));
        host.Run(20);
        Assert.Equal(0, AdsHelperWrapper.ShowGift("revive", state => results.Add(state == AD_REWARD_OK ? "paid" : "end")));
        host.Run(20);
        Assert.Equal(["end", "paid", "end"], results);
        AssertThatGameRuns(host);
    }

    [Theory]
    [InlineData("", LevelPlay)]
    [InlineData("""{ "plugIn": "levelplay", "load": "noFill" }""", MyTarget)]
    [InlineData("""{ "plugIn": "levelplay", "load": "noFill" }, { "plugIn": "mytarget", "load": "noFill" }""", AdMob)]
    public void The_next_network_serves_an_ad_when_one_has_none(string rules, int server)
    {
        using var host = ScriptedAds.StartGame(rules, seconds: 12);
        var ads = AdsHelper.Instance!;
        // The rotation starts with 3 and the fallback continues with 8, then 0. If LevelPlay has
        // no ad, MyTarget is asked; if that has none either, AdMob must hold the loaded ad.
        ads.currConfig.parSerStepGift("cir:3#re:8,0");
        ads.loadGift4ThisTurn("revive", 99, null);
        host.Run(8);
        Assert.Equal(1, ads.getAdsFromId(server)!.getGiftLoaded("gift_revive"));
    }

    [Fact]
    public void The_next_rewarded_ad_is_loaded_when_one_ends()
    {
        using var host = ScriptedAds.StartGame("""{ "closeMs": 3100 }""", seconds: 12);
        AdsHelper.Instance!.currConfig.parSerStepGift($"cir:{LevelPlay}#re:");
        // Nothing is loaded between the rounds. The ad lasts 3.1 of the 10 seconds, and in the
        // rest the scheduler must have fetched the one for the second round.
        for (var i = 0; i < 2; i++)
        {
            Assert.Equal(0, AdsHelperWrapper.ShowGift("revive", null));
            host.Run(10);
        }
    }

    [Theory]
    [InlineData(3)]
    [InlineData(6)]
    public void A_second_ad_with_or_after_the_first_does_not_affect_the_game(int type)
    {
        using var host = ScriptedAds.StartGame("""{ "closeMs": 3100 }""", seconds: 16);
        var ads = AdsHelper.Instance!;
        ads.currConfig.full2Sessiontime = 0;
        // With 6 the second ad follows the first instead of being shown together with it.
        ads.currConfig.full2TypeShow = type;
        ads.loadFull4ThisTurn("win", isSplash: false, 99, 0, ischecknumover: false, null);
        host.SkipTime(TimeSpan.FromMinutes(2));
        host.Run(2);

        var results = new List<string>();
        Assert.True(AdsHelperWrapper.ShowFull("win", 0, () => results.Add("end"), -1));
        host.Run(4);
        // The first ad closed after 3.1 seconds, but the second is still open. Continuing the game
        // now would let it run behind an ad.
        Assert.True(MainLoop.IsSuspended);
        Assert.Empty(results);
        host.Run(16);
        Assert.Equal(0, AdsHelperWrapper.ShowGift("revive", state => results.Add(state == AD_REWARD_OK ? "paid" : "end")));
        host.Run(20);
        Assert.Equal(["end", "paid", "end"], results);
        AssertThatGameRuns(host);
    }

    /// <summary>
    /// Catches a game that stays suspended, as its clock would not advance by about one second, and
    /// an ad that is still counted as open, as it would block later ones.
    /// </summary>
    static void AssertThatGameRuns(HeadlessHost host)
    {
        var before = Time.Now;
        host.Run(1);
        Assert.InRange(Time.Now - before, 0.9, 1.1);
        Assert.Equal(0, AdsHelper.Instance!.count4AdShowing);
    }
}
