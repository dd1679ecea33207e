using Simulator;

namespace Game.Tests.Hub;

/// <summary>The game opened at the hub, with a player who knows his way about. Disposing it kills the game.</summary>
sealed class HubGame : IDisposable
{
    public readonly HeadlessHost Host;

    /// <param name="miniGame">The number of a game to put into the games tab.</param>
    public HubGame(string? folder = null, bool hasVideos = false, int? miniGame = null, DateTimeOffset? startTime = null, params (string Key, int Value)[] start)
    {
        Host = new HeadlessHost(new GameSetup(() =>
        {
            Simulation.Setup.Register();
            if (miniGame != null) Templates.Register($"MiniGame/MiniGame{miniGame}", static _ => { });
            foreach (var (key, value) in (IEnumerable<(string, int)>)
                [.. start, .. Veteran])
                if (!Prefs.Has(key))
                    Prefs.SetInt(key, value);
            // Without advertisements a video pays at once.
            if (hasVideos) Prefs.SetInt("key_mem_rm_ads", 3);
        }, HubScene.Name), folder, startTime ?? Start);
        if (hasVideos) new SceneObject("Ads").Add<duzero.sdk.AdsHelper>();
        Host.Run(0.5f);
    }

    /// <summary>When every test begins.</summary>
    public static readonly DateTimeOffset Start = new(2026, 3, 2, 12, 0, 0, TimeSpan.Zero);

    /// <summary>Its day of the month, wherever it runs.</summary>
    public static readonly int Today = Start.ToLocalTime().Day;

    /// <summary>A player who was taught everything and has seen today's gift.</summary>
    public static readonly (string, int)[] Veteran =
    [
        ("tut_step_x", 9), ("dayReal", Today), ("dayGame", 1),
        .. ((string[])["claim_archm_0", "claim_archm_11", "dailygift_0", "buygame_0"]).Select(static lesson => ($"completed_tutorial_{lesson}", 1)),
    ];

    public static PimbrelMain.UIManager Hub => PimbrelMain.UIManager.Instance!;
    public static PimbrelMain.Manager Balances => PimbrelMain.Manager.Instance;

    /// <summary>Taps things one after another, as a person who waits for each screen.</summary>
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
