/*
 * Checks how ad payments become analytics events and running totals. The tests call the static
 * methods of FIRhelper and read the queued events from listWaitLog, the totals from Prefs and the
 * calls to the platform from the simulator log. The scene holds just a FIRhelper, so no other game
 * object adds events to the lists that are compared.
 */
using duzero.sdk;
using Simulator;

namespace Game.Tests;

public sealed class RevenueTests : IDisposable
{
    readonly HeadlessHost host = new();

    public RevenueTests()
    {
        Simulation.Install();
        new SceneObject("FIRhelper").Add<FIRhelper>();
    }

    static string[] Events => [.. FIRhelper.listWaitLog.Select(e => e.eventName)];
    static string Log => DataFolder.ReadText("simulator.log")!;

    public void Dispose() => host.Dispose();

    [Fact]
    public void Ad_revenue_is_reported_at_the_configured_percentage_and_in_its_own_currency()
    {
        FIRhelper.perPostAdVa = 70;
        // The amount is divided by 1,000,000,000, which gives 1000, and 70 percent of that is 700.
        // EUR has to be passed on without conversion.
        FIRhelper.logEventAdsPaidAdmob("home", "banner", FIRhelper.getAdsourceAdmob("AdMob Network"), "unit", 1_000_000_000_000,
            1_000_000_000_000, "EUR");
        var parameters = FIRhelper.listWaitLog[0].memParams!;
        Assert.Equal(700.0, parameters["value"]);
        Assert.Equal("EUR", parameters["currency"]);
        Assert.Equal("admob", parameters["ad_platform"]);
        Assert.Contains("\"method\":\"LogAdRevenue\",\"arguments\":[\"admob\",1,\"EUR\",700,", Log);
        Assert.Equal(["ad_impression"], Events);

        FIRhelper.isLogAdmobRevenueAppsFlyerinMe = 1;
        FIRhelper.logEventAdsPaidMax("home", "BANNER", "google ads", "unit", 0.001, "", "us");
        Assert.Contains("[\"google ads\",3,\"USD\"", Log);
        Assert.Contains("[\"google ads\",1,\"USD\"", Log);
    }

    [Fact]
    public void Revenue_from_all_networks_adds_up_until_it_is_reported_and_then_restarts_at_zero()
    {
        // Two networks already hold 0.003 together. The first payment makes 0.0035, still below
        // the threshold; the second makes 0.0045, which is reported and clears the totals of all
        // four networks.
        Prefs.SetFloat("mem_paid_admob_ltv", 0.001f);
        Prefs.SetFloat("mem_paid_max_ltv", 0.002f);
        FIRhelper.logEventAdsPaidFb("home", "full", "unit", 0.0005);
        Assert.Equal(["ad_impression"], Events);
        FIRhelper.logEventAdsPaidFb("home", "full", "unit", 0.001);
        Assert.Equal(["ad_impression", "ad_impression", "Daily_Ads_Revenue", "Daily_Ads_Revenue_2"], Events);
        Assert.Equal(0.0045, (double)FIRhelper.listWaitLog[2].memParams!["value"], 6);
        Assert.Equal([0, 0, 0, 0], new[] { "admob", "fb", "max", "iron" }.Select(payer => Prefs.GetFloat($"mem_paid_{payer}_ltv")));
    }

    [Fact]
    public void Lifetime_revenue_triggers_an_event_for_each_threshold_that_it_passes()
    {
        Prefs.SetFloat("mem_tcpa_ltv_top", 0.04f);
        // A threshold of 1 keeps the daily revenue events out of the list. The total goes from
        // 0.04 to 0.08 and passes two limits at once; the last 0.001 passes none.
        FIRhelper.ValueDailyAdRevenew = 1;
        FIRhelper.logEventAdsPaidFb("home", "full", "unit", 0.04);
        FIRhelper.logEventAdsPaidFb("home", "full", "unit", 0.001);
        Assert.Equal(["ad_impression", "AdLTV_OnDay_Top50Peercent", "AdLTV_OnDay_Top40Peercent", "ad_impression"], Events);
    }

    [Theory]
    [InlineData("us", 0, 0.1f)]
    [InlineData("BE", 1, 0.004f)]
    [InlineData("vn", 2, 0.001f)]
    public void A_country_has_the_threshold_of_its_group_unless_all_share_one(string country, int group, float threshold)
    {
        FIRhelper.checkGroupTier(country);
        Assert.Equal(group, FIRhelper.IdxTier);
        Assert.Equal(threshold, FIRhelper.ValueDailyAdRevenew);
        // A stored shared threshold stops checkGroupTier from setting the one of the group, so the
        // 0.5 must survive.
        Prefs.SetInt("cf_threshold_troas", 40);
        FIRhelper.ValueDailyAdRevenew = 0.5f;
        FIRhelper.checkGroupTier(country);
        Assert.Equal(0.5f, FIRhelper.ValueDailyAdRevenew);
    }
}
