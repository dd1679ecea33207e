using duzero.sdk;
using Simulator;

namespace Game.Tests;

public sealed class CampaignTests
{
    [Theory]
    [InlineData("cany", true)]
    [InlineData("fb_any", true)]
    [InlineData("fb_summer", true)]
    [InlineData("fb_winter", false)]
    [InlineData("gg_any,fb_summer_x1", true)]
    [InlineData("fb_summer_x2", false)]
    public void A_profile_applies_only_to_its_campaign(string patterns, bool applies)
    {
        using var host = new HeadlessHost(Simulation.Setup);
        host.Run(0.1f);
        SDKManager.Instance!.mediaCampain = "FB_Summer_x1_2024";
        var ads = AdsHelper.Instance!;
        var profile = new ObjectAdsCf("default", "");
        profile.loadFromPlayerPrefs();
        profile.fullDeltatime = 7000;

        ads.dicRegionWait4Campain = new() { [patterns] = profile };
        ads.checkCampain(true);
        Assert.Equal(applies ? 7000 : 45_000, ads.currConfig.fullDeltatime);
        Assert.Equal(applies, Prefs.GetInt("cf_fullDeltatime") == 7000);
        Assert.Null(ads.dicRegionWait4Campain);
    }
}
