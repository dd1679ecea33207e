/*
 * Checks the ad profile: its built-in rules, the parsing of its compact rule texts, and its way
 * through saving, loading and copying. Loaded gives a profile as a game start would see it, so
 * calling it again after saveAllConfig shows what was really stored. The parsers must survive bad
 * input from a server by dropping it or leaving a rule empty.
 */
using MyJson;

namespace Game.Tests;

public sealed class AdProfileTests : IDisposable
{
    readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    static ObjectAdsCf Loaded()
    {
        var profile = new ObjectAdsCf("default", "default");
        profile.loadFromPlayerPrefs();
        return profile;
    }

    [Fact]
    public void A_first_start_uses_the_built_in_rules()
    {
        var profile = Loaded();
        Assert.Equal([3], profile.fullStepShowCircle);
        Assert.Equal([0, 10], profile.fullStepShowRe);
        Assert.Equal([3], profile.bnStepShowCircle);
        Assert.Equal([0], profile.bnStepShowRe);
        Assert.Equal([20], profile.full2StepShowCircle);
        Assert.Equal([60, 61, 21, 10], profile.full2StepShowRe);
        Assert.Equal([0, 10], profile.nativeStepShow);
        Assert.Equal(-1, profile.fullRwType);
        Assert.Equal(240, profile.fullRwDeltatime);
        Assert.Equal("gift_default,-1,ca-app-pub-sim-gift-1", profile.adCfPlacementGift);
    }

    [Fact]
    public void Every_ad_unit_has_an_entry_in_the_data_file() =>
        Assert.Equal(typeof(AdIdsConfig).GetProperties().Select(static unit => unit.Name).Order(),
            DataAssets.Load<Dictionary<string, string>>("ad-units").Keys.Order());

    [Fact]
    public void A_saved_profile_is_loaded_and_copied_completely()
    {
        var profile = Loaded();
        profile.fullDeltatime = 12_000;
        profile.stepShowFull = "cir:0";
        profile.stepShowGift = "cir:0#re:9";
        profile.clListIntervalShow.Add(new("1,10,3"));
        profile.parserDayActive("1,7,30,2;8,30,60,1");
        // The 5 isn't a rule object. It must be dropped, and the saved text below no longer
        // contains it.
        var special = JsonDecoder.DecodeText("""{"type":1,"data":[{"start":3,"end":6,"delta":60000,"gift":"cir:3#re:0"}, 5]}""");
        profile.parSerSpecial((Dictionary<string, object?>)special!);
        profile.saveAllConfig();

        var copy = new ObjectAdsCf("fr", "Summer");
        // The source is loaded afresh rather than taken from the variable above, so a value that
        // is either not saved or not copied fails here.
        copy.coppyFromOther(Loaded());
        Assert.Equal(12_000, copy.fullDeltatime);
        Assert.Equal([0], copy.fullStepShowCircle);
        Assert.Equal([0], copy.giftStepShowCircle);
        Assert.Equal([9], copy.giftStepShowRe);
        Assert.Equal("1,10,3", copy.listIntervaltoString(copy.clListIntervalShow));
        Assert.Equal("1,7,30,2;8,30,60,1", copy.dayActiveToString());
        Assert.Equal("""[{"start":3,"end":6,"delta":60000,"gift":"cir:3#re:0"}]""", copy.specialData);
        Assert.Equal("cir:3#re:0", Assert.Single(copy.listSpecialShow).stepGift);
        // Country and campaign identify the copy, so they are not overwritten with "default"; the
        // campaign is stored in lower case.
        Assert.Equal("fr", copy.countrycode);
        Assert.Equal("summer", copy.mediaCampain);
    }

    [Theory]
    [InlineData("cir:3,x,10", "3,10", "")]
    [InlineData("re:5", "", "5")]
    [InlineData("cir:1#cir:2#other#re:0,0", "2", "0,0")]
    public void A_network_order_consists_of_a_rotation_and_a_fallback(string order, string circle, string fallback)
    {
        var profile = new ObjectAdsCf("", "");
        profile.parSerStepFull(order);
        Assert.Equal(circle, string.Join(',', profile.fullStepShowCircle));
        Assert.Equal(fallback, string.Join(',', profile.fullStepShowRe));
    }

    [Fact]
    public void Malformed_rules_are_dropped_or_stay_empty()
    {
        var profile = new ObjectAdsCf("", "");
        // Only the first rule survives: 5,5 is an empty range, and the other two lack a part or a
        // number.
        profile.parserIntervalnumoverShow("1,10,3;5,5,2;x;1,b,3", isFull: true);
        Assert.Equal("1,10,3", profile.listIntervaltoString(profile.fullListIntervalShow));
        profile.parserFullStepLevelShow("1;10;cir:3#re:0&bad&a;b;cir:1");
        // Unlike the intervals above, malformed entries stay in the list. Level 10 still finds the
        // first entry, while level 0 finds one without networks.
        Assert.Equal(3, profile.fullListStepLevelShow.Count);
        Assert.Equal([3], profile.GetStepLevelShowfull(10)!.fullStepShowCircle);
        Assert.Empty(profile.GetStepLevelShowfull(0)!.fullStepShowCircle);
        var defaultType = profile.fullRwType;
        profile.parserFullRw("1,2,3");
        Assert.Equal(defaultType, profile.fullRwType);
    }

    [Fact]
    public void A_large_interval_in_seconds_does_not_overflow()
    {
        var condition = new DayActiveCondition();
        // 2147484 seconds are 2147484000 ms, 353 more than an int can hold, so the value is capped
        // instead of turning negative.
        condition.fromStringData("1,7,2147484,1");
        Assert.Equal(int.MaxValue, condition.deltaTime);
    }
}
