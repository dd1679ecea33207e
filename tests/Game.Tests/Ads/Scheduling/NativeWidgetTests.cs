using Ads;
using duzero.sdk;

namespace Game.Tests;

public sealed class NativeWidgetTests
{
    [Fact]
    public void Only_native_ads_on_the_topmost_layer_can_be_tapped()
    {
        using var host = new HeadlessHost();
        Simulator.Simulation.Install();
        var screen = UiBuilding.NewCanvas("screen", 0);
        // The first two share a layer. The third has no number, so it gets a layer of its own on top.
        AdsNativeWrapper[] widgets = [Add(layer: 3), Add(layer: 3), Add(layer: -1)];
        Assert.Equal([false, false, true], TakesTaps());
        widgets[2].Owner.ActiveSelf = false;
        Assert.Equal([true, true], TakesTaps()[..2]);

        AdsNativeWrapper Add(int layer) => SceneObject.Build("slot", screen, slot =>
        {
            slot.MakeRect();
            slot.NativeAd(0, 0, E_PlacementNative.nt_win).Get<AdsNativeWrapper>().layerObject = layer;
        }).FindBelow<AdsNativeWrapper>()!;

        bool[] TakesTaps() => [.. widgets.Select(widget => widget.adNativeObject.btntGame.IsOn)];
    }

    [Fact]
    public void The_ad_frame_is_visible_only_while_it_has_something_to_show()
    {
        using var host = new HeadlessHost();
        Simulator.Simulation.Install();
        var widget = UiBuilding.NewCanvas("screen", 0, s => s.NativeAd(0, 0, E_PlacementNative.nt_win)).FindBelow<AdsNativeWrapper>()!;
        host.Step();
        Assert.False(widget.adNativeObject.Owner.IsActive);
        widget.pushPromoGame(new PromoGameOb { name = "Snail Grand Prix", des = "Slow and steady" }, null, Assets.Sprite("art/ads/snail"));
        Assert.True(widget.adNativeObject.Owner.IsActive);
        Assert.Equal("Snail Grand Prix", widget.adNativeObject.headlineTxt.Text);
        Assert.Equal("Slow and steady", widget.adNativeObject.bodyTxt.Text);
    }
}
