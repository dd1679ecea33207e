using duzero.sdk;
using Hub;
using Simulator;

namespace Game.Tests;

/// <summary>The game opened at the hub, for a player who has finished all tutorials. Disposing it kills the game.</summary>
sealed class HubGame : IDisposable
{
    /// <summary>Hammers that a new player starts with.</summary>
    public const int InitialHammers = 2;

    /// <summary>The time at which every test starts.</summary>
    public static readonly DateTimeOffset Start = new(2026, 3, 2, 12, 0, 0, TimeSpan.Zero);

    /// <summary>The local day of the month at <see cref="Start"/>, in whatever time zone the tests run.</summary>
    public static readonly int Today = Start.ToLocalTime().Day;

    /// <summary>Preferences of a player who has finished all tutorials and seen today's gift.</summary>
    public static readonly (string, int)[] TutorialsCompleted =
    [
        ("tut_step_x", 9), ("dayReal", Today), ("dayGame", 1),
        ("completed_tutorial_claim_archm_0", 1), ("completed_tutorial_claim_archm_11", 1),
        ("completed_tutorial_dailygift_0", 1), ("completed_tutorial_buygame_0", 1),
    ];

    public readonly HeadlessHost Host;

    /// <param name="miniGame">The number of a game to replace with an empty one.</param>
    public HubGame(string? folder = null, bool hasVideos = false, int? miniGame = null, DateTimeOffset? startTime = null,
        params (string Key, int Value)[] start)
    {
        Host = new HeadlessHost(new GameSetup(() =>
        {
            Simulation.Setup.Register();
            if (miniGame != null) Templates.Register($"MiniGame/MiniGame{miniGame}", static _ => { });
            foreach (var (key, value) in start.Concat(TutorialsCompleted))
            {
                if (!Prefs.Has(key)) Prefs.SetInt(key, value);
            }
            // With ads removed, a video pays at once.
            if (hasVideos) Prefs.SetInt("key_mem_rm_ads", 3);
        }, HubScene.Name), folder, startTime ?? Start);
        if (hasVideos) new SceneObject("Ads").Add<duzero.sdk.AdsHelper>();
        Host.Run(0.5f);
    }

    public static PimbrelMain.UIManager Hub => PimbrelMain.UIManager.Instance!;
    public static PimbrelMain.Manager Balances => PimbrelMain.Manager.Instance;

    /// <summary>Adds the startup manager without its popups.</summary>
    public static SDKManager AddServices()
    {
        var services = new SceneObject("Services");
        return services.Add(new SDKManager
        {
            PopupShowFirstAds = new SceneObject("Cover", services),
            canvasUpdate = services,
            CanvasLoading = services,
        });
    }

    /// <summary>Taps objects by name, one after another, waiting for each screen to open.</summary>
    public void Tap(params string[] names)
    {
        foreach (var name in names)
        {
            Host.Tap(name);
            Host.Run(0.8f);
        }
    }

    public void Dispose() => Host.Dispose();
}
