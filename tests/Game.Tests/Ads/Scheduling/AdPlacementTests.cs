/*
 * Checks the placement tables of an ad adapter: how a text of the form name,number,ids is merged
 * into a record, which record a requested name leads to, and how long a record counts as showing.
 * The tests fill the tables with addAdPlacement and read them through the getPl methods, which
 * fall back from an unknown name to a default. ScriptedNetwork stands in as the adapter.
 */
using duzero.sdk;

namespace Game.Tests;

public sealed class AdPlacementTests : IDisposable
{
    readonly HeadlessHost host = new();
    /// <summary>
    /// Field initializers run in the order of the text, so the host already exists when the adapter
    /// is created.
    /// </summary>
    readonly AdsBase adapter = new SceneObject("ads").Add<ScriptedNetwork>();

    public void Dispose() => host.Dispose();

    static string Ids(AdPlacementBase record) => string.Join(',', record.adECPM.list.Select(item => item.adsId));

    [Fact]
    public void Configured_ids_come_first_and_built_in_ones_follow()
    {
        var table = adapter.dicPLFull;
        // The repeated unitA1 is kept once, and abc is not accepted as an id, nor is ab12 below.
        adapter.addAdPlacement(table, "full_default,1,unitA1;unitB1;abc;unitA1", isReplaceIds: true);
        // Without replacement a new id goes to the end, behind the configured ones.
        adapter.addAdPlacement(table, "full_default,-1,unitD1", isReplaceIds: false);
        adapter.addAdPlacement(table, "full_default,-1,ab12", isReplaceIds: false);
        var record = table["full_default"];
        Assert.Equal("unitA1,unitB1,unitD1", Ids(record));
        Assert.Equal(-1, record.adECPM.idxHighPriority);
    }

    [Fact]
    public void New_ids_precede_old_ones_and_loaded_ads_are_kept()
    {
        adapter.addAdPlacement(adapter.dicPLFull, "full_default,-1,unitA1;unitB1", isReplaceIds: true);
        var record = adapter.dicPLFull["full_default"];
        record.setStateAd4Id("unitB1", isloading: false, isloaded: true, "net");
        record.adECPM.idxCurrEcpm = 1;
        // The list unitA1, unitB1 becomes unitB1, unitC1, unitA1. The record is updated in place,
        // so unitB1 keeps its loaded ad, and the current index must move from 1 to 0, or it would
        // point to unitC1.
        adapter.addAdPlacement(adapter.dicPLFull, "full_default,-1,unitB1;unitC1", isReplaceIds: true);
        Assert.Equal("unitB1,unitC1,unitA1", Ids(record));
        Assert.True(record.adECPM.list[0].isLoaded);
        Assert.Equal(0, record.adECPM.idxCurrEcpm);
    }

    [Fact]
    public void Unknown_placements_fall_back_to_defaults_and_a_show_uses_the_last_loaded_ad()
    {
        foreach (var name in new[] { "full_a", "full_b", "full_default" })
            adapter.addAdPlacement(adapter.dicPLFull, name + ",-1,unit" + name, isReplaceIds: true);
        adapter.addAdPlacement(adapter.dicPLNtFull, "full_splash,-1,unitA1", isReplaceIds: true);
        // One text may name several placements, separated by semicolons.
        adapter.addAdPlacement(adapter.dicPLOpenAd, "openad_splash;openad_default,-1,unitA1", isReplaceIds: true);

        Assert.Equal("full_default", adapter.getPlFull("full_2_x", is4Show: false)!.placement);
        // A name starting with full_2_ prefers its own default and uses full_default only while
        // that is missing.
        adapter.addAdPlacement(adapter.dicPLFull, "full_2_default,-1,unitE1", isReplaceIds: true);
        Assert.Equal("full_2_default", adapter.getPlFull("full_2_x", is4Show: false)!.placement);
        Assert.Equal("full_splash", adapter.getPlNtFull("splash", is4Show: false)!.placement);
        // The prefix is exchanged for that of the table, so a full-screen name finds the open ad
        // for the same place.
        Assert.Equal("openad_splash", adapter.getPlOpenAd("full_splash")!.placement);
        Assert.Equal("openad_default", adapter.getPlOpenAd("other")!.placement);
        Assert.Null(adapter.getPlGift("gift_x"));

        // With nothing loaded, the requested placement itself is returned.
        Assert.Equal("full_a", adapter.getPlFull("full_a", is4Show: true)!.placement);
        adapter.dicPLFull["full_b"].isloaded = true;
        // Marked after full_b, so full_a, which has no loaded ad, is served by this one. A
        // placement with a loaded ad of its own keeps it.
        adapter.dicPLFull["full_default"].isloaded = true;
        Assert.Equal("full_default", adapter.getPlFull("full_a", is4Show: true)!.placement);
        Assert.Equal("full_b", adapter.getPlFull("full_b", is4Show: true)!.placement);
    }

    [Fact]
    public void A_default_id_from_the_server_is_kept_for_the_next_start()
    {
        adapter.setGiftId("unitG1");
        // A new component reads the id, so it must have been saved outside the first one.
        Assert.Equal("unitG1", new SceneObject("next").Add<ScriptedNetwork>().getGiftId());
    }

    [Fact]
    public void An_ad_that_never_ends_blocks_its_placement_for_11_seconds()
    {
        AdPlacementFull first = new(), second = new();
        // Ids count up by one over all records, so two records can be told apart.
        Assert.Equal(1, second.idPl - first.idPl);
        first.setShowing(true);
        host.SkipTime(TimeSpan.FromSeconds(10.9));
        Assert.True(first.getShowing());
        // At 11.0 seconds the flag expires although setShowing(false) was never called; otherwise
        // a lost callback would block the placement for good.
        host.SkipTime(TimeSpan.FromSeconds(0.1));
        Assert.False(first.getShowing());
    }
}
