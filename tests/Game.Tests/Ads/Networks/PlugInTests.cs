/*
 * Checks both directions of the ad plug-in layer: the calls that a proxy declares can be made, and
 * a callback sent by name with loose arguments becomes the right event with a filled-in report.
 * Callbacks enter through Invoke or HostBridge.SendMessage. Events other than clicks wait until
 * game.Host.Step() runs the main thread, so the callback tests assert once before that step and
 * once after it.
 */
using duzero.plugin.Android;
using duzero.sdk;
using Platform;

namespace Game.Tests;

/// <summary>Calls to the plug-ins, and their callbacks.</summary>
public sealed class PlugInTests
{
    [Theory]
    [InlineData(typeof(AdsAdmobMyAndroid))]
    [InlineData(typeof(AdsFbMyAndroid))]
    [InlineData(typeof(AdsMaxMyAndroid))]
    [InlineData(typeof(AdsMyTargetAndroid))]
    [InlineData(typeof(AdsMyYandexAndroid))]
    public void The_plug_ins_support_every_call(Type type)
    {
        using var game = new AdMobGame();
        var proxy = (AdPlugIn)Activator.CreateInstance(type)!;
        Assert.True(proxy.IsAvailable);
        foreach (var method in type.GetMethods())
        {
            // GetMethods also returns inherited methods. IsSubclassOf is false for AdPlugIn
            // itself, so only what is declared below it remains. Invoke is skipped because it
            // receives callbacks.
            if (!method.DeclaringType!.IsSubclassOf(typeof(AdPlugIn)) || method.Name == nameof(proxy.Invoke)) continue;
            // A string can't be created without arguments, so it gets a text; value types get
            // their default, such as 0 or false. The calls have no assertion of their own: an
            // exception in one fails the test through method.Invoke.
            var arguments = method.GetParameters()
                .Select(p => p.ParameterType == typeof(string) ? "text" : Activator.CreateInstance(p.ParameterType));
            method.Invoke(proxy, [.. arguments]);
        }
    }

    [Fact]
    public void Callback_arguments_are_read_in_the_order_that_each_plug_in_uses()
    {
        using var game = new NetworkGame();
        var events = new List<string>();
        // Fields that a callback doesn't carry stay empty, hence the runs of spaces in the
        // expected texts.
        void Record(AdReport r) => events.Add($"{r.Placement} {r.AdsId} {r.Network} {r.Error} {r.Value}");
        AdsMaxMyBridge.onOpenAdShowed += Record;
        AdsMaxMyBridge.onOpenAdPaid += Record;
        AdsFbMyBridge.onNativeIcFullFailedToShow += Record;
        AdsMyTargetBridge.onInterstitialFailedToShow += Record;
        // Yandex must not get the failure that is sent to myTarget.
        AdsMyYandexBridge.onInterstitialFailedToShow += Record;
        AdsMyYandexBridge.onBNPaid += Record;
        AdsMyYandexBridge.onBNClick += Record;
        AdsMyTargetBridge.onBNClick += Record;

        AdsMaxMyBridge.PlugIn.Invoke("onShowed", [7, "openad_x", "net", "id"]);
        // Here the id precedes the network, while onShowed has them the other way round. The
        // fraction is reported in billionths, so 0.25 becomes 250000000; Yandex's whole number
        // below arrives unchanged.
        AdsMaxMyBridge.PlugIn.Invoke("onPaidEvent", [7, "openad_x", "id", "net", "", "", "", 0.25]);
        // This must leave no event: the first argument selects the kind of ad, and only 7 reaches
        // the open-ad handlers.
        AdsMaxMyBridge.PlugIn.Invoke("onShowed", [5, "gift_x", "net", "id"]);
        AdsFbMyBridge.PlugIn.Invoke("onShowFail", [30, "full_x", "id", "why"]);
        AdsMyYandexBridge.PlugIn.Invoke("onBannerPaidEvent", [3, "USD", 5_000_000_000L]);
        AdsMyTargetBridge.PlugIn.Invoke("onBannerClick", []);
        AdsMyYandexBridge.PlugIn.Invoke("onBannerClick", []);
        HostBridge.SendMessage("AdsMyTargetBridge", "iOSCBFullFailedToShow", "told");
        // Clicks are raised at once, except for those on myTarget's banners.
        Assert.Equal(["bn_default    0"], events);
        events.Clear();
        game.Host.Step();
        string[] expected =
        [
            "openad_x id net  0", "openad_x id net  250000000", "full_x id  why 0",
            "bn_default    5000000000", "bn_default    0", "full_default   told 0",
        ];
        Assert.Equal(expected, events);
    }

    [Fact]
    public void Callbacks_are_raised_on_the_main_thread_except_clicks_which_are_raised_at_once()
    {
        using var game = new AdMobGame();
        var events = new List<string>();
        HostListener proxy = new AdsAdmobMyAndroid();
        HostListener low = new AdsAdmobMyLowAndroid();
        AdsAdmobMyBridge.onRewardPaid += r => events.Add($"paid {r.Placement} {r.AdsId} {r.Network} {r.Currency} {r.Value}");
        AdsAdmobMyBridge.onRewardFailedToShow += r => events.Add($"failed {r.Network} {r.Error}");
        AdsAdmobMyBridge.onRewardClick += r => events.Add("click");
        AdsAdmobMyBridge.onBNClOpen += r => events.Add("unfolded");
        AdsAdmobMyBridge.onBNClClose += r => events.Add("folded");
        AdsAdmobMyBridge.onBNClImpression += r => events.Add("seen");
        AdsAdmobMyLowBridge.onInterstitialShowed += r => events.Add("low");

        proxy.Invoke("onPaidEvent", [5, "gift_x", "id", "net", 3, "USD", 5_000_000_000L]);
        proxy.Invoke("onShowFail", [5, "gift_x", "id", "net", "why"]);
        // No event is expected for 8, so a kind without a handler must be ignored rather than
        // throw.
        proxy.Invoke("onShowFail", [8, "gift_x", "id", "net", "unknown kind"]);
        proxy.Invoke("onDesTroyAd", [5, "gift_x", "id"]);
        proxy.Invoke("onClick", [5, "gift_x", "id", "net"]);
        proxy.Invoke("onShowed", [4, "full_x", "id", "net"]);
        foreach (var callback in new[] { "onShowed", "onImpresstion", "onDismissed" }) proxy.Invoke(callback, [1, "cl_x", "id", "net"]);
        low.Invoke("onShowed", [5, "full_x", "id", "net"]);
        // Two calls but one "low": only 4 raises the interstitial event. The same callback on the
        // other proxy above must not reach this bridge.
        low.Invoke("onShowed", [4, "full_x", "id", "net"]);
        Assert.Equal(["click"], events);
        game.Host.Step();
        Assert.Equal(["click", "paid gift_x id net USD 5000000000", "failed net why", "unfolded", "seen", "folded", "low"], events);
    }
}
