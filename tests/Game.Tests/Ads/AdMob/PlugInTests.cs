using duzero.plugin.Android;
using duzero.sdk;
using Platform;

namespace Game.Tests.Ads.AdMob;

/// <summary>What goes over the wire to the plug-in and back.</summary>
public class PlugInTests
{
    [Fact]
    public void The_plug_in_knows_every_call()
    {
        using var game = new AdMobGame();
        var proxy = new AdsAdmobMyAndroid();
        foreach (var operation in typeof(AdsAdmobMyIF).GetMethods())
            operation.Invoke(proxy, [.. operation.GetParameters().Select(p => p.ParameterType == typeof(string) ? "text" : Activator.CreateInstance(p.ParameterType))]);
        proxy.setTestDevices("text");
    }

    [Fact]
    public void Callbacks_reach_their_kind_on_the_main_thread_and_clicks_at_once()
    {
        using var game = new AdMobGame();
        var heard = new List<string>();
        HostListener proxy = new AdsAdmobMyAndroid(), low = new AdsAdmobMyLowAndroid();
        AdsAdmobMyBridge.onRewardPaid += r => heard.Add($"paid {r.Placement} {r.AdsId} {r.Network} {r.Currency} {r.Value}");
        AdsAdmobMyBridge.onRewardFailedToShow += r => heard.Add($"failed {r.Network} {r.Error}");
        AdsAdmobMyBridge.onRewardClick += r => heard.Add("click");
        AdsAdmobMyBridge.onBNClOpen += r => heard.Add("unfolded");
        AdsAdmobMyBridge.onBNClClose += r => heard.Add("folded");
        AdsAdmobMyBridge.onBNClImpression += r => heard.Add("seen");
        AdsAdmobMyLowBridge.onInterstitialShowed += r => heard.Add("low");

        proxy.Invoke("onPaidEvent", [5, "gift_x", "id", "net", 3, "USD", 5_000_000_000L]);
        proxy.Invoke("onShowFail", [5, "gift_x", "id", "net", "why"]);
        proxy.Invoke("onShowFail", [8, "gift_x", "id", "net", "unknown kind"]);
        proxy.Invoke("onDesTroyAd", [5, "gift_x", "id"]);
        proxy.Invoke("onClick", [5, "gift_x", "id", "net"]);
        proxy.Invoke("onShowed", [4, "full_x", "id", "net"]);
        foreach (var callback in new[] { "onShowed", "onImpresstion", "onDismissed" }) proxy.Invoke(callback, [1, "cl_x", "id", "net"]);
        low.Invoke("onShowed", [5, "full_x", "id", "net"]);
        low.Invoke("onShowed", [4, "full_x", "id", "net"]);
        Assert.Equal(["click"], heard);
        game.Host.Step();
        Assert.Equal(["click", "paid gift_x id net USD 5000000000", "failed net why", "unfolded", "seen", "folded", "low"], heard);
    }
}
