using duzero.sdk;
using Myapi;
using PimbrelMain;
using Simulator;

namespace Game.Tests;

/// <summary>
/// The in-game store with the services that it needs, and a simulated app store that sells without asking. Disposing it kills the game.
/// </summary>
sealed class StoreGame : IDisposable
{
    const string Scene = "StoreTest";
    public const string SellsAll = """{ "rules": [{ "answer": "Buy" }] }""";

    /// <summary>The time at which every test starts.</summary>
    public static readonly DateTimeOffset Start = new(2026, 12, 30, 12, 0, 0, TimeSpan.Zero);

    public readonly HeadlessHost Host;

    /// <param name="store">The "store" member of the simulator's script.</param>
    public StoreGame(string folder, double days = 0, string store = SellsAll, string web = "{}", string country = "us")
    {
        Script(folder, store, web, country);
        Host = new(new GameSetup(static () =>
        {
            Simulation.Setup.Register();
            Scenes.Register(Scene, static () =>
            {
                var services = new SceneObject("Services");
                services.Add<ApiManager>();
                services.Add<InappHelper>();
            });
        }, Scene), folder, Start.AddDays(days));
        Host.Run(3);
        TestServer.Run(Host, static () => !Store.IsRequestingTime);
    }

    public static InappHelper Store => InappHelper.Instance!;
    public static int Tickets => Manager.Instance.GetTicket();

    public static void Script(string folder, string store, string web = "{}", string country = "us") =>
        File.WriteAllText(Path.Combine(folder, "simulator.json"),
            $$"""{ "phone": { "country": "{{country}}" }, "store": {{store}}, "web": {{web}} }""");

    /// <summary>Buys a product and returns the status that is reported, or null if there is no callback.</summary>
    public int? Buy(string id, float seconds = 2)
    {
        int? status = null;
        // A second callback would add a digit, and so be noticed.
        Store.BuyPackage(id, "test", result => status = result.status + (status ?? 0) * 10);
        Host.Run(seconds);
        return status;
    }

    /// <summary>Returns how much of a resource the player owns beyond what a new player starts with.</summary>
    public static int Owned(DataTypeResource kind) => kind.type switch
    {
        RES_type.TICKET => Manager.Instance.GetTicket(),
        RES_type.BUILDING_HAMMER => Manager.Instance.GetHeart() - 2,
        RES_type.STAR => Manager.Instance.GetStar(),
        RES_type.JumpBooster => Manager.Instance.Data.Find(static r => r.id == 1)!.items[kind.id].quantity - 1,
        RES_type.FishingPower => Manager.Instance.Data.Find(static r => r.id == 2)!.items[0].quantity - 1,
        RES_type.FishingTime => Manager.Instance.Data.Find(static r => r.id == 2)!.items[1].quantity - 1,
        RES_type.BOOSTER => GameRes.GetRes(kind, 1) - 1,
        _ => GameRes.GetRes(kind, 0),
    };

    /// <summary>Returns how many tickets a product pays; a daily pack or subscription pays them each day.</summary>
    public static int TicketsOf(string product) => Store.getMoneyRcv(product, "ticket");

    public void Dispose() => Host.Dispose();
}
