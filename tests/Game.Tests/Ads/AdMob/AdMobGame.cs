using duzero.sdk;
using Simulator;
using Startup;

namespace Game.Tests;

/// <summary>The real AdMob adapters and bridges on a scripted plug-in, without the rest of the game.</summary>
public sealed class AdMobGame : IDisposable
{
    public readonly HeadlessHost Host;
    public readonly List<AD_State> States = [];

    /// <param name="rules">The plug-in's rules as JSON, without the brackets around them.</param>
    public AdMobGame(string rules = "")
    {
        Host = new HeadlessHost(new GameSetup(Register, "Ads"));
        DataFolder.WriteText("simulator.json", $$"""{ "ads": { "rules": [{{rules}}] } }""");
        Host.Step();
        Ads.InitAds();
        LowFloor.InitAds();

        static void Register()
        {
            Simulation.Install();
            Scenes.Register("Ads", () =>
            {
                new SceneObject("Queue") { RunsWhileSuspended = true }.Add<AdsProcessCB>();
                var services = new SceneObject("Services");
                var scheduler = services.Service<AdsHelper>();
                services.Service<AdsAdmobMyBridge>();
                services.Service<AdsAdmobMyLowBridge>();
                services.Service<AdsAdmobMy>(a => a.advhelper = scheduler);
                services.Service<AdsAdmobMyLow>(a => a.advhelper = scheduler);
            });
        }
    }

    public AdsAdmobMy Ads => Scenes.Find<AdsAdmobMy>()!;
    public AdsAdmobMyLow LowFloor => Scenes.Find<AdsAdmobMyLow>()!;

    /// <summary>Returns how often a method of the plug-in was called.</summary>
    public static int Calls(string method)
    {
        var call = $"\"kind\":\"call\",\"target\":\"duzero.plugin.myads.adsmob.AdsAdmobMy\",\"method\":\"{method}\"";
        return DataFolder.ReadText("simulator.log")!.Split(call).Length - 1;
    }

    public void Dispose() => Host.Dispose();
}
