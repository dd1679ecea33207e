/*
 * Checks how mediated network names map to codes, and that the stub of the main network builds its
 * placement tables while it never delivers an ad.
 */
using duzero.sdk;

namespace Game.Tests;

public sealed class AbsentNetworkTests
{
    [Theory]
    [InlineData(null, 6)]
    [InlineData("Google AdMob Native", 0)]
    [InlineData("Google Ad Manager", 43)]
    [InlineData("somebody", 6)]
    public void The_name_of_a_mediated_network_determines_its_code(string? name, int code)
    {
        using var host = new HeadlessHost();
        Assert.Equal(code, new SceneObject("max").Add<AdsMax>().getAdsType(name));
    }

    [Theory]
    [InlineData("", 0, "")]
    [InlineData("bn_default,-1,unitA1", 0, "unitA1")]
    [InlineData("bn_default,-1,unitA1", 4, "ownId")]
    public void The_stub_of_the_main_network_has_placements_but_refuses_every_request(string banners, int code, string firstBanner)
    {
        using var world = new AdWorld();
        world.Ads.currConfig.adCfPlacementBanner = banners;
        world.Ads.currConfig.adCfPlacementFull = "";
        // With type 0 the configured unitA1 is used, with type 4 the adapter's own android_bn_id.
        // The type is therefore set before InitAds.
        var network = new SceneObject("absent").Add(new AdsAdmob { advhelper = world.Ads, adsType = code, android_bn_id = "ownId" });
        network.InitAds();
        Assert.Equal(firstBanner, network.dicPLBanner.Values.FirstOrDefault()?.adECPM.list[0].adsId ?? "");
        Assert.Equal(["full_default"], network.dicPLFull.Keys);

        var states = new List<AD_State>();
        network.loadFull("full_default", states.Add);
        // The failure arrives only with the next step, so a caller is never called back from
        // inside loadFull.
        Assert.Empty(states);
        world.Host.Step();
        Assert.Equal([AD_State.AD_LOAD_FAIL], states);
        Assert.False(network.isEnable || network.showFull("full_default", 0, isShow2: false, states.Add));
    }
}
