using System.Reflection;
using Ads;
using duzero.sdk;
using Simulator;
using Startup;

namespace Game.Tests;

/// <summary>All ad networks with their simulated plug-ins, wired up as in the game, without the rest of it.</summary>
sealed class NetworkGame : IDisposable
{
    public static readonly AdShow Show = new("full_win", 0, 0, HideClose: false, IsSecond: false, CloseAfter: 3, CloseOnClick: false);

    public readonly HeadlessHost Host;
    public readonly List<AD_State> States = [];

    /// <param name="hasConsent">Whether the player has already agreed to personalised ads.</param>
    public NetworkGame(bool hasConsent = true)
    {
        Host = new HeadlessHost(new GameSetup(Register, "Ads"));
        Host.Run(1.5f);

        void Register()
        {
            Simulation.Install();
            Scenes.Register("Ads", () =>
            {
                new SceneObject("Queue") { RunsWhileSuspended = true }.Add<AdsProcessCB>();
                if (hasConsent) Prefs.SetInt("mem_ss_consent_ir", 1);
                var services = new SceneObject("Services");
                AdServices.AddNetworks(services, services.Service<AdsHelper>());
            });
        }
    }

    public static AdsHelper Ads => AdsHelper.Instance!;

    /// <param name="rules">The plug-ins' rules as JSON, without the brackets around them.</param>
    public static void Script(string rules) => DataFolder.WriteText("simulator.json", $$"""{ "ads": { "rules": [{{rules}}] } }""");

    public static AdFormat Format(string kind) =>
        (AdFormat)typeof(AdFormat).GetField(kind, BindingFlags.Public | BindingFlags.Static)!.GetValue(null)!;

    public void Dispose() => Host.Dispose();
}
